import { WebView } from 'react-native-webview';
import { WebPageFrame } from '../../shell/kit/WebPageFrame';
import { useRentNavigation } from '../core/navigation';

/** Shows whether pages of the outside load on a phone. No button leads here. */
export function WebPageTrialScreen() {
  const { back } = useRentNavigation();
  return (
    <WebPageFrame onClose={back}>
      <WebView source={{ uri: 'https://example.com/' }} />
    </WebPageFrame>
  );
}
