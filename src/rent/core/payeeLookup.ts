import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from './analytics';
import { RentApi } from './api';
import { type AnyRequest, type Next, next } from './chain';
import type { Ending } from './endings';
import { isHarlune } from './hostApp';
import type { BankAccount } from './party';
import type { HarlunePayee, KalvoPayee } from './payee';
import type { Refusal } from './reply';

interface PayeeOutcomes {
  /** The host's entries with the landlord's account number, in its order. */
  found(payees: HarlunePayee[] | KalvoPayee[]): Next;
  /** The host has payees, but not this one. */
  missing(): Next;
  /** It has none at all, or says so by refusing. The retail host refuses for any reason. */
  none(refusal?: Refusal): Next;
  refused(): Next;
  unanswered(): Ending;
}

/** Looks a landlord's account up among those that the customer's host bank may pay. */
export function payeeLookup(account: BankAccount, outcomes: PayeeOutcomes): AnyRequest {
  if (isHarlune()) return retailPayeeLookup(account, outcomes);
  const { none, refused, unanswered } = outcomes;
  return next({
    send: () => RentApi.getPayeeList(account),
    done: ({ payeeDetails }) => among(payeeDetails, payee => payee.accNum, account, outcomes),
    codes: { 146: none },
    refused,
    unanswered,
  });
}

/** The same among the payees of the retail host, whichever host the customer has come from. */
export function retailPayeeLookup(
  account: BankAccount,
  outcomes: Omit<PayeeOutcomes, 'found' | 'refused'> & { found(payees: HarlunePayee[]): Next },
): AnyRequest {
  const { none, unanswered } = outcomes;
  return next({
    send: RentApi.getHarlunePayeeList,
    done: ({ payeeList }) => among(payeeList, payee => payee.accountNo, account, outcomes),
    refused: none,
    unanswered,
  });
}

/** Tells the host whether a landlord is among its payees. */
export function reportPayee(isListed: boolean): void {
  const host = isHarlune() ? 'HLN' : 'KALVO';
  gaRentTrackEvent(
    rentEventNames[`PAYRENT_${host}_PAYEE_LIST_${isListed ? 'SUCCESS' : 'FAILURE'}`],
  );
}

function among<Payee>(
  payees: Payee[] = [],
  accountNoOf: (payee: Payee) => string,
  { accNo }: BankAccount,
  outcomes: Pick<PayeeOutcomes, 'missing' | 'none'> & { found(payees: Payee[]): Next },
): Next {
  if (payees.length === 0) return outcomes.none();
  const own = payees.filter(payee => accountNoOf(payee) === accNo);
  return own.length > 0 ? outcomes.found(own) : outcomes.missing();
}
