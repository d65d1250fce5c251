import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';

/** What the colours of a chart mean. */
export function Legend({ entries }: { entries: readonly { word: string; color: string }[] }) {
  return (
    <View style={styles.legend}>
      {entries.map(({ word, color }) => (
        <View key={word} style={styles.entry}>
          <View style={[styles.square, { backgroundColor: color }]} />
          <Text style={text.label}>{word}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  square: { width: 12, height: 12, borderRadius: 2 },
});
