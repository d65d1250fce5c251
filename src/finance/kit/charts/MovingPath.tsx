import { useEffect, useRef } from 'react';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Path, type PathProps } from 'react-native-svg';
import { pathBetween, pathTween } from './pathTween';

export const AnimatedPath = Animated.createAnimatedComponent(Path);

interface MovingPathProps extends Omit<PathProps, 'd'> {
  d: string;
  /** The path from which it grows when it is first shown. */
  seed?: string;
  duration?: number;
}

/** A path that moves to its new shape whenever that changes. */
export function MovingPath({ d, seed = d, duration = 700, ...look }: MovingPathProps) {
  const last = useRef(seed);
  const way = useSharedValue(pathTween(seed, d));
  const run = useSharedValue(0);

  useEffect(() => {
    way.value = pathTween(last.current, d);
    last.current = d;
    run.value = 0;
    run.value = withTiming(1, { duration, easing: Easing.out(Easing.cubic) });
  }, [d, duration, way, run]);

  const moved = useAnimatedProps(() => ({ d: pathBetween(way.value, run.value) }), [way, run]);
  return <AnimatedPath {...look} animatedProps={moved} />;
}
