import { StyleSheet, Text, View } from 'react-native';
import type { Amount, AvlFeeDayList } from '../core/records';
import { Card } from '../kit/Card';
import { TextDivider } from '../kit/Lines';
import { colors, text } from '../kit/look';

interface FareCardProps {
  fare: AvlFeeDayList;
  /** What the tickets alone cost. */
  ticketFare?: Amount;
}

/** What a booking costs, and what the customer has saved on it. */
export function FareCard({ fare, ticketFare }: FareCardProps) {
  const { travelInsuranceCharge, qorviCharges, qorviChargesDiscount, totalAmount } = fare;
  const hasDiscount = Number(qorviChargesDiscount) > 0;
  return (
    <>
      <Card title="Fare Details">
        <Line label="Ticket Fare" amount={ticketFare} />
        {Number(travelInsuranceCharge) > 0 && (
          <Line label="Travel Insurance charges" amount={travelInsuranceCharge} />
        )}
        <Line label="Qorvi Service Charges" amount={qorviCharges} />
        {hasDiscount && <Line discount label="Total Discount" amount={qorviChargesDiscount} />}
        <TextDivider />
        <View style={styles.line}>
          <Text style={text.heading}>Total amount</Text>
          <Text style={text.heading}>₹ {totalAmount}</Text>
        </View>
        <Text style={text.label}> * Inclusive of GST</Text>
      </Card>
      {hasDiscount && (
        <Text style={styles.saved}>
          You have saved ₹{qorviChargesDiscount} on convenience charges.
        </Text>
      )}
    </>
  );
}

function Line(props: { label: string; amount?: Amount; discount?: boolean }) {
  const color = props.discount && styles.discount;
  return (
    <View style={styles.line}>
      <Text style={[text.body, color]}>
        {props.label}
        <Text style={text.label}> *</Text>
      </Text>
      <Text
        style={[text.body, color]}
      >{`${props.discount ? '- ' : ''}₹ ${props.amount ?? ''}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  discount: { color: colors.good },
  saved: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderStyle: 'dotted',
    borderColor: colors.good,
    backgroundColor: colors.goodShade,
    color: colors.good,
    fontSize: 14,
    fontWeight: '600',
    textAlign: 'center',
  },
});
