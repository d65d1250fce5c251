import { Animated as WebAnimated } from 'react-native-web';

type Start = typeof WebAnimated.timing;

/** A browser has no native driver, and an animation that asks for one would never loop. */
function withoutNativeDriver(start: Start): Start {
  return (value, config) => start(value, { ...config, useNativeDriver: false });
}

export const Animated = {
  ...WebAnimated,
  timing: withoutNativeDriver(WebAnimated.timing),
  spring: withoutNativeDriver(WebAnimated.spring),
};
