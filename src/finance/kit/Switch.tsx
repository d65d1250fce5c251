/*
 * Draws a switch whose position follows `value`. A press merely asks the parent for the opposite;
 * once the prop changes, the track and thumb styles swap at once while the thumb slides over.
 */
import { useEffect, useRef } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  type ViewStyle,
} from 'react-native';
import { color, palette } from './theme';

const offPlace = -0.5;
/**
 * The track is 56 wide with borders of 1, which leaves 54; less the thumb's 30, that is 24, so the
 * thumb ends flush at the right.
 */
const onPlace = 24;

interface SwitchProps {
  value: boolean;
  /** Gets the opposite of `value`; the switch moves only when the new one is passed in. */
  onToggle: (value: boolean) => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  trackOnStyle?: StyleProp<ViewStyle>;
  trackOffStyle?: StyleProp<ViewStyle>;
  thumbOnStyle?: StyleProp<ViewStyle>;
  thumbOffStyle?: StyleProp<ViewStyle>;
}

export function Switch({ value, onToggle, accessibilityLabel, style, ...looks }: SwitchProps) {
  // Starts at the place that fits the first `value`, so a switch that is on doesn't slide in when
  // mounted. The ref keeps the same animated value across renders.
  const place = useRef(new Animated.Value(value ? onPlace : offPlace)).current;

  // A change during a slide starts a new one from where the thumb is, as both drive the same
  // value.
  useEffect(() => {
    Animated.timing(place, {
      toValue: value ? onPlace : offPlace,
      duration: 250,
      easing: Easing.out(Easing.circle),
      useNativeDriver: true,
    }).start();
  }, [value, place]);

  // The caller's look follows the default one, and `style` comes after both.
  const track = value
    ? [styles.trackOn, looks.trackOnStyle]
    : [styles.trackOff, looks.trackOffStyle];
  const thumb = value ? looks.thumbOnStyle : looks.thumbOffStyle;
  return (
    <TouchableWithoutFeedback
      accessibilityRole="switch"
      accessibilityState={{ checked: value }}
      accessibilityLabel={accessibilityLabel}
      hitSlop={6}
      onPress={() => onToggle(!value)}
    >
      <Animated.View style={[styles.track, track, style]}>
        <Animated.View style={[styles.thumb, thumb, { transform: [{ translateX: place }] }]} />
      </Animated.View>
    </TouchableWithoutFeedback>
  );
}

const border = 'rgba(0, 0, 0, 0.1)';

const styles = StyleSheet.create({
  track: { width: 56, height: 32, borderRadius: 22.5, borderWidth: 1 },
  trackOn: { backgroundColor: color.primary, borderColor: color.primary },
  trackOff: { backgroundColor: palette.offWhite, borderColor: border },
  thumb: {
    width: 30,
    height: 30,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: border,
    backgroundColor: color.background,
    boxShadow: '0px 2px 2px rgba(0, 0, 0, 0.15)',
  },
});
