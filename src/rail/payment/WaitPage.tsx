import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import { Constants } from '../../shell/constants';
import { colors, text } from '../../shell/kit/look';
import { cleverTapTrackEvent } from '../core/analytics';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { settleDebit } from './debits';
import { bookingResponseOf, isBankPage, readResultLink } from './resultLink';

/**
 * The bank's page posts to its own window; this hands what it posts to the program. It runs before the
 * page, which may post at once, and after it, for phones that are late with the former.
 */
const postToProgram = `
  window.postMessage = function (data) { window.ReactNativeWebView.postMessage(data); };
  true;
`;

const longestPause = 30_000;

/** The rail operator's page, where the customer signs in and the paid booking is made. */
export function WaitPage({ navigation }: RailScreenProps<'WaitPage'>) {
  const insets = useSafeAreaInsets();
  const [loading, setLoading] = useState(true);
  const [attempt, setAttempt] = useState(0);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const transaction = encodeURIComponent(RailData.clientTransactionId ?? '');

  useEffect(() => () => clearTimeout(retry.current), []);

  /** The pause grows, so that a server in trouble isn't asked without end. */
  function tryAgain() {
    setLoading(true);
    clearTimeout(retry.current);
    const pause = Math.min(1000 * 2 ** attempt, longestPause);
    retry.current = setTimeout(() => setAttempt(attempt + 1), pause);
  }

  /** Any page may post; only the bank's own may say how a booking ended. */
  function onMessage({ nativeEvent }: WebViewMessageEvent) {
    const link = isBankPage(nativeEvent.url) && readResultLink(nativeEvent.data);
    if (!link) return;
    if (link.withoutTicket) cleverTapTrackEvent('Rail Ticket Status', { StatusCode: 'failure' });
    RailData.bookingResponse = bookingResponseOf(link.record);
    if (link.screen !== 'success') return;
    settleDebit();
    navigation.push('BookingSuccess');
  }

  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      {loading && (
        <Text style={[text.muted, styles.loading]}>
          Please dont press back button or refresh while loading...
        </Text>
      )}
      <WebView
        key={attempt}
        source={{ uri: `${Constants.URL.redirectURL}/${transaction}` }}
        injectedJavaScriptBeforeContentLoaded={postToProgram}
        injectedJavaScript={postToProgram}
        domStorageEnabled
        geolocationEnabled={false}
        mixedContentMode="never"
        setBuiltInZoomControls={false}
        onLoadStart={() => setLoading(true)}
        onLoad={() => setLoading(false)}
        onError={tryAgain}
        onHttpError={({ nativeEvent: { url, statusCode } }) => {
          if (statusCode >= 500 && isBankPage(url)) tryAgain();
        }}
        onMessage={onMessage}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.card },
  loading: { padding: 16, textAlign: 'center' },
});
