import { PlainPage } from '../../common/PlainPage';

export function RateRide() {
  return <PlainPage name="Rate ride" />;
}
