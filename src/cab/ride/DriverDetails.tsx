import { PlainPage } from '../../common/PlainPage';

export function DriverDetails() {
  return <PlainPage name="Ride" />;
}
