import { type ReactNode, useEffect, useRef, useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';
import { originOf } from './addresses';

interface WebPageProps
  extends Omit<
    WebViewProps,
    | 'source'
    | 'onMessage'
    | 'onNavigationStateChange'
    | 'onLoadStart'
    | 'onLoad'
    | 'onError'
    | 'onHttpError'
  > {
  address: string;
  /** Stands above the page while it loads. */
  loading?: ReactNode;
  /**
   * For pages on which it isn't safe to begin anew: once one has shown, a later one that can't be reached ends
   * here. Without this, the first address is tried again.
   */
  onLost?: () => void;
  /** Hears each address to which the customer comes; of those that are tried again and again, once. */
  onAddress?: (address: string) => void;
  /** What a page of the same server posts to its own window. */
  onMessage?: (message: string) => void;
}

/**
 * Pages post to their own window; this hands what they post to the program. It runs before each page, which may post
 * at once, and after it, for phones that are late with the former. Pages of others go on by what they post themselves.
 */
const postToProgram = (origin = '') => `
  if (location.origin === ${JSON.stringify(origin)}) {
    window.postMessage = function (data) { window.ReactNativeWebView.postMessage(data); };
  }
  true;
`;

/**
 * Each page begins signed out: whoever was signed in on the last one may have been another customer. On Android, a jar of
 * their own keeps the host's cookies out of it.
 */
const forgetful = { incognito: true, profile: 'mini-apps' } as const;

const longestPause = 30_000;

/** A page of a server inside the program, where the customer signs in or pays. */
export function WebPage({
  address,
  loading,
  onLost,
  onAddress,
  onMessage,
  ...props
}: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const [attempt, setAttempt] = useState(0);
  const hasShown = useRef(false);
  const addresses = useRef<string[]>([]);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const origin = originOf(address);
  const script = onMessage && postToProgram(origin);

  useEffect(() => () => clearTimeout(retry.current), []);

  /** The pause grows, so that a server in trouble isn't asked without end. */
  function tryAgain() {
    setIsLoading(true);
    clearTimeout(retry.current);
    const pause = Math.min(1000 * 2 ** attempt, longestPause);
    retry.current = setTimeout(() => setAttempt(attempt + 1), pause);
  }

  return (
    <>
      {isLoading && loading}
      <WebView
        key={attempt}
        source={{ uri: address }}
        {...forgetful}
        injectedJavaScriptBeforeContentLoaded={script}
        injectedJavaScript={script}
        domStorageEnabled
        geolocationEnabled={false}
        mixedContentMode="never"
        setBuiltInZoomControls={false}
        {...props}
        onNavigationStateChange={({ url }) => {
          // The first address may lead to others each time, before one that can't be reached.
          const heard = addresses.current;
          if (attempt > 0 ? heard.includes(url) : heard.at(-1) === url) return;
          heard.push(url);
          onAddress?.(url);
        }}
        onLoadStart={() => setIsLoading(true)}
        onLoad={() => {
          hasShown.current = true;
          setIsLoading(false);
        }}
        onError={() => (onLost && hasShown.current ? onLost() : tryAgain())}
        onHttpError={({ nativeEvent: { url, statusCode } }) => {
          // Pages of others show what they show.
          if (!onLost && statusCode >= 500 && originOf(url) === origin) tryAgain();
        }}
        // Any page may post; only those of the same server are listened to.
        onMessage={({ nativeEvent: { url, data } }) => {
          if (originOf(url) === origin) onMessage?.(data);
        }}
      />
    </>
  );
}
