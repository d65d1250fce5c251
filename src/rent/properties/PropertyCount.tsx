import { StyleSheet, Text, View } from 'react-native';
import { Gradient } from '../../common/Gradient';
import { text } from '../../shell/kit/look';
import { rentColors } from '../core/theme';
import { Drawing } from '../kit/drawings';

/** How many of the customer's properties something is true of. */
export function PropertyCount({ count, all, what }: { count: number; all: number; what: string }) {
  return (
    <View style={styles.card}>
      <Gradient from="#FDE7D0" to="#DCE8F3" end={[1, 1]} />
      <View style={styles.texts}>
        <Text style={text.muted}>Properties</Text>
        <Text style={[text.heading, styles.line]}>
          <Text style={styles.count}>{`${count}/${all}`}</Text>
          {` ${what}`}
        </Text>
      </View>
      <View style={styles.picture}>
        <Drawing name="homes" size={48} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    overflow: 'hidden',
    borderRadius: 12,
  },
  picture: { padding: 14, borderRadius: 38, backgroundColor: '#fff' },
  texts: { flex: 1, gap: 4 },
  line: { color: rentColors.action },
  count: { fontSize: 22 },
});
