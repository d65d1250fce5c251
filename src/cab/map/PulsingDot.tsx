import { Animated, StyleSheet, View } from 'react-native';
import { useLoop } from '../kit/useLoop';

/** Where the customer is. */
export function PulsingDot() {
  const time = useLoop(1600);
  const scale = time.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.6, 1] });

  return (
    <View style={styles.disc}>
      <Animated.View style={[styles.dot, { transform: [{ scale }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
  },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#1a73e8' },
});
