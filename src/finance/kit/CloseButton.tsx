/*
 * Draws a 20-point cross in the middle of a 44-point button and reports the press. It hides
 * nothing itself: the owner does that in `onPress`.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { palette } from './theme';

interface CloseButtonProps {
  ink?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The cross in the corner of a sheet or a dialog. */
export function CloseButton({ ink = palette.black, style, onPress }: CloseButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Close"
      style={[styles.button, style]}
      onPress={onPress}
    >
      <Icon icon="close" style={[styles.cross, { tintColor: ink }]} />
    </TouchableOpacity>
  );
}

/**
 * (44 - 20) / 2 leaves 12 points around the cross that still take the touch.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { width: 20, height: 20 },
});
