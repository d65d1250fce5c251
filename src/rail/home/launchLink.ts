import { type JsonRecord, textsOf } from '../../common/reading';
import { readAccounts } from '../../shell/startRecord';
import type { RailRoutes } from '../core/routes';
import { RailData } from '../core/session';
import { closeDebit, debitOf, openDebits } from '../payment/debits';
import { bookingResponseOf, readResultLink } from '../payment/resultLink';

let lastLink: string | undefined;

/**
 * The phone names its link each time it is asked, also when the host starts the program again, perhaps
 * for another customer. A result is shown once, and accounts are taken once.
 */
export function isNewLink(link: string): boolean {
  const isNew = link !== lastLink;
  lastLink = link;
  return isNew;
}

/**
 * Takes what the link that started the program tells: perhaps accounts, perhaps how a booking has ended, which is given
 * back to be shown. Anybody can write such a link. It is heard only while a payment waits for its result, and its words
 * and its ticket count only for that payment.
 */
export function processData(link: string): RailRoutes['BookingSuccess'] | undefined {
  const { screen, record, withoutTicket } = readResultLink(link) ?? {};
  if (!record) return undefined;
  takeAccounts(record);
  if (screen !== 'success' || openDebits().length === 0) return undefined;
  const bookingResponse = bookingResponseOf(record);
  const debit = debitOf(bookingResponse.clientTransactionId);
  if (!debit) return { bookingResponse: withoutTicket ? bookingResponse : bookingResponseOf() };
  closeDebit(debit.transactionId);
  return { bookingResponse, booking: debit.booking };
}

/** Only where the host has sent none, and of the customer whom it named, or of the first one that anybody names. */
function takeAccounts(record: JsonRecord) {
  const { userDtl, accountsLoaded } = RailData;
  if (accountsLoaded) return;
  const { userId, token, bayUserId } = textsOf(record, 'userId', 'token', 'bayUserId');
  const accounts = readAccounts(record.accounts);
  if (accounts.length === 0 || !record.accTypeLabels || !userId || !token) return;
  if (userDtl.userId && userDtl.userId !== userId) return;
  Object.assign(RailData, { accounts, accountsLoaded: true });
  Object.assign(userDtl, { userId, token, bayUserId: bayUserId || userId });
}
