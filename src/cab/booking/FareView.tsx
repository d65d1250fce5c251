import { PlainPage } from '../../common/PlainPage';

export function FareView() {
  return <PlainPage name="Fare" />;
}
