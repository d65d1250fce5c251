import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { rentColors } from '../core/theme';

/** Stands where there is nothing to list, and says what could be done. */
export function Notice({ lines }: { lines: readonly string[] }) {
  return (
    <View style={styles.frame}>
      {lines.map(line => (
        <Text key={line} style={[text.muted, styles.line]}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    gap: 2,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: rentColors.edge,
  },
  line: { textAlign: 'center', fontStyle: 'italic' },
});
