import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Two fields side by side, or one above the other on phones where their texts need the room. */
export function FieldRow({
  children: [left, right],
  needs: [leftNeeds, rightNeeds] = [130, 130],
}: {
  children: [left: ReactNode, right: ReactNode];
  /** The width below which each would cut its texts, at the usual text size. */
  needs?: [left: number, right: number];
}) {
  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.row}>
      <View style={{ flexGrow: 1, flexBasis: leftNeeds * fontScale }}>{left}</View>
      <View style={{ flexGrow: 1, flexBasis: rightNeeds * fontScale }}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: 12 },
});
