import { type ReactNode, useEffect, useRef, useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

interface WebPageProps
  extends Omit<
    WebViewProps,
    'source' | 'onMessage' | 'onLoadStart' | 'onLoad' | 'onError' | 'onHttpError'
  > {
  address: string;
  /** Stands above the page while it loads. */
  loading?: ReactNode;
  /** Whose failures are tried again; pages of others show what they show. */
  isOwnPage: (address: string) => boolean;
  /**
   * For pages on which it isn't safe to begin anew: once one has shown, a later one that can't be reached ends
   * here. Without this, the first address is tried again.
   */
  onLost?: () => void;
  /** What one of the own pages posts to its own window. */
  onMessage?: (message: string) => void;
}

/**
 * Pages post to their own window; this hands what they post to the program. It runs before the page,
 * which may post at once, and after it, for phones that are late with the former.
 */
const postToProgram = `
  window.postMessage = function (data) { window.ReactNativeWebView.postMessage(data); };
  true;
`;

const longestPause = 30_000;

/** A page of a server inside the program, where the customer signs in or pays. */
export function WebPage({
  address,
  loading,
  isOwnPage,
  onLost,
  onMessage,
  ...props
}: WebPageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const [attempt, setAttempt] = useState(0);
  const hasShown = useRef(false);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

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
        injectedJavaScriptBeforeContentLoaded={postToProgram}
        injectedJavaScript={postToProgram}
        domStorageEnabled
        geolocationEnabled={false}
        mixedContentMode="never"
        setBuiltInZoomControls={false}
        {...props}
        onLoadStart={() => setIsLoading(true)}
        onLoad={() => {
          hasShown.current = true;
          setIsLoading(false);
        }}
        onError={() => (onLost && hasShown.current ? onLost() : tryAgain())}
        onHttpError={({ nativeEvent: { url, statusCode } }) => {
          if (statusCode >= 500 && isOwnPage(url)) tryAgain();
        }}
        // Any page may post; only the own ones are listened to.
        onMessage={({ nativeEvent: { url, data } }) => {
          if (isOwnPage(url)) onMessage?.(data);
        }}
      />
    </>
  );
}
