import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors, text } from '../../shell/kit/look';
import { rentColors } from '../core/theme';

/** A property with its address; a press opens it. */
export function OwnedPropertyCard({
  title,
  address,
  place,
  onSelected,
}: {
  title: string;
  address: string;
  place: string;
  onSelected: () => void;
}) {
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityValue={{ text: `${address}, ${place}` }}
        android_ripple={{ color: colors.line }}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        onPress={onSelected}
      >
        <View style={styles.texts}>
          <Text style={text.heading}>{title}</Text>
          <Text style={text.muted}>{address}</Text>
          <Text style={text.muted}>{place}</Text>
        </View>
        <Icon name="chevronRight" size={20} color={rentColors.action} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    // Keeps the ripple within the round corners.
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, gap: 2 },
});
