import { Animated as WebAnimated } from 'react-native-web';

/** The customer has asked his phone for less motion: every animation is at its end at once. */
const isStill = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

type Start = typeof WebAnimated.timing;

/** A browser has no native driver, and an animation that asks for one would never loop. */
function withoutNativeDriver(start: Start): Start {
  return (value, config) =>
    start(value, { ...config, useNativeDriver: false, ...(isStill && { duration: 0 }) });
}

export const Animated = {
  ...WebAnimated,
  timing: withoutNativeDriver(WebAnimated.timing),
  spring: withoutNativeDriver(WebAnimated.spring),
  // What takes no time must not start again and again.
  ...(isStill && { loop: (once: object) => once }),
};
