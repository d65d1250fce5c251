import { StyleSheet } from 'react-native';
import { dayOf, formatDay } from '../../common/kolkata';
import { Button } from '../../shell/kit/Button';
import { dateValidator } from '../core/dates';
import { isHarlune } from '../core/hostApp';
import { amountText } from '../core/money';
import type { RentScreenProps } from '../core/routes';
import { useRentState } from '../core/store';
import { useChain } from '../core/useChain';
import { ResultPage } from '../kit/paymentPages';
import { useReceipt } from '../kit/useReceipt';
import type { PropertyResult, UpiPaymentResult } from './routes';

/** The last page of a rent payment by UPI, with its receipt, and of an owner's request for one. */
export function UpiResultScreen({ route }: RentScreenProps<'CRVpaConfirm'>) {
  const isTenant = useRentState(state => state.isTenant);
  const { PayRentVpaSuccessObj = {}, collectRentVpaSuccessObj = {} } = route.params;
  return isTenant ? (
    <Paid payment={PayRentVpaSuccessObj} />
  ) : (
    <Requested request={collectRentVpaSuccessObj} />
  );
}

function Paid({ payment }: { payment: UpiPaymentResult }) {
  const receipt = useReceipt(useChain(), 'Your receipt has been downloaded successfully.');
  const { propertyName = '', landlordName = '', rentAmount = '' } = payment;

  function downloadReceipt() {
    const { paymentId = '', propertyId = '' } = payment;
    const day = dayOf();
    const name = `Rent_Receipt_for${formatDay(day, 'DD-MM-YYYY')}.pdf`;
    receipt.download({ paymentId, propertyId, day, name });
  }

  return (
    <ResultPage
      title="Pay Rent"
      line="Your rent payment is successfully completed."
      facts={[
        ['Property  Name', propertyName],
        ['LandLord Name', landlordName],
        ['Rent Amount', `₹${amountText(rentAmount)}`],
        ['Due Date', dateValidator(payment.dueDate, 'DD/MM/YYYY')],
      ]}
    >
      <Button
        look="plain"
        icon="download"
        title="Download Receipt"
        style={!isHarlune() && styles.unframed}
        onPress={downloadReceipt}
      />
      {receipt.overlay}
    </ResultPage>
  );
}

function Requested({ request }: { request: PropertyResult }) {
  const { propertyName = '', tenantName = '', rentAmount = '' } = request;
  return (
    <ResultPage
      line="Your Collection request has been successfully completed."
      facts={[
        ['Property  Name', propertyName],
        ['Tenant Name', tenantName],
        ['Rent Amount', `₹${amountText(rentAmount)}`],
        ['From VPA ID', request.payeeVPA ?? ''],
        ['To VPA ID', request.payerVPA ?? ''],
      ]}
    />
  );
}

const styles = StyleSheet.create({ unframed: { borderColor: 'transparent' } });
