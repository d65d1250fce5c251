import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useTapShield } from '../../common/TapShield';
import { useKitColors } from './look';

const dots = [0, 1, 2];
const turn = 1400;

/** Shows that a list is loading. A small one stands in place of a word. */
export function ThreeBounceSpinner({ small }: { small?: boolean }) {
  const { primary } = useKitColors();
  const [time] = useState(() => new Animated.Value(0));
  // The list comes in its place.
  useTapShield(!small);
  useEffect(() => {
    const bounce = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: turn,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    bounce.start();
    return () => bounce.stop();
  }, [time]);

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Loading"
      style={[styles.row, small ? styles.smallRow : styles.largeRow]}
    >
      {dots.map(dot => (
        <Animated.View
          key={dot}
          style={[
            small ? styles.smallDot : styles.dot,
            { backgroundColor: primary },
            { transform: [{ scale: size(time, dot) }] },
          ]}
        />
      ))}
    </View>
  );
}

/** Each dot grows and shrinks in the first part of the turn, one after the other. */
function size(time: Animated.Value, dot: number) {
  const start = dot * 0.12;
  return time.interpolate({
    inputRange: [start, start + 0.3, start + 0.6, 1.01],
    outputRange: [0.2, 1, 0.2, 0.2],
    extrapolate: 'clamp',
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  largeRow: { gap: 6, width: '100%', padding: 12, backgroundColor: '#fff' },
  smallRow: { gap: 3 },
  dot: { width: 15, height: 15, borderRadius: 8 },
  smallDot: { width: 6, height: 6, borderRadius: 3 },
});
