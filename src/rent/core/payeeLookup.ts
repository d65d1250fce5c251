import { RentApi } from './api';
import { type AnyRequest, type Next, next } from './chain';
import type { Ending } from './endings';
import { isHarlune } from './hostApp';
import type { BankAccount } from './party';
import { type HarlunePayee, type KalvoPayee, payeeListRequest } from './payee';

interface PayeeOutcomes {
  /** The host's entries with the landlord's account number, in its order. */
  found(payees: HarlunePayee[] | KalvoPayee[]): Next;
  /** The host has payees, but not this one. */
  missing(): Next;
  /** It has none at all; the retail host also says so by refusing. */
  none(): Next;
  refused(): Next;
  unanswered(): Ending;
}

/** Looks a landlord's account up among those that the customer's host bank may pay. */
export function payeeLookup(account: BankAccount, outcomes: PayeeOutcomes): AnyRequest {
  const { found, missing, none, refused, unanswered } = outcomes;

  function among<Payee extends HarlunePayee | KalvoPayee>(
    payees: Payee[] = [],
    accountNoOf: (payee: Payee) => string,
  ): Next {
    if (payees.length === 0) return none();
    const own = payees.filter(payee => accountNoOf(payee) === account.accNo);
    return own.length > 0 ? found(own as HarlunePayee[] | KalvoPayee[]) : missing();
  }

  if (isHarlune()) {
    return next({
      send: RentApi.getHarlunePayeeList,
      done: ({ payeeList }) => among(payeeList, payee => payee.accountNo),
      refused: none,
      unanswered,
    });
  }
  return next({
    send: () => RentApi.getPayeeList(payeeListRequest(account)),
    done: ({ payeeDetails }) => among(payeeDetails, payee => payee.accNum),
    codes: { 146: none },
    refused,
    unanswered,
  });
}
