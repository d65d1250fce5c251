import { PlainPage } from '../../common/PlainPage';

export function CabRoot() {
  return <PlainPage name="Cab" />;
}
