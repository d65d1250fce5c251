import { type Ref, useEffect, useRef, useState } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';

const longestPause = 30_000;

/** For a web view that can't go on: `attempt` is the `key` of the one that takes its place. */
export function useNewView() {
  const [attempt, setAttempt] = useState(0);
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(next.current), []);

  /** The pause grows, so that a server in trouble isn't asked without end. */
  function renew() {
    clearTimeout(next.current);
    const pause = Math.min(1000 * 2 ** attempt, longestPause);
    next.current = setTimeout(() => setAttempt(attempt + 1), pause);
  }

  return { attempt, renew };
}

/**
 * A page to look at. Phones short of memory end its process while the customer is elsewhere, and leave it white. On Android
 * nothing brings such a view back, not even `reload`.
 */
export function LastingWebView(props: WebViewProps & { ref?: Ref<WebView> }) {
  const { attempt, renew } = useNewView();
  return (
    <WebView
      key={attempt}
      {...props}
      onRenderProcessGone={renew}
      onContentProcessDidTerminate={renew}
    />
  );
}
