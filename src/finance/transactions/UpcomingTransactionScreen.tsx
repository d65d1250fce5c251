import { PlainPage } from '../../common/PlainPage';

export function UpcomingTransactionScreen() {
  return <PlainPage name="Upcoming transactions" />;
}
