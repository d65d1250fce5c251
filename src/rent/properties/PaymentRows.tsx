import { StyleSheet, View } from 'react-native';
import { dayOf } from '../../common/kolkata';
import { Text } from '../../common/Text';
import { Button, LinkButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { colors, text } from '../../shell/kit/look';
import { dateValidator, dayIn } from '../core/dates';
import { type RentProperty, rentDueText } from '../core/property';
import { rentColors } from '../core/theme';

/** The rent that is due next. */
export function UpcomingPaymentRow({
  property,
  reminderDate,
  reminderClick,
  payButton,
  payClick,
}: {
  property: RentProperty;
  /** "DD/MM/YYYY", when there is a reminder for the property. */
  reminderDate?: string;
  reminderClick: () => void;
  payButton: 'Pay Now' | 'Collect Now';
  payClick: () => void;
}) {
  const { dueDt } = property;
  const isToday = dayIn(dueDt) === dayOf();
  return (
    <Card>
      <Row
        day={isToday ? 'Due today' : `Due on ${dateValidator(dueDt, 'DD/MM/YYYY')}`}
        dayColor={colors.bad}
        month={dateValidator(dueDt, 'MMMM')}
        amount={rentDueText(property)}
      />
      <View style={[styles.row, styles.lower, payButton === 'Collect Now' && styles.reversed]}>
        {reminderDate === undefined ? (
          <Button small look="plain" title="Set Reminder" onPress={reminderClick} />
        ) : (
          <Text style={[text.label, styles.text]}>{`Reminder Set on ${reminderDate}`}</Text>
        )}
        <Button small title={payButton} onPress={payClick} />
      </View>
    </Card>
  );
}

/** A rent that was paid, with its receipt. */
export function PaymentHistoryRow({
  paymentDate = '',
  dueMonth = '',
  amount = '',
  status,
  onPressed,
}: {
  paymentDate?: string;
  dueMonth?: string;
  amount?: string;
  /** "on time", or how late: "7 days". Without it, nobody can tell. */
  status?: string;
  onPressed?: () => void;
}) {
  return (
    <Card>
      <Row day={`Paid On ${paymentDate}`} dayColor={colors.good} month={dueMonth} amount={amount} />
      <View style={[styles.row, styles.lower]}>
        <Text style={[text.label, styles.text]}>{paidInWords(status)}</Text>
        <LinkButton
          icon="download"
          title="Download Receipt"
          name={`Download Receipt, ${paymentDate}`}
          onPress={() => onPressed?.()}
        />
      </View>
    </Card>
  );
}

function paidInWords(status?: string): string {
  if (!status) return 'Paid';
  return status === 'on time' ? 'Paid on time' : `Paid ${status} after the due date `;
}

function Row({
  day,
  dayColor,
  month,
  amount,
}: {
  day: string;
  dayColor: string;
  month: string;
  amount: string;
}) {
  return (
    <View style={styles.row}>
      <View style={styles.text}>
        <Text style={[text.label, styles.day, { color: dayColor }]}>{day}</Text>
        <Text style={text.heading}>{month}</Text>
      </View>
      <View style={styles.amount}>
        <Text style={text.label}>Amount</Text>
        <Text style={[text.heading, { color: rentColors.action }]}>{`₹ ${amount}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  lower: { paddingTop: 12, borderTopWidth: 1, borderTopColor: colors.line },
  reversed: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1, gap: 2 },
  day: { fontWeight: '700' },
  amount: { alignItems: 'flex-end', gap: 2 },
});
