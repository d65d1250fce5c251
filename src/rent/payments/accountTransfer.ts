import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { RentApi } from '../core/api';
import { type AnyRequest, next } from '../core/chain';
import type { Doubt } from '../core/doubts';
import { type Ending, tell } from '../core/endings';
import { goHome } from '../core/navigation';
import { completion, type PaidEnds } from '../core/paid';
import { type LandlordTenant, namesOf } from '../core/party';
import type { HarlunePayee, KalvoPayee } from '../core/payee';
import type { MoneyAnswer } from '../core/reply';
import {
  businessKinds,
  type KalvoTransfer,
  kalvoTransfer,
  type RentTransfer,
  type RetailTransfer,
  retailTransfer,
  type TransferKind,
  transferKind,
} from '../core/transfers';
import type { Password } from '../kit/usePassword';

/** A payment that is recorded, to a landlord who was found among the payees of the host. */
export interface RecordedTransfer extends RentTransfer {
  landlord: LandlordTenant;
  paymentId: string;
  paymentMode: string;
  payee: HarlunePayee | KalvoPayee;
  totalNoOfPayments?: string;
  /** "YYYYMMDD", for screens that name the day also of a transfer that is made now. */
  scheduleDate?: string;
}

interface TransferRoad {
  /** With `passwordEvents`. Every transfer on the business host wants a password. */
  askPassword: Password['ask'];
  /** What the customer meets when the retail host refuses without a reason. */
  failure: () => Ending;
  /** The remarks as the record of the payment gets them, when not those of the transfer. */
  recordRemarks?: string;
  ends: PaidEnds;
}

/** What the host hears of a password for a transfer, or for the payee that it needs. */
export const passwordEvents = {
  asked: rentEventNames.PAYRENT_PAY_WITH_ACC_OTP_INITIATION,
  sent: rentEventNames.PAYRENT_PAY_WITH_ACC_OTP_GENERATION_SUCCESS,
  refused: rentEventNames.PAYRENT_PAY_WITH_ACC_OTP_GENERATION_FAILURE,
  entered: rentEventNames.PAYRENT_PAY_WITH_ACC_OTP_COMPLETED,
};

const retailOperations: {
  [Kind in TransferKind]: (
    transfer: RetailTransfer<Kind>,
  ) => Promise<MoneyAnswer<{ refrenceNo: string }>>;
} = {
  'within qorvi': RentApi.makeHarluneQorviTransfer,
  imps: RentApi.makeHarluneImpsTransfer,
  neft: RentApi.makeHarluneNeftTransfer,
  rtgs: RentApi.makeHarluneRtgsTransfer,
};

const eventKinds = { 'within qorvi': 'QORVI', imps: 'IMPS', neft: 'NEFT', rtgs: 'RTGS' } as const;

/** Pays a landlord from an account, in the way of the host whose payee he is, and completes the record. */
export function accountTransfer(payment: RecordedTransfer, road: TransferRoad): AnyRequest {
  const { payee, ...transfer } = payment;
  if (!('accNum' in payee)) return retailPayment({ ...transfer, payee }, road);
  const txnType = businessKinds[transferKind(transfer.landlord.account, transfer.paymentMode)];
  return businessTransfer(
    reachedBy(transfer),
    otp => kalvoTransfer(txnType, { ...transfer, payee }, otp),
    ({ refID = '' }) => recorded(transfer, refID, transfer.paymentMode, road),
    road.askPassword,
  );
}

/** The same for a payee of the retail host, which wants no password. */
export function retailPayment(
  payment: RecordedTransfer & { payee: HarlunePayee },
  road: Omit<TransferRoad, 'askPassword'>,
): AnyRequest {
  const { failure } = road;
  const kind = transferKind(payment.landlord.account, payment.paymentMode);
  const report = (end: '' | '_SUCCESS' | '_FAILURE') =>
    gaRentTrackEvent(rentEventNames[`PAYRENT_PAY_WITH_ACC_${eventKinds[kind]}_TRANSFER${end}`]);
  return next({
    send() {
      report('');
      return retailAnswer(kind, payment);
    },
    done({ refrenceNo = '' }) {
      report('_SUCCESS');
      return recorded(payment, refrenceNo, kind, road);
    },
    refused({ code, text, bodyText }) {
      report('_FAILURE');
      const reason = code === '157' ? text : bodyText;
      return reason ? tell('Failure', reason, goHome) : failure();
    },
    reaches: { deed: 'payment', ...reachedBy(payment) },
  });
}

function reachedBy({ landlord, amount, paymentId }: Omit<RecordedTransfer, 'payee'>) {
  return { party: namesOf(landlord), amount, paymentId };
}

/** Completes the record of a transfer that has been made. */
export function recorded(
  {
    paymentId,
    amount,
    remarks,
    fromAccount: fromAccNo,
  }: Pick<RecordedTransfer, 'paymentId' | 'amount' | 'remarks' | 'fromAccount'>,
  paymentRefNo: string,
  payMode: string,
  { recordRemarks: paymentRemarks = remarks, ends }: Pick<TransferRoad, 'recordRemarks' | 'ends'>,
): AnyRequest {
  return completion({ paymentId, paymentRefNo, paymentRemarks, payMode, amount, fromAccNo }, ends);
}

/** A transfer on the business host, which asks for a password first. */
export function businessTransfer(
  reached: Pick<Doubt, 'party' | 'amount' | 'paymentId'>,
  transferWith: (otp: string) => KalvoTransfer,
  done: (body: { refID?: string; txnAmount?: string }) => AnyRequest,
  askPassword: Password['ask'],
): AnyRequest {
  const report = () => gaRentTrackEvent(rentEventNames.PAYRENT_PAY_WITH_ACC_PAYMENT_FAILURE);
  return askPassword(otp =>
    next({
      send: () => RentApi.makeKalvoTransfer(transferWith(otp)),
      done,
      refused({ text }) {
        report();
        return tell('Failure', text);
      },
      reaches: { deed: 'payment', ...reached },
      unconfirmed: report,
    }),
  );
}

function retailAnswer<Kind extends TransferKind>(
  kind: Kind,
  payment: RentTransfer & { payee: HarlunePayee },
) {
  return retailOperations[kind](retailTransfer(kind, payment));
}
