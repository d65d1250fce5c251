import { PlainPage } from '../../common/PlainPage';

export function RideDetails() {
  return <PlainPage name="Ride details" />;
}
