import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { cabColors } from '../kit/look';

/** A light that runs along the top of a panel as long as something is looked for. */
export function RunningBar() {
  const { width } = useWindowDimensions();
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: 1500,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      }),
    );
    run.start();
    return () => run.stop();
  }, [time]);
  const translateX = time.interpolate({ inputRange: [0, 1], outputRange: [-0.4 * width, width] });

  return (
    <View accessibilityRole="progressbar" accessibilityLabel="Searching" style={styles.bar}>
      <Animated.View style={[styles.light, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 4, overflow: 'hidden', backgroundColor: '#f3dcd9' },
  light: { width: '40%', height: 4, borderRadius: 2, backgroundColor: cabColors.primary },
});
