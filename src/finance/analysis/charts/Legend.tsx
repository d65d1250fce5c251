import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { color, Text, typography } from '../../kit';

interface LegendProps {
  entries: readonly { name: string; color: string; look?: 'line' | 'dashes' | 'bar' }[];
}

/** Tells the lines or bars of a chart apart. */
export function Legend({ entries }: LegendProps) {
  return (
    <View style={styles.row}>
      {entries.map(({ name, color: ink, look = 'line' }) => (
        <View key={name} style={styles.entry}>
          <Svg width={22} height={14}>
            <Line
              x1={look === 'bar' ? 5 : 2}
              x2={look === 'bar' ? 17 : 20}
              y1={7}
              y2={7}
              stroke={ink}
              strokeWidth={look === 'bar' ? 12 : 3}
              strokeDasharray={look === 'dashes' ? [4, 4] : undefined}
            />
          </Svg>
          <Text text={name} style={styles.name} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 20,
    rowGap: 6,
  },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontFamily: typography.MulishSemiBold, fontSize: 12, lineHeight: 17, color: color.dim },
});
