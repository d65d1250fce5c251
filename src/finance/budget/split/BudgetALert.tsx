import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { sayAloud } from '../../../common/sayAloud';
import { Button, Callout, palette, Text } from '../../kit';

interface BudgetALertProps {
  /** The edge of the row that it is about. */
  at: { x: number; y: number };
  /** The width of the rows. */
  room: number;
  /** Above the row, where there is no room below. */
  upTooltip: boolean;
  /** What each category has at least. */
  incrementDecrementValue: number;
  closeTooltipOutside: () => void;
}

/** Says that a category can't have less. */
export function BudgetALert(props: BudgetALertProps) {
  const { at, room, upTooltip, incrementDecrementValue, closeTooltipOutside } = props;
  const text = `You can't go below ₹ ${incrementDecrementValue.toFixed(2)} (5% of your total budget) for a category.`;
  useEffect(() => sayAloud(text), [text]);
  return (
    <Callout at={at} room={room} place={upTooltip ? 'above' : 'below'} gap={0} style={styles.box}>
      <Text preset="fieldLabel" accessibilityRole="alert" text={text} style={styles.text} />
      <Button preset="accent" text="OK" style={styles.button} onPress={closeTooltipOutside} />
    </Callout>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 10, width: 272, paddingVertical: 10 },
  text: { flex: 1, color: palette.white },
  button: { minHeight: 36, minWidth: 56 },
});
