import { rentEventNames as events, rentScreenNames as views } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { isHarlune } from '../core/hostApp';
import { useRentNavigation } from '../core/navigation';
import { isOwnBank, otherHolder } from '../core/party';
import { newPayment } from '../core/payment';
import { ownName } from '../core/upi';
import { newUpiPayment } from '../core/upiRoads';
import { useChain } from '../core/useChain';
import { NewPartyPage, useResult } from './NewPartyPage';
import type {
  LaterPayment,
  NewPartyAccountPayment,
  NewPartyUpiPayment,
  ScheduledPayment,
} from './routes';
import { useAccountPayment } from './useAccountPayment';

type Params = { ConfirmationReqObj: NewPartyAccountPayment } | LaterPayment<'ConfirmationReqObj'>;

/** Pays a landlord who has just been added from an account, now or on a later day. */
export function AccountPaymentPage({ params }: { params: Params }) {
  const { ConfirmationReqObj: record } = params;
  const { payerName: landlordName, paymentMode, agreementStartDate } = record;
  const modeName = modeInWords(record);
  const chain = useChain();
  const showResult = useResult(record);

  const payment = useAccountPayment(chain, {
    pressed: [events.PAY_RENT_ACCOUNT_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON],
    recorded: events.PAYRENT_PAY_WITH_ACC_PAYMENT_SUCCESS,
    resultWithoutDashboard: true,
    result: () =>
      showResult({
        landlordName,
        agreementStartDate,
        agreementEndDt: 'aggrementEndDt' in record ? record.aggrementEndDt : '',
        paymentMode,
        paymentType: modeName,
      }),
  });

  function confirm() {
    payment.confirm('payWithAccount' in params ? params.payWithAccount : params.ConfirmationReqObj);
  }

  return (
    <NewPartyPage
      view={views.PAYRENT_ACCOUNT_PRE_CONFIRMATION}
      record={record}
      payee={otherHolder(record.landLord)}
      paymentMode={modeName}
      disabled={payment.isPlanned}
      onConfirm={confirm}
    >
      {payment.sheet}
    </NewPartyPage>
  );
}

function modeInWords({ landLord, paymentMode }: NewPartyAccountPayment | ScheduledPayment): string {
  if ('account' in landLord && isOwnBank(landLord.account)) return 'Fund Transfer';
  return ['IMPS', 'RTGS', 'NEFT'].includes(paymentMode) ? paymentMode : '';
}

/** Pays him by UPI. */
export function UpiPaymentPage({ record }: { record: NewPartyUpiPayment }) {
  const { payerName: landlordName, tranAmount: amount } = record;
  const chain = useChain();
  const navigation = useRentNavigation();
  const showResult = useResult(record);

  function confirm() {
    const { agreementStartDate, agreementEndDt, paymentMode } = record;
    const { vpa: own, virtualAddress: other, landLordTenantId: landlordTenantId } = record;
    const transfer = { own, other, landlordTenantId, amount };
    const road = newUpiPayment(recordOf(record), transfer, {
      navigation,
      unknownAddress: ({ bodyText }) => bodyText || 'Please try again later',
      quotesReasons: true,
      ends: {
        result: () => showResult({ landlordName, agreementStartDate, agreementEndDt, paymentMode }),
        resultWithoutUpdate: isHarlune(),
        resultWithoutDashboard: true,
      },
    });
    if (!chain.start(road)) return;
    gaRentTrackEvent(events.PAYRENT_PAY_WITH_UPI_BUTTON);
    gaRentTrackEvent(events.PAY_RENT_VPA_PRE_CONFIRMATION_CONFIRM_PAYMENT_BUTTON);
  }

  return (
    <NewPartyPage
      view={views.PAYRENT_VPA_PRE_CONFIRMATION}
      record={record}
      paymentMode="VPA ID"
      onConfirm={confirm}
    />
  );
}

function recordOf(payment: NewPartyUpiPayment) {
  const { payeeId, propertyId, toAccIfsc, toAccNo, toAccType } = payment;
  const { whenToPay, userRole, landLordTenantId } = payment;
  return newPayment({
    payeeName: payment.payerName,
    payerName: ownName(),
    amount: payment.tranAmount,
    payeeId,
    paymentMode: 'UPI',
    propertyId,
    propertyName: payment.propertName,
    toAccIfsc,
    toAccNo,
    toAccType,
    whenToPay,
    userRole,
    landLordTenantId,
  });
}
