import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors, text } from '../../shell/kit/look';
import { rentColors } from '../core/theme';
import type { DrawingName } from '../kit/drawings';
import { RoundDrawing } from '../kit/RoundDrawing';

/** A row that leads on: where to, with a picture. */
export function ArrowListItem({
  picture,
  title,
  description,
  onSelected,
}: {
  picture: DrawingName;
  title: string;
  description?: string;
  onSelected: () => void;
}) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityHint={description}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onSelected}
    >
      <RoundDrawing name={picture} />
      <View style={styles.words}>
        <Text style={text.strong}>{title}</Text>
        {description && <Text style={text.muted}>{description}</Text>}
      </View>
      <Icon name="chevronRight" size={20} color={rentColors.action} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 70,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  pressed: { opacity: 0.6 },
  words: { flex: 1, gap: 2 },
});
