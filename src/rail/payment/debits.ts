import { phoneAlert, whenInFront } from '../../common/phoneAlert';
import { recordOf, recordsOf, textOf, textsOf } from '../../common/reading';
import { hasBroken } from '../../common/request';
import { settings } from '../../shell/settings';
import type { AccountEntry } from '../../shell/startRecord';
import { RailApi } from '../core/api';
import { type PastBooking, readPastBooking } from '../core/records';
import { type RailEnvelope, type ReplyRules, readReply } from '../core/replies';
import { type Debit, RailData } from '../core/session';

/** What is known of the money of the booking in progress; nothing before it was asked for. */
export function debitState(): 'unknown' | 'paid' | undefined {
  const { clientTransactionId, paidTransactionId } = RailData;
  if (!debitOf(clientTransactionId)) return undefined;
  return clientTransactionId === paidTransactionId ? 'paid' : 'unknown';
}

export function debitOf(transactionId?: string): Debit | undefined {
  return openDebits().find(debit => debit.transactionId === transactionId);
}

/** The payments for which money has left, or may have left, and of which no result has come; the last one first. */
export function openDebits(): Debit[] {
  const isOpen = ({ transactionId }: Debit) => !RailData.endedTransactions.includes(transactionId);
  return RailData.debits.all().filter(isOpen).reverse();
}

/**
 * Closes the debits that have become tickets. What has been paid is listed also before it is one. Who doesn't see the list
 * is told, or he would pay once more.
 */
export function closeBooked(bookings: PastBooking[], isListSeen = false) {
  const booked = openDebits().filter(({ transactionId }) =>
    bookings.some(({ clientTxnId, pnrNo }) => pnrNo && clientTxnId === transactionId),
  );
  if (booked.length === 0) return;
  const transactions = booked.map(({ transactionId }) => transactionId);
  const onPress = () => transactions.forEach(closeDebit);
  if (isListSeen) return onPress();
  RailData.endedTransactions.push(...transactions);
  // Two tickets may be alike, and a phone may show one alert only.
  const journeys = booked.map(journeyOf).join('\n');
  const advice = 'Please look at "My Bookings" before you book again.';
  phoneAlert(`Tickets booked: ${booked.length}`, `${journeys}\n\n${advice}`, [
    { text: 'OK', onPress },
  ]);
}

/** The same with what the bank answers when it is asked for them. */
export function closeListed(reply: RailEnvelope) {
  const listed = readReply(reply, { read: data => recordsOf(data, readPastBooking) });
  if (listed.ok) closeBooked(listed.data);
}

/** "PASCHIM EXPRESS, 03-07-2024" */
export function journeyOf({ booking }: Debit): string {
  const names = [booking.selectedTrain?.trainName, booking.searchForm.selectedDate];
  return names.filter(Boolean).join(', ') || 'Your last booking';
}

/** The customer is shown how the booking has ended. Until he sees it, the phone keeps the debit: the next start tells anew. */
export function closeDebit(transactionId: string) {
  RailData.endedTransactions.push(transactionId);
  whenInFront(() => RailData.debits.strikeOut(debit => debit.transactionId === transactionId));
}

/** What the customer reads while nobody knows whether he has paid. */
export const mayHavePaid =
  'We do not know whether your account was debited for this booking. Please check your account. If it was, sign in to IRCTC and get your ticket without paying again.';

/** For a customer whose session ends while he pays, or at the operator: before he has his ticket. */
export function lastWord(): string {
  const { clientTransactionId, transactionToSignIn } = RailData;
  if (!debitOf(clientTransactionId) && !debitOf(transactionToSignIn)) return '';
  return 'Your ticket may not be booked yet. To get it without paying again, open "My Bookings" and sign in to IRCTC.';
}

interface DebitAnswer {
  /** If not, the bank names a fault: the money has stayed. */
  paid: boolean;
  message: string;
}

/** No flag like others: "0" may stand for no fault. */
const saysDone = (status: unknown) => Boolean(status) && !/^false$/i.test(String(status));

/** Whatever isn't the bank's clear word about the money leaves it open. */
export const debitRules: ReplyRules<DebitAnswer> = {
  read(data) {
    const answer = recordOf(data);
    const { statusCode, message } = textsOf(answer, 'statusCode', 'message');
    if (hasBroken(statusCode)) return undefined;
    const isDone = saysDone(answer?.status);
    // A refusal needn't have a code of its own: its `status` is no true value, and the message says why.
    const isRefused = message && answer?.status != null && !isDone;
    if (isRefused || (statusCode && statusCode !== '000')) return { paid: false, message };
    return statusCode && isDone ? { paid: true, message } : undefined;
  },
  failed: mayHavePaid,
};

/**
 * Takes the booking's total from an account. Until the bank has clearly answered, the money counts as
 * possibly gone, also when the customer has left the screen.
 */
export async function makePayment(account: AccountEntry): Promise<RailEnvelope> {
  const { userDtl, searchForm, selectedTrain, avlFeeDayList } = RailData;
  const { clientTransactionId: transactionId = '', debits } = RailData;
  const booking = { searchForm, selectedTrain, avlFeeDayList };
  // A refusal says nothing about an earlier request whose answer was lost.
  const strikeOut = debitOf(transactionId) ? undefined : debits.note({ transactionId, booking });
  const reply = await RailApi.makePayment({
    accountNumber: account.accNo,
    amountToBeDebited: avlFeeDayList?.totalAmount,
    totalNoOfPayments: '01',
    paymentRemarks: 'Rail Ticketing',
    orderId: transactionId,
    userId: userDtl.userId,
    bayUserId: userDtl.bayUserId,
    token: userDtl.token,
    type: account.accType === 'FL' ? 'CCA' : account.accType,
    otp: settings.railPaymentCode,
  });
  const answer = readReply(reply, debitRules);
  const { status, statusCode } = recordOf(reply.data) ?? {};
  // A refusal that also says "paid", or comes from a server that broke, isn't clear.
  const isUnclear = saysDone(status) || hasBroken(textOf(statusCode));
  if (answer.ok && answer.data.paid) RailData.paidTransactionId = transactionId;
  else if (answer.ok || (answer.isRefusal && !isUnclear)) strikeOut?.();
  return reply;
}
