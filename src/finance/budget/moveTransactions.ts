import type { TransactionKind, TransactionRecord } from '../core/stores/AllTransactionList';
import type { RootStore } from '../core/stores/RootStore';
import { type StoreOutcome, secureLoad } from '../core/stores/secureLoad';
import { secureLoads } from '../core/stores/secureLoads';

/** For an alert when transactions couldn't be moved and the bank doesn't say why. */
export const moveFailure =
  ' We are unable to process your request right now. Please try after sometime.';

export interface TransactionsMove {
  /** The account whose transactions show, if their screen was opened for one. */
  accountNumber?: string;
  txnType: TransactionKind;
  /** In the order of their list. */
  transactions: readonly Pick<TransactionRecord, 'txnId'>[];
  targetCatName?: string;
}

/**
 * Moves transactions to another category. Only "done" means that they are there. The analysis is then loaded
 * again; the list of transactions loads by itself what it shows.
 */
export async function moveTransactions(
  { AllTransactionList, AccountWiseSummary }: RootStore,
  { accountNumber, txnType, transactions, targetCatName }: TransactionsMove,
): Promise<StoreOutcome> {
  const txnIds = transactions.map(({ txnId }) => txnId);
  const outcome = await secureLoad(secureLoads.moveTransactions, {
    session: AllTransactionList.environment.session,
    fields: { accountNumber, txnType, txnIds, targetCatName },
  });
  if (outcome.ended === 'done') AccountWiseSummary.getAccountWiseSummary();
  return outcome;
}
