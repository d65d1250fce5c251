import { PlainPage } from '../../common/PlainPage';

export function RailRoot() {
  return <PlainPage name="Rail" />;
}
