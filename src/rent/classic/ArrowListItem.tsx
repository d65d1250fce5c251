import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { colors, text } from '../../shell/kit/look';
import { rentColors } from '../core/theme';
import { Drawing, type DrawingName } from '../kit/drawings';

/** A row that leads on, with a picture and what is found there. */
export function ArrowListItem({
  picture,
  title,
  description,
  onSelected,
}: {
  picture: DrawingName;
  title: string;
  description: string;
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
      <View style={styles.picture}>
        <Drawing name={picture} size={30} />
      </View>
      <View style={styles.words}>
        <Text style={text.strong}>{title}</Text>
        <Text style={text.muted}>{description}</Text>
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
  picture: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#FDEBD8',
  },
  words: { flex: 1, gap: 2 },
});
