import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { cabColors } from '../kit/look';
import { useLoop } from '../kit/useLoop';

/** A light that runs along the top of a panel as long as something is looked for. */
export function RunningBar() {
  const { width } = useWindowDimensions();
  const time = useLoop(1500);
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
