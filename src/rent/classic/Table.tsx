import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../common/Text';
import { colors, text } from '../../shell/kit/look';

export interface Column<Row> {
  heading: string;
  /** It is as wide as its longest word needs, like a date or an amount; the other columns share the rest. */
  isWhole?: boolean;
  /** For icon buttons, so many side by side. */
  icons?: number;
  isRight?: boolean;
  /** Texts are drawn here, anything else draws itself. */
  cell: (row: Row, index: number) => ReactNode;
}

/** That of a digit in the size of the cells, and of a bold letter in that of the headings. */
const letterWidths = { cell: 7.4, heading: 8 };

function longestWord(texts: ReactNode[]): number {
  return Math.max(...texts.flatMap(text => String(text).split(' ')).map(word => word.length));
}

/** Rows of the classic screens, alternately shaded. It stands in a card. */
export function Table<Row>({
  columns,
  rows,
  keyOf,
}: {
  columns: Column<Row>[];
  rows: Row[];
  keyOf: (row: Row) => string;
}) {
  const { fontScale } = useWindowDimensions();
  const places = columns.map(({ heading, isWhole, icons, cell }) => {
    if (icons) return { width: icons * 44 };
    if (!isWhole) return styles.rest;
    const widest = Math.max(
      longestWord([heading]) * letterWidths.heading,
      longestWord(rows.map(cell)) * letterWidths.cell,
    );
    return { width: widest * fontScale };
  });
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.head]}>
        {columns.map(({ heading, isRight }, place) => (
          <Text key={heading} style={[styles.heading, isRight && styles.right, places[place]]}>
            {heading}
          </Text>
        ))}
      </View>
      {rows.map((row, index) => (
        <View key={keyOf(row) || index} style={[styles.row, index % 2 === 0 && styles.odd]}>
          {columns.map(({ heading, isRight, cell }, place) => {
            const content = cell(row, index);
            return (
              <View key={heading} style={places[place]}>
                {typeof content === 'string' ? (
                  <Text style={[styles.text, isRight && styles.right]}>{content}</Text>
                ) : (
                  content
                )}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

/** A cell that says a little more under its text. */
export function TwoLines({ line, below }: { line: string; below: string }) {
  return (
    <Text style={styles.text}>
      {line}
      {'\n'}
      <Text style={text.label}>{below}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  // Over the margins of its card: dates and amounts are read in one piece.
  table: { marginHorizontal: -10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 10,
    paddingHorizontal: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  odd: { backgroundColor: '#f8f8f8' },
  head: { borderBottomWidth: 1 },
  heading: { fontSize: 12, fontWeight: '700', color: colors.muted },
  text: { fontSize: 13, color: colors.ink },
  right: { textAlign: 'right' },
  rest: { flex: 1 },
});
