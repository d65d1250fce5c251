import { rentScreenNames } from '../../shell/rentAnalytics';
import { dateValidator } from '../core/dates';
import { go } from '../core/endings';
import { amountText } from '../core/money';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { otherHolder } from '../core/party';
import type { RentScreenProps } from '../core/routes';
import { useChain } from '../core/useChain';
import { ConfirmationPage } from '../kit/paymentPages';
import { useAccountPayment } from './useAccountPayment';

/** The last look at a payment from an account, before the money moves. */
export function AccountConfirmationScreen({
  route: { params },
}: RentScreenProps<'PayRentAccountPreConfirm'>) {
  const { tranAmount, property, landLord, paymentMode } = params.ftDataObj;
  const scheduleDate = 'payWithAccount' in params ? params.ftDataObj.scheduleDate : undefined;
  const chain = useChain();
  const { finish } = useRentNavigation();
  useScreenView(rentScreenNames.PAY_WITH_ACC_PRE_CONFIRMATION_PAGE);

  const payment = useAccountPayment(chain, {
    recordRemarks: '',
    namesInstalments: true,
    result: () => go(() => finish('CRNetBankingConfirmation', { crNetBankObj: paid })),
  });
  const paid = {
    propertName: property.name,
    dueDt: property.dueDt,
    payerName: landLord.name,
    tranAmount,
    paymentMode,
    scheduleDate: '',
  };

  function confirm() {
    payment.confirm('payWithAccount' in params ? params.payWithAccount : params.ftDataObj);
  }

  const day = (date?: string) => dateValidator(date, 'DD/MM/YYYY');
  return (
    <ConfirmationPage
      line="You have chosen to make the following payment. Please confirm to proceed."
      band={`Rent Amount : ${amountText(tranAmount)}`}
      facts={[
        ['Property Name', property.name],
        ['LandLord Name', landLord.name],
        ['Payee Name', otherHolder(landLord)],
        ['Due Date', day(property.dueDt)],
        ['Schedule Date', scheduleDate && day(scheduleDate)],
      ]}
      button="Confirm Payment"
      disabled={payment.isPlanned}
      onConfirm={confirm}
    >
      {payment.sheet}
    </ConfirmationPage>
  );
}
