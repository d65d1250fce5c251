import { type ReactNode, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { originOf } from './addresses';
import { useNewView } from './LastingWebView';
import { webProfile } from './webProfile';

interface WebPageProps
  extends Pick<
    WebViewProps,
    'androidLayerType' | 'injectedJavaScript' | 'originWhitelist' | 'onShouldStartLoadWithRequest'
  > {
  address: string;
  /** Stands above the page while it loads. */
  loading?: ReactNode;
  /**
   * For pages on which it isn't safe to begin anew: once one has shown, a later one that can't be reached ends
   * here, and so does one on which the server breaks or that the phone has ended. Without this, the first address
   * is tried again.
   */
  onLost?: () => void;
  /** Hears each address to which the customer comes; what comes again by itself only a few times. */
  onAddress?: (address: string) => void;
  /** A page has come. An iPhone tells its address before it asks for it. */
  onShown?: () => void;
  /** What a page posts to its own window; of a page from another server only links, which anybody may have written. */
  onMessage?: (message: string, isSameServer: boolean) => void;
}

/**
 * Pages post to their own window; this hands what they post to the program. It runs before each page, which may post
 * at once, and after it, for phones that are late with the former. Pages of others go on by what they post themselves, so
 * there it only listens.
 */
const postToProgram = (origin = '') => `
  if (location.origin === ${JSON.stringify(origin)}) {
    window.postMessage = function (data) { window.ReactNativeWebView.postMessage(data); };
  } else {
    window.tellProgram = window.tellProgram || function (event) {
      if (event.source === window && /^[^/]+:\\/\\//.test(event.data)) window.ReactNativeWebView.postMessage(event.data);
    };
    window.addEventListener('message', window.tellProgram);
  }
  true;
`;

/**
 * So often an address counts until the customer touches the page: some load themselves anew for ever, or are tried again
 * here. More than once, because who has the screen read aloud presses buttons without a touch.
 */
const timesUntouched = 3;

/** A page of a server inside the program, where the customer signs in or pays. */
export function WebPage({
  address,
  loading,
  onLost,
  onAddress,
  onShown,
  onMessage,
  ...props
}: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const { attempt, renew } = useNewView();
  const pagesShown = useRef(0);
  const isLost = useRef(false);
  /** The view in which the server broke on a page. The phone may still say that this has loaded. */
  const broken = useRef<number>(undefined);
  /** The address of the page that shows, without the place in it. */
  const shown = useRef<string>(undefined);
  /** The addresses since the customer last touched the page. */
  const heard = useRef<string[]>([]);
  const origin = originOf(address);
  const script = onMessage && postToProgram(origin);

  function tryAgain() {
    shown.current = undefined;
    setIsLoading(true);
    renew();
  }

  /** The page can't be reached, or the phone has ended it; it may tell of both. */
  function lose() {
    if (!onLost || pagesShown.current === 0) return tryAgain();
    if (!isLost.current) onLost();
    isLost.current = true;
  }

  /** A page tells its address as it begins, and again as it ends. */
  function hear(url: string, begins: boolean) {
    const times = heard.current.filter(one => one === url).length;
    if (times >= (begins ? timesUntouched : 1)) return;
    heard.current.push(url);
    onAddress?.(url);
  }

  return (
    <>
      {isLoading && loading}
      <WebView
        key={attempt}
        source={{ uri: address }}
        // Each page begins signed out: whoever was signed in on the last one may have been another customer. On Android, a
        // profile of their own keeps the host's cookies out of it.
        incognito
        profile={webProfile.name}
        injectedJavaScriptBeforeContentLoaded={script}
        injectedJavaScript={script}
        domStorageEnabled
        geolocationEnabled={false}
        mixedContentMode="never"
        setBuiltInZoomControls={false}
        {...props}
        onTouchStart={() => {
          heard.current = [];
        }}
        onNavigationStateChange={({ url }) => hear(url, false)}
        onLoadStart={({ nativeEvent: { url, loading } }) => {
          // A page that only changes its address isn't loading, and Android tells no end of it. An iPhone tells before it
          // loads, and of a place within the page too, for which nothing loads.
          const isPlace = url.startsWith(`${shown.current}#`);
          if (loading || (Platform.OS === 'ios' && !isPlace)) setIsLoading(true);
          hear(url, true);
        }}
        onLoad={({ nativeEvent: { url } }) => {
          if (broken.current === attempt) return;
          shown.current = url.split('#')[0];
          pagesShown.current += 1;
          setIsLoading(false);
          onShown?.();
        }}
        onError={() => {
          // Android has just said of the same page that it has loaded.
          if (Platform.OS === 'android') pagesShown.current -= 1;
          lose();
        }}
        // Until the next try the phone's own words would stand there: "Error Code: -2".
        renderError={() => <View style={styles.blank} />}
        onRenderProcessGone={lose}
        onContentProcessDidTerminate={lose}
        onHttpError={({ nativeEvent: { url, statusCode } }) => {
          // Pages of others show what they show.
          if (statusCode < 500 || originOf(url) !== origin) return;
          // So does a later one that may still tell how it has ended.
          if (onMessage && shown.current) return;
          broken.current = attempt;
          lose();
        }}
        onMessage={({ nativeEvent: { url, data } }) => onMessage?.(data, originOf(url) === origin)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  blank: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' },
});
