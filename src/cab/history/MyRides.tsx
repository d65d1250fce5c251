import { PlainPage } from '../../common/PlainPage';

export function MyRides() {
  return <PlainPage name="My rides" />;
}
