import { type JsonRecord, textsOf } from '../../common/reading';
import { readAccounts } from '../../shell/startRecord';
import type { BookingResponse } from '../core/records';
import { RailData } from '../core/session';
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
 * Takes what the link that started the program tells: perhaps fresh accounts, perhaps the result of a
 * booking, which is given back.
 */
export function processData(link: string): BookingResponse | undefined {
  const { screen, record } = readResultLink(link) ?? {};
  if (!record) return undefined;
  takeAccounts(record);
  return screen === 'success' ? bookingResponseOf(record) : undefined;
}

/** Only of the customer whom the host named, or of the first one that anybody names. */
function takeAccounts(record: JsonRecord) {
  const { userDtl } = RailData;
  const { userId, token, bayUserId } = textsOf(record, 'userId', 'token', 'bayUserId');
  const accounts = readAccounts(record.accounts);
  if (accounts.length === 0 || !record.accTypeLabels || !userId || !token) return;
  if (userDtl.userId && userDtl.userId !== userId) return;
  Object.assign(RailData, { accounts, accountsLoaded: true });
  Object.assign(userDtl, { userId, token, bayUserId: bayUserId || userId });
}
