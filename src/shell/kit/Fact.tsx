import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { text } from './look';

/** A row of a name and its value. A long value wraps beside its name. */
export function Fact({
  name,
  value,
  style,
}: {
  name: string;
  value?: string | number;
  /** For both, like the weight of a total or the colour of a discount. */
  style?: StyleProp<TextStyle>;
}) {
  return (
    <View style={styles.row}>
      <Text style={[text.muted, styles.name, style]}>{name}</Text>
      <Text style={[text.body, styles.value, style]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  name: { flexShrink: 0, maxWidth: '50%' },
  value: { flexShrink: 1, textAlign: 'right' },
});
