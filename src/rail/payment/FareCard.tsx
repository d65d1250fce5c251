import { StyleSheet } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { TextDivider } from '../../shell/kit/Lines';
import { colors, text } from '../../shell/kit/look';
import type { Amount, AvlFeeDayList } from '../core/records';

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
        <Fact name="Ticket Fare *" value={rupees(ticketFare)} />
        {Number(travelInsuranceCharge) > 0 && (
          <Fact name="Travel Insurance charges *" value={rupees(travelInsuranceCharge)} />
        )}
        <Fact name="Qorvi Service Charges *" value={rupees(qorviCharges)} />
        {hasDiscount && (
          <Fact
            name="Total Discount *"
            value={`- ${rupees(qorviChargesDiscount)}`}
            style={styles.discount}
          />
        )}
        <TextDivider />
        <Fact name="Total amount" value={rupees(totalAmount)} style={text.heading} />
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

const rupees = (amount: Amount | undefined) => `₹ ${amount ?? ''}`;

const styles = StyleSheet.create({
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
