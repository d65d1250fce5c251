import { PlainPage } from '../../common/PlainPage';

export function SearchDriverView() {
  return <PlainPage name="Driver search" />;
}
