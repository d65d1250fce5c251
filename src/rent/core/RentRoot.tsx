import { PlainPage } from '../../common/PlainPage';

export function RentRoot() {
  return <PlainPage name="Rent" />;
}
