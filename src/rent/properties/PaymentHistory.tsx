import { addMonths, dayOf } from '../../common/kolkata';
import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { RentApi } from '../core/api';
import { dateValidator, dayIn } from '../core/dates';
import type { LandlordTenant } from '../core/party';
import { dayOfPayment, type ListedPayment } from '../core/payment';
import type { RentProperty } from '../core/property';
import { trackSideEvent } from '../core/sideEvents';
import type { Chain } from '../core/useChain';
import { EmptyList } from '../kit/EmptyList';
import { useLoaded } from '../kit/useLoaded';
import { useReceipt } from '../kit/useReceipt';
import { Notice } from './Notice';
import { PaymentHistoryRow } from './PaymentRows';
import { getFilteredPayments, paymentStatus } from './pastPayments';

/**
 * The payments for a property since its agreement began, each with its receipt. Those of the last two years always show: an
 * agreement is renewed, and its first rent paid before it begins.
 */
export function PaymentHistory({
  chain,
  title,
  property,
  party,
  linked,
}: {
  chain: Chain;
  title: string;
  property: RentProperty;
  /** Whose payments are shown. Without one, the history shows only when there is something in it. */
  party?: LandlordTenant;
  /** All who are linked to the property. */
  linked: LandlordTenant[];
}) {
  const receipt = useReceipt(chain, 'Your rent receipt has been downloaded successfully.');
  const recent = addMonths(dayOf(), -24);
  const [from] = [dayIn(property.aggrementStartDt) ?? recent, recent].sort();
  const { body, hasFailed, load } = useLoaded(() =>
    RentApi.getPayments({
      // A payment keeps the name that its property had then.
      propertyName: 'All',
      txnType: 'All',
      txtFromDate: from,
      txtToDate: dayOf(),
    }),
  );
  const shown = getFilteredPayments(body?.payments ?? [], property.propertyId, party, linked);

  function downloadReceipt(payment: ListedPayment) {
    const { paymentId, propertyId, updatedAt } = payment;
    const day = dateValidator(updatedAt, 'YYYY-MM-DD');
    const name = `Rent_Receipt_${dateValidator(dayOfPayment(payment), 'DD-MM-YYYY')}.pdf`;
    const counts = receipt.download({ paymentId, propertyId, day, name });
    if (counts) trackSideEvent('RENTED_PROPERTY_DETAILS_DOWNLOAD_RECEIPT_BUTTON');
  }

  if (!party && !hasFailed && shown.length === 0) return null;
  return (
    <>
      <Text accessibilityRole="header" style={text.heading}>
        {title}
      </Text>
      {hasFailed && (
        <EmptyList picture="statement" line="Unable to fetch transactions." onRetry={load} />
      )}
      {!hasFailed && !body && <ThreeBounceSpinner />}
      {body && shown.length === 0 && <Notice lines={['No Transactions done yet']} />}
      {shown.map(payment => (
        <PaymentHistoryRow
          key={payment.paymentId}
          paymentDate={dateValidator(dayOfPayment(payment), 'DD/MM/YYYY')}
          dueMonth={dateValidator(dayOfPayment(payment), 'MMMM')}
          amount={payment.amount.toFixed(2)}
          status={paymentStatus(property.dueDt, dayOfPayment(payment))}
          onPressed={() => downloadReceipt(payment)}
        />
      ))}
      {receipt.overlay}
    </>
  );
}
