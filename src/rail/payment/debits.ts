import { settings } from '../../shell/settings';
import type { AccountEntry } from '../../shell/startRecord';
import { RailApi } from '../core/api';
import { recordOf, textOf } from '../core/reading';
import { type RailEnvelope, type ReplyRules, readReply } from '../core/replies';
import { type DebitState, RailData } from '../core/session';

/** What is known of the money of the booking in progress; nothing before it was asked for. */
export function debitState(): DebitState | undefined {
  return RailData.debits[RailData.clientTransactionId ?? ''];
}

/** Money has left, or may have left, for a booking of which no result has come. */
export function hasOpenDebit(): boolean {
  return Object.values(RailData.debits).some(state => state !== 'settled');
}

/** The booking in progress has a result, good or bad. */
export function settleDebit() {
  const id = RailData.clientTransactionId ?? '';
  if (RailData.debits[id]) RailData.debits[id] = 'settled';
}

interface DebitAnswer {
  paid: boolean;
  /** Why the bank refused. */
  message: string;
}

export const debitRules: ReplyRules<DebitAnswer> = {
  texts: { '204': 'Something went wrong while proceessing payment, please try again' },
  read(data) {
    const answer = recordOf(data);
    const paid = Boolean(answer?.status) && answer?.statusCode === '000';
    return answer && { paid, message: textOf(answer.message) };
  },
};

/**
 * Takes the booking's total from an account. Until the bank has clearly answered, the money counts as
 * possibly gone, also when the customer has left the screen.
 */
export async function makePayment(account: AccountEntry): Promise<RailEnvelope> {
  const { userDtl, avlFeeDayList, clientTransactionId = '', debits } = RailData;
  debits[clientTransactionId] = 'unknown';
  const reply = await RailApi.makePayment({
    accountNumber: account.accNo,
    amountToBeDebited: avlFeeDayList?.totalAmount,
    totalNoOfPayments: '01',
    paymentRemarks: 'Rail Ticketing',
    orderId: clientTransactionId,
    userId: userDtl.userId,
    bayUserId: userDtl.bayUserId,
    token: userDtl.token,
    type: account.accType === 'FL' ? 'CCA' : account.accType,
    otp: settings.railPaymentCode,
  });
  const answer = readReply(reply, debitRules);
  if (answer.ok && answer.data.paid) debits[clientTransactionId] = 'paid';
  if (answer.ok && !answer.data.paid) delete debits[clientTransactionId];
  return reply;
}
