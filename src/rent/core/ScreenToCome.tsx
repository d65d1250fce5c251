import { useRoute } from '@react-navigation/native';
import { PlainPage } from '../../common/PlainPage';

/** Holds the place of a route whose screen is still to be built. */
export function ScreenToCome() {
  return <PlainPage name={useRoute().name} />;
}
