import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { colors, text } from '../../../shell/kit/look';
import { amountText } from '../../core/money';
import type { ListedPayment } from '../../core/payment';

/** Payments, numbered. */
export function TransactionTable({
  payments,
  hasReferences,
}: {
  payments: ListedPayment[];
  /** Names under each property the reference of its payment. */
  hasReferences?: boolean;
}) {
  const { fontScale } = useWindowDimensions();
  const [serial, date, amountWidth] = [24, 72, 72].map(width => ({ width: width * fontScale }));
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.serial, serial, styles.heading]}>Sl. No.</Text>
        <Text style={[styles.date, date, styles.heading]}>Date</Text>
        <Text style={[styles.property, styles.heading]}>Property Name</Text>
        <Text style={[styles.amount, amountWidth, styles.heading]}>Amount</Text>
      </View>
      {payments.map(({ paymentId, paymentDt, propertyName, refNo, amount }, index) => (
        <View key={paymentId} style={[styles.row, index % 2 === 0 && styles.odd]}>
          <Text style={[styles.serial, serial]}>{index + 1}</Text>
          <Text style={[styles.date, date]}>{paymentDt}</Text>
          <View style={styles.property}>
            <Text style={styles.cell}>{propertyName}</Text>
            {hasReferences && <Text style={[text.label, styles.cell]}>{`refNO: ${refNo}`}</Text>}
          </View>
          <Text style={[styles.amount, amountWidth]}>{`₹${amountText(amount)}`}</Text>
        </View>
      ))}
    </View>
  );
}

const cell = { fontSize: 13, textAlign: 'center', color: colors.ink } as const;

const styles = StyleSheet.create({
  // Over the margins of its card: dates and amounts are read in one piece.
  table: { marginHorizontal: -10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  odd: { backgroundColor: '#f8f8f8' },
  head: { borderBottomWidth: 1 },
  heading: { fontSize: 12, fontWeight: '700', color: colors.muted },
  cell,
  serial: cell,
  date: cell,
  property: { flex: 1, ...cell },
  amount: { ...cell, textAlign: 'right' },
});
