import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { rentColors } from '../core/theme';

/** A row in the list of a picker. */
export function PickerRow({
  text,
  isChosen,
  onPress,
}: {
  text: string;
  isChosen: boolean;
  onPress: () => void;
}) {
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen }}
      aria-checked={isChosen}
      style={({ pressed }) => [styles.row, (isChosen || pressed) && styles.band]}
      onPress={onPress}
    >
      <Text style={[styles.text, isChosen && styles.chosen]}>{text}</Text>
      {isChosen ? <Icon name="check" size={20} color={rentColors.action} /> : null}
    </Pressable>
  );
}

/** An open list shows part of the fifth row, and that there are more. */
export const rowHeight = 44;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: rowHeight,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  band: { backgroundColor: '#FDEBDC' },
  text: { flex: 1, fontSize: 15, color: '#1f262d' },
  chosen: { fontWeight: '700' },
});
