/*
 * Draws a small square that mirrors `isChecked` and keeps no state of its own. Touches pass
 * through it, so the parent handles the press and hands the new value back as a prop.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from './theme';

/** Shows whether its row is chosen; the row itself takes the touches. */
export function Checkbox({
  isChecked,
  style,
}: {
  isChecked: boolean;
  style?: StyleProp<ViewStyle>;
}) {
  // `style` comes last, so what a caller passes also overrides the checked colours.
  return (
    <View
      pointerEvents="none"
      role="checkbox"
      aria-checked={isChecked}
      style={[styles.box, isChecked && styles.checkedBox, style]}
    >
      {isChecked && <View style={styles.tick} />}
    </View>
  );
}

/**
 * The tick is an empty 6 by 11 box with a right and a bottom border, turned by 45 degrees.
 */
const styles = StyleSheet.create({
  box: {
    width: 17,
    height: 17,
    borderRadius: 3,
    borderWidth: 0.5,
    marginRight: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.checkbox.bg,
    borderColor: palette.checkbox.border,
  },
  checkedBox: {
    backgroundColor: palette.checkbox.activeBg,
    borderColor: palette.checkbox.activeBorder,
  },
  tick: {
    width: 6,
    height: 11,
    borderBottomWidth: 1.5,
    borderRightWidth: 1.5,
    borderColor: palette.white,
    transform: [{ translateY: -1 }, { rotate: '45deg' }],
  },
});
