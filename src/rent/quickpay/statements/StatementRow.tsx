import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../common/Icon';
import { Text } from '../../../common/Text';
import { Card } from '../../../shell/kit/Card';
import { colors, text } from '../../../shell/kit/look';
import { dateValidator } from '../../core/dates';
import { dayOfPayment, type ListedPayment } from '../../core/payment';
import { rentColors } from '../../core/theme';

/** A payment that was made, or received. */
export const StatementRow = memo(function StatementRow({ payment }: { payment: ListedPayment }) {
  const { propertyName, paymentMode } = payment;
  const isPaid = payment.txnType === 'P';
  const [name, accountNo] = isPaid
    ? [payment.payeeName, payment.toAccNo]
    : [payment.payerName, payment.fromAccNo];
  const isQuick = ['UPI', 'IMPS'].includes(paymentMode);
  const party = propertyName || (isQuick ? name : '');
  const account = accountNo.slice(-4);
  const isMasked = propertyName !== '' || paymentMode !== 'UPI';

  return (
    <Card style={styles.row}>
      <View style={[styles.picture, !isPaid && styles.received]}>
        <Icon
          name={isPaid ? 'arrowUp' : 'arrowDown'}
          size={20}
          color={isPaid ? rentColors.due : colors.good}
        />
      </View>
      <View style={styles.facts}>
        <View style={styles.words}>
          <Text style={text.label}>{isPaid ? 'Paid to' : 'Received from'}</Text>
          {party !== '' && <Text style={text.strong}>{party}</Text>}
          {account !== '' && (
            <Text style={text.label}>{isMasked ? `xxxx xxxx ${account}` : account}</Text>
          )}
        </View>
        <View style={styles.amount}>
          <Text style={text.strong}>{`₹ ${payment.amount.toFixed(2)}`}</Text>
          <Text style={text.label}>{dateValidator(dayOfPayment(payment), 'DD MMM YYYY')}</Text>
        </View>
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  picture: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.warnShade,
  },
  received: { backgroundColor: colors.goodShade },
  // An amount that leaves the words too little room beside it goes below them.
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  words: { flexGrow: 1, flexBasis: 110, gap: 2 },
  amount: { alignItems: 'flex-end', gap: 2, marginLeft: 'auto' },
});
