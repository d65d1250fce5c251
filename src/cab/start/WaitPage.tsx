import { PlainPage } from '../../common/PlainPage';

export function WaitPage() {
  return <PlainPage name="Account link" />;
}
