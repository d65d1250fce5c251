import { dateValidator } from '../core/dates';
import { amountText } from '../core/money';
import type { RentScreenProps } from '../core/routes';
import { useRentState } from '../core/store';
import { ResultPage } from '../kit/paymentPages';
import type { AccountResult } from './routes';

/** The last page of a payment from an account, and of a collection by card and net banking. */
export function AccountResultScreen({ route }: RentScreenProps<'CRNetBankingConfirmation'>) {
  const isTenant = useRentState(state => state.isTenant);
  const result = route.params.crNetBankObj;
  const { propertName = '', payerName = '', tranAmount = '', scheduleDate } = result;
  const party = isTenant ? 'LandLord Name' : 'Tenant Name';

  return (
    <ResultPage
      {...(isTenant ? paid(result) : requested(result))}
      facts={[
        ['Property  Name', propertName],
        [party, payerName],
        ['Due Date', isTenant ? dateValidator(result.dueDt, 'DD/MM/YYYY') : undefined],
        ['Rent Amount', `₹${amountText(tranAmount)}`],
        ['Payment Mode', isTenant ? undefined : (result.paymentMode ?? '')],
        ['Landlord Account Number', (!isTenant && result.landlordAccountNo) || undefined],
        ['Scheduled Date', dateValidator(scheduleDate, 'DD/MM/YYYY') || undefined],
      ]}
    />
  );
}

function paid({ scheduleDate }: AccountResult) {
  const line = scheduleDate
    ? 'Your rent payment has been successfully scheduled.'
    : 'Your rent payment is successfully completed.';
  return { title: 'Pay Rent', line };
}

function requested({ scheduleDate, referenceNumber }: AccountResult) {
  const outcome = {
    title: 'Collect Rent',
    headline: scheduleDate ? 'Success!' : 'Collection Requested',
  };
  if (referenceNumber) return { ...outcome, band: `Reference Number - ${referenceNumber}` };
  return { ...outcome, line: 'Your Collection request has been successfully scheduled.' };
}
