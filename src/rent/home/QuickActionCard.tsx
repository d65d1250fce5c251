import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { colors, text } from '../../shell/kit/look';
import type { DrawingName } from '../kit/drawings';
import { RoundDrawing } from '../kit/RoundDrawing';

/** One of a few shortcuts that stand side by side. */
export function QuickActionCard({
  picture,
  heading,
  line,
  onPress,
}: {
  picture: DrawingName;
  heading: string;
  /** Stands under the heading. */
  line?: string;
  onPress: () => void;
}) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={line ? `${heading} ${line}` : heading}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={onPress}
    >
      <View style={styles.picture}>
        <RoundDrawing name={picture} size={44} />
      </View>
      <View style={styles.words}>
        <Text style={[text.body, styles.word]}>{heading}</Text>
        {line ? <Text style={[text.body, styles.word]}>{line}</Text> : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.line,
    backgroundColor: colors.card,
  },
  pressed: { opacity: 0.6 },
  picture: {
    alignItems: 'center',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  words: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 4,
  },
  word: { fontWeight: '600', textAlign: 'center' },
});
