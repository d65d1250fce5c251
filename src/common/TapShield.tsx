import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

// People tap twice, and tap again when a phone is slow. The second tap is meant for what stood there before: it
// presses nothing that has come to its place since. A swipe from there scrolls all the same.

interface Place {
  x: number;
  y: number;
}

/** How far around the finger taps don't count, and how long: the second tap of a slow double one comes after 500 ms. */
const reach = 32;
export const shieldDuration = 600;

/** Runs while a second tap may follow the last one. */
let secondTap: ReturnType<typeof setTimeout> | undefined;

function awaitSecondTap() {
  clearTimeout(secondTap);
  secondTap = setTimeout(() => {
    secondTap = undefined;
  }, shieldDuration);
}

export const mayTapAgain = () => secondTap !== undefined;

/** Where the finger last came down, and how far the shield reaches from there. */
let finger: (Place & { reach: number }) | undefined;
/** Where taps don't count at this moment. */
let shielded: typeof finger;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Something else has come to where the finger was. */
export function shieldFinger(): void {
  shielded = finger;
  clearTimeout(timer);
  timer = setTimeout(() => {
    shielded = undefined;
  }, shieldDuration);
}

export function isShielded(place: Place): boolean {
  return shielded !== undefined && distance(place, shielded) <= shielded.reach;
}

const distance = (one: Place, other: Place) =>
  Math.max(Math.abs(one.x - other.x), Math.abs(one.y - other.y));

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

/** Around an alert of the phone: no program sees where it is tapped. */
export function shieldEverywhere(): void {
  finger = { x: 0, y: 0, reach: Number.POSITIVE_INFINITY };
  awaitSecondTap();
  shieldFinger();
}

/** While a button that calls for help is there, taps prolong no shield: who hammers on it needs help. */
let isHelpOffered = false;

/** For that button. Tells whether it has only just come, maybe in the place of another: it takes no taps then. */
export function useCallForHelp(): boolean {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    isHelpOffered = true;
    const aging = setTimeout(() => setIsNew(false), shieldDuration);
    return () => {
      isHelpOffered = false;
      clearTimeout(aging);
    };
  }, []);
  return isNew;
}

/** Around each program, and around what stands in each window above it. */
export const TapShield = ({ children }: { children: ReactNode }) => (
  <View
    // No phone draws it: a drawn view that has taken a touch keeps everything in it from scrolling.
    style={styles.undrawn}
    onStartShouldSetResponderCapture={isTaken}
    onResponderRelease={tapAgain}
  >
    {children}
  </View>
);

function isTaken({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent): boolean {
  finger = { x, y, reach };
  awaitSecondTap();
  return isShielded(finger);
}

/** Who taps on and on has not looked yet; who scrolls has. */
function tapAgain({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
  if (finger && distance({ x, y }, finger) < 10 && !isHelpOffered) shieldFinger();
}

/** The pages around a component, each with the number of windows that are open in it. */
export const PagesAround = createContext<{ windows: number }[]>([]);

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

const styles = StyleSheet.create({ undrawn: { display: 'contents' } });
