import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';
import type { WebView as NativeWebView, WebViewProps } from 'react-native-webview';
import { recordCall } from '../host/bridge';
import { takePlanned } from './network';
import { start } from './start';

type Handle = Pick<
  NativeWebView,
  'goBack' | 'injectJavaScript' | 'postMessage' | 'reload' | 'stopLoading'
>;
type Frame = Window &
  typeof globalThis & { eval: (script: string) => unknown; navigation?: EventTarget };
type NavigateEvent = Event & {
  destination: { url: string; sameDocument: boolean };
  hashChange: boolean;
};

const processes = new Set<() => void>();

/** Ends the processes of all web pages, as phones short of memory do while the customer is in another app. */
export function endWebPages() {
  for (const end of processes) end();
}

/** The phone's web view: a frame that tells every address, runs the script and receives messages. */
export function WebView({ ref, ...props }: WebViewProps & { ref?: Ref<Handle> }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const latest = useRef(props);
  latest.current = props;
  const { source, style } = props;
  const address = source && 'uri' in source ? source.uri : undefined;
  const html = source && 'html' in source ? source.html : undefined;
  /** What the page was last sent to. */
  const target = useRef('');
  /** This view stays white from then on: only a new one shows a page again. */
  const [isGone, setIsGone] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  useImperativeHandle(ref, () => ({
    goBack: () => frame.current?.contentWindow?.history.back(),
    injectJavaScript: script => (frame.current?.contentWindow as Frame | null)?.eval(script),
    postMessage: data => post(frame.current?.contentWindow as Frame | null, data),
    reload: () => frame.current?.contentWindow?.location.reload(),
    stopLoading: () => frame.current?.contentWindow?.stop(),
  }));

  useEffect(() => {
    function receive(event: MessageEvent) {
      if (event.source !== frame.current?.contentWindow) return;
      const posted = event.data?.fromWebView;
      if (typeof posted === 'string') {
        const isOurs = event.origin === location.origin;
        const url = (isOurs && readableAddress(frame.current)) || `${event.origin}/`;
        latest.current.onMessage?.(native({ data: posted, url }));
      }
    }
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  useEffect(() => {
    function end() {
      setIsGone(true);
      const { onRenderProcessGone, onContentProcessDidTerminate } = latest.current;
      if (start.choice.os === 'android') onRenderProcessGone?.(native({ didCrash: false }));
      else onContentProcessDidTerminate?.(native({}));
    }
    processes.add(end);
    return () => void processes.delete(end);
  }, []);

  useEffect(() => {
    const element = frame.current;
    if (!element || !address) return;
    recordCall('WebView', 'open', address);
    if (latest.current.incognito) forgetCookies();
    latest.current.onLoadStart?.(native({ url: address, loading: true }));
    latest.current.onNavigationStateChange?.(navigation(address, true, ''));
    if (isBroken(address, latest.current)) return setHasFailed(true);
    target.current = packaged(address);
    element.src = target.current;
  }, [address]);

  function loaded() {
    const inside = frame.current?.contentWindow as Frame | null;
    const readable = readableAddress(frame.current);
    if (!inside || readable === 'about:blank') return;
    if (readable) enter(inside, readable);
    const url = readable ?? strangerAddress(target.current);
    tellLoaded(url, latest.current, readable ? inside.document.title : '');
  }

  /** A browser allows this only with the pages of its own server. */
  function enter(inside: Frame, url: string) {
    const { injectedJavaScript, onHttpError } = latest.current;
    inside.navigation?.addEventListener('navigate', event => follow(event as NavigateEvent));
    inside.addEventListener('pointerdown', () => latest.current.onTouchStart?.(native({})));
    const status = statusOf(inside);
    if (status >= 400) onHttpError?.(native({ url, statusCode: status, description: '' }));
    if (injectedJavaScript) inside.eval(injectedJavaScript);
  }

  function follow(event: NavigateEvent) {
    const { url, sameDocument } = event.destination;
    const { onShouldStartLoadWithRequest, onLoadStart, onNavigationStateChange } = latest.current;
    const request = { ...navigation(url, true, ''), isTopFrame: true };
    if (onShouldStartLoadWithRequest?.(request) === false) {
      event.preventDefault();
      return;
    }
    target.current = url;
    // Of a page that gives itself another address, Android tells no end, and an iPhone none of a place within the page.
    const isEndless = sameDocument && event.hashChange === (start.choice.os === 'ios');
    onLoadStart?.(native({ url, loading: !isEndless }));
    onNavigationStateChange?.(navigation(url, !isEndless, ''));
    if (isEndless) return;
    if (sameDocument) return tellLoaded(url, latest.current);
    if (!isBroken(url, latest.current)) return;
    event.preventDefault();
    setHasFailed(true);
  }

  return (
    <View style={[styles.frame, style]}>
      {!isGone &&
        createElement('iframe', {
          ref: frame,
          title: 'Web page',
          srcDoc: html,
          onLoad: loaded,
          style: { flex: 1, borderWidth: 0, width: '100%', height: '100%' },
        })}
      {hasFailed &&
        (props.renderError?.(undefined, -2, '') ?? (
          <Text style={styles.fault}>Error Code: -2</Text>
        ))}
    </View>
  );
}

export default WebView;

/** The files of the host's package have an address of their own on Android; this server answers for them. */
const packaged = (address: string) =>
  start.choice.os === 'android' ? address.replace('file:///android_asset/', '/') : address;

/** What earlier pages have left. */
function forgetCookies() {
  for (const cookie of document.cookie.split('; ')) {
    // biome-ignore lint/suspicious/noDocumentCookie: the page loads at once, and waits for no other way
    document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  }
}

/** What the program posts reaches the document on Android, the window on iOS. */
function post(inside: Frame | null, data: string) {
  const receiver = start.choice.os === 'android' ? inside?.document : inside;
  if (inside) receiver?.dispatchEvent(new inside.MessageEvent('message', { data }));
}

/** Tells the program of a connection that was planned to fail. Android says first that the page has loaded. */
function isBroken(url: string, props: WebViewProps): boolean {
  if (!takePlanned(url)?.connection) return false;
  if (start.choice.os === 'android') tellLoaded(url, props);
  const failure = { url, code: -2, description: 'net::ERR_CONNECTION_FAILED' };
  props.onError?.(native(failure));
  props.onLoadEnd?.(native(failure));
  return true;
}

function tellLoaded(url: string, props: WebViewProps, title = '') {
  props.onLoad?.(native({ url, loading: false }));
  props.onLoadEnd?.(native({ url, loading: false }));
  props.onNavigationStateChange?.(navigation(url, false, title));
}

/** The address of the page that shows; nothing when it comes from another server. */
function readableAddress(frame: HTMLIFrameElement | null): string | undefined {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** Where the page was sent to, unless that was this server and has led elsewhere. */
function strangerAddress(target: string): string {
  return new URL(target, location.href).origin === location.origin
    ? 'https://unknown.invalid/'
    : target;
}

function statusOf(inside: Window): number {
  const [entry] = inside.performance.getEntriesByType('navigation');
  return (entry as PerformanceNavigationTiming | undefined)?.responseStatus ?? 200;
}

function navigation(url: string, loading: boolean, title: string) {
  const rest = { canGoBack: false, canGoForward: false, lockIdentifier: 0 };
  return { url, loading, title, navigationType: 'other' as const, ...rest };
}

function native<Event>(nativeEvent: object): Event {
  return { nativeEvent } as Event;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  fault: { ...StyleSheet.absoluteFill, backgroundColor: '#fff' },
});
