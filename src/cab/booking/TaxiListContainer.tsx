import { PlainPage } from '../../common/PlainPage';

export function TaxiListContainer() {
  return <PlainPage name="Taxi list" />;
}
