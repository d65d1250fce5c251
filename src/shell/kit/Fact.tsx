import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '../../common/Text';
import { text } from './look';

interface FactProps {
  name: string;
  value?: string | number;
  /** The value stands under its name, not beside it. */
  stacked?: boolean;
  /** Both matter in one piece, like an account number: what doesn't fit beside its name stands below it. */
  strong?: boolean;
  /** For both, like the weight of a total or the colour of a discount. */
  style?: StyleProp<TextStyle>;
}

/** A name and its value: a row, in which a long value wraps beside its name, or one above the other. */
export function Fact({ name, value, stacked, strong, style }: FactProps) {
  const [nameLook, valueLook] = stacked
    ? [text.label, text.strong]
    : [
        [text.muted, strong ? styles.weakName : styles.name],
        [text.body, styles.value, strong && styles.strong],
      ];
  return (
    <View style={stacked ? styles.stack : [styles.row, strong && styles.wrapped]}>
      <Text style={[nameLook, style]}>{name}</Text>
      <Text style={[valueLook, style]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { gap: 2 },
  row: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 16 },
  wrapped: { flexWrap: 'wrap' },
  name: { flexShrink: 0, maxWidth: '60%' },
  value: { flexShrink: 1, textAlign: 'right' },
  weakName: { flexShrink: 1 },
  strong: { flexGrow: 1, fontWeight: '600' },
});
