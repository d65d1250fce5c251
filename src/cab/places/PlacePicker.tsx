import { PlainPage } from '../../common/PlainPage';

export function PlacePicker() {
  return <PlainPage name="Place picker" />;
}
