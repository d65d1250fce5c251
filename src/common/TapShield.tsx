import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewProps } from 'react-native';

// People tap twice, and tap again when a phone is slow. The second tap is meant for what stood there before: it
// reaches nothing that has come to its place since.

type Place = { x: number; y: number } | 'anywhere';

/** The size of the shield, and how long it lies there: the second tap of a slow double one comes after 500 ms. */
const size = 64;
const duration = 600;

/** Where the finger last came down. */
let finger: Place | undefined;
/** What takes no taps at this moment. */
let shielded: Place | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setShielded(place: Place | undefined) {
  shielded = place;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Something else has come to where the finger was. */
export function shieldFinger(): void {
  clearTimeout(timer);
  timer = setTimeout(() => setShielded(undefined), duration);
  setShielded(finger);
}

/**
 * For what comes and goes within a page and moves its buttons, like a list that unfolds; nothing is there while `shown`
 * is false. Pages, windows and their layers do it by themselves.
 */
export function useTapShield(shown: unknown): void {
  useLayoutEffect(() => {
    if (!shown) return;
    shieldFinger();
    return shieldFinger;
  }, [shown]);
}

/** After a tap on an alert of the phone, which no program sees: it may have been anywhere. */
export function shieldAfterAlert(): void {
  finger = 'anywhere';
  shieldFinger();
}

/** Around each program, and around what stands in each window above it. */
export function TapShield({ children, ...props }: ViewProps) {
  const place = useSyncExternalStore(subscribe, () => shielded);
  return (
    // Taps that a busy phone delivers late pass the shield, but not what stands around it.
    <View {...props} style={styles.whole} onStartShouldSetResponderCapture={isTaken}>
      {children}
      {place && <View collapsable={false} style={place === 'anywhere' ? styles.all : at(place)} />}
    </View>
  );
}

function isTaken({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent): boolean {
  finger = { x, y };
  if (!shielded) return false;
  const isUnderShield =
    shielded === 'anywhere' ||
    Math.max(Math.abs(x - shielded.x), Math.abs(y - shielded.y)) <= size / 2;
  // Who taps on and on has not looked yet.
  if (isUnderShield) shieldFinger();
  return isUnderShield;
}

const at = ({ x, y }: { x: number; y: number }) => ({
  ...styles.finger,
  left: x - size / 2,
  top: y - size / 2,
});

/** The `screenLayout` of a navigator: a page takes taps only while it is in front. */
export const pageLayout = ({ children }: { children: ReactNode }) => (
  <TappablePage>{children}</TappablePage>
);

/** The pages around a component, each with the number of windows that are open in it. */
const PagesAround = createContext<{ windows: number }[]>([]);

export function TappablePage({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  const around = useContext(PagesAround);
  const [own] = useState({ windows: 0 });
  const pages = useMemo(() => [own, ...around], [own, around]);
  useTapShield(isInFront);
  // The touches of a window pass the page that opened it.
  const isBehind = () => !isInFront && own.windows === 0;
  return (
    <PagesAround value={pages}>
      <View style={styles.whole} onStartShouldSetResponderCapture={isBehind}>
        {children}
        {!isInFront && <View collapsable={false} style={styles.all} />}
      </View>
    </PagesAround>
  );
}

/** For a window, which also takes taps while the page that opened it isn't in front. */
export function useWindow(isShown: boolean): void {
  const pages = useContext(PagesAround);
  useTapShield(isShown);
  useLayoutEffect(() => {
    if (!isShown) return;
    for (const page of pages) page.windows += 1;
    return () => {
      for (const page of pages) page.windows -= 1;
    };
  }, [isShown, pages]);
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // Without `collapsable={false}` a phone draws no view for what is empty and has no colour.
  all: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  finger: { position: 'absolute', width: size, height: size },
});
