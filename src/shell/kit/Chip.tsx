import { Pressable, StyleSheet } from 'react-native';
import { Text } from '../../common/Text';
import { colors, text, useKitColors } from './look';

interface ChipProps {
  label: string;
  chosen: boolean;
  onPress: () => void;
  /** One of several of which exactly one is chosen. */
  oneOf?: boolean;
  /** Says more than the label to who can't see what stands around the chip. */
  name?: string;
}

/** A short word to choose, beside others. */
export function Chip({ label, chosen, onPress, oneOf, name = label }: ChipProps) {
  const { secondary, onSecondary } = useKitColors();
  return (
    <Pressable
      accessibilityRole={oneOf ? 'radio' : 'checkbox'}
      accessibilityLabel={name}
      accessibilityState={{ checked: chosen }}
      aria-checked={chosen}
      style={[styles.chip, chosen && { backgroundColor: secondary, borderColor: secondary }]}
      onPress={onPress}
    >
      <Text style={[text.strong, chosen && { color: onSecondary }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 11,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.line,
    backgroundColor: colors.shade,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
