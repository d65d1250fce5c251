import { useEffect } from 'react';
import {
  Easing,
  type SharedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

/** Runs from 0 to 1 when the chart is first shown, and again whenever what it `follows` changes. */
export function useRun(follows?: unknown, duration = 900, delay = 0): SharedValue<number> {
  const run = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it starts again with new data
  useEffect(() => {
    run.value = 0;
    run.value = withDelay(delay, withTiming(1, { duration, easing: Easing.out(Easing.cubic) }));
  }, [follows, duration, delay, run]);
  return run;
}
