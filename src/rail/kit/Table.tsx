import { Pressable, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '../../common/Text';
import { TextDivider } from '../../shell/kit/Lines';
import { text } from '../../shell/kit/look';
import { TickBox } from '../../shell/kit/Tick';

interface TableProps {
  /** The headings with their shares of the width. */
  columns: Record<string, number>;
  rows: string[][];
  /** Puts a box before every row; a tap anywhere on the row ticks it. */
  choice?: { isTicked: (row: number) => boolean; onPress: (row: number) => void };
}

/** Who travels, a row for each. */
export function Table({ columns, rows, choice }: TableProps) {
  const shares = Object.values(columns);
  return (
    <View>
      <View style={styles.row}>
        {choice && <Text style={[text.label, styles.box]}>Select</Text>}
        <Cells cells={Object.keys(columns)} shares={shares} look={text.label} />
      </View>
      <TextDivider />
      {rows.map((cells, index) => {
        const content = <Cells cells={cells} shares={shares} look={text.body} />;
        const key = `${index} ${cells.join()}`;
        if (!choice) {
          return (
            <View key={key} style={styles.row}>
              {content}
            </View>
          );
        }
        const ticked = choice.isTicked(index);
        return (
          <Pressable
            key={key}
            accessibilityRole="checkbox"
            accessibilityLabel={cells.join(', ')}
            accessibilityState={{ checked: ticked }}
            aria-checked={ticked}
            style={[styles.row, styles.choice]}
            onPress={() => choice.onPress(index)}
          >
            <View style={styles.box}>
              <TickBox ticked={ticked} />
            </View>
            {content}
          </Pressable>
        );
      })}
    </View>
  );
}

function Cells({ cells, shares, look }: { cells: string[]; shares: number[]; look: TextStyle }) {
  return shares.map((share, column) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a column has nothing else that is its own
    <Text key={column} style={[look, { flex: share }]}>
      {cells[column]}
    </Text>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  choice: { minHeight: 44 },
  box: { width: 44 },
});
