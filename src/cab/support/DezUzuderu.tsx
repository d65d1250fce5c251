import { PlainPage } from '../../common/PlainPage';

export function DezUzuderu() {
  return <PlainPage name="Support" />;
}
