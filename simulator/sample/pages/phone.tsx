import { useCallback, useEffect, useState } from 'react';
import { Alert, BackHandler, Image, Linking, Platform, Pressable, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from 'react-native-webview';
import { settings } from '../../../src/shell/settings';
import { serversAddress } from '../../phone/start';

/** React Native draws the first one only. */
const pictures = {
  PNG: settings.bankLogoUrl,
  'SVG of a server': `${serversAddress()}/finance/pictures/firm.svg?name=Qorvi`,
  'SVG of the program':
    'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg"><rect width="9" height="9"/></svg>',
};

/** Tries what the simulated phone gives: alerts, the back key, links and the web view. */
export default function PhonePage() {
  const insets = useSafeAreaInsets();
  const [lines, setLines] = useState<string[]>([]);
  const [pageShown, showPage] = useState(false);
  const [picturesShown, showPictures] = useState(false);
  const say = useCallback((line: string) => setLines(all => [...all, line]), []);

  useEffect(() => {
    const older = BackHandler.addEventListener('hardwareBackPress', () => {
      say('back reached the older listener');
      return true;
    });
    const newer = BackHandler.addEventListener('hardwareBackPress', () => {
      say('back reached the newer listener');
      return false;
    });
    return () => {
      older.remove();
      newer.remove();
    };
  }, [say]);

  function ask() {
    const buttons = [{ text: 'No' }, { text: 'Yes', onPress: () => say('answered Yes') }];
    Alert.alert('Leave?', 'Your booking is lost.', buttons, { cancelable: false });
  }

  async function openUnknown() {
    say(`can open it: ${await Linking.canOpenURL('someapp://pay')}`);
  }

  const actions = {
    'Ask something': ask,
    'Open an unknown link': openUnknown,
    'Show pictures': () => showPictures(true),
    'Open a web page': () => showPage(true),
  };

  return (
    <View style={{ flex: 1, padding: 24, paddingTop: insets.top, gap: 16 }}>
      <Text>This phone runs {Platform.OS}</Text>
      <Text>
        It takes {insets.top} points above and {insets.bottom} below
      </Text>
      {Object.entries(actions).map(([name, act]) => (
        <Pressable key={name} accessibilityRole="button" onPress={act}>
          <Text>{name}</Text>
        </Pressable>
      ))}
      {picturesShown &&
        Object.entries(pictures).map(([name, uri]) => (
          <Image
            key={name}
            source={{ uri }}
            style={{ width: 120, height: 32 }}
            onLoad={() => say(`${name} drawn`)}
            onError={() => say(`${name} not drawn`)}
          />
        ))}
      {pageShown && (
        <WebView
          source={{ uri: `${settings.bankSiteUrl}/` }}
          injectedJavaScript="ReactNativeWebView.postMessage('title: ' + document.title)"
          onMessage={event => say(event.nativeEvent.data)}
          onNavigationStateChange={({ url }) => say(`address: ${new URL(url).pathname.slice(-5)}`)}
        />
      )}
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines are only ever added
        <Text key={index}>{line}</Text>
      ))}
    </View>
  );
}
