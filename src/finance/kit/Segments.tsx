/*
 * Draws a row of tabs in a pill and highlights the one whose value equals `chosen`. It keeps no
 * state: a press goes to `onChoose`, and the highlight moves when the parent passes the new value.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from './Text';
import { palette, smallCaps } from './theme';

interface SegmentsProps<Value extends string> {
  options: readonly { value: Value; label: string }[];
  /**
   * If it equals none of the options, no tab is highlighted.
   */
  chosen: Value;
  /**
   * Also called when the tab pressed is already the chosen one.
   */
  onChoose: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
}

/** A pill of a few views, of which one is shown. */
export function Segments<Value extends string>(props: SegmentsProps<Value>) {
  const { options, chosen, onChoose, style } = props;
  return (
    <View accessibilityRole="tablist" style={[styles.pill, style]}>
      {options.map(({ value, label }) => (
        <Pressable
          key={value}
          accessibilityRole="tab"
          aria-selected={value === chosen}
          hitSlop={6}
          style={[styles.option, value === chosen && styles.chosen]}
          onPress={() => onChoose(value)}
        >
          <Text text={label} style={[styles.label, value === chosen && styles.chosenLabel]} />
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The corners run parallel: the outer radius of 20 is the option's 16 plus 3 of padding and 1 of
 * border.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    padding: 3,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: palette.borderOrange,
    backgroundColor: palette.white,
  },
  option: {
    minWidth: 92,
    minHeight: 32,
    paddingHorizontal: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
  chosen: { backgroundColor: palette.orange },
  label: { ...smallCaps, color: palette.mediumGreyText },
  chosenLabel: { color: palette.white },
});
