import { PlainPage } from '../../common/PlainPage';

export function AccountSelection() {
  return <PlainPage name="Account selection" />;
}
