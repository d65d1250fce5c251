import type { TransactionKind, TransactionRecord } from '../core/stores/AllTransactionList';
import type { RootStore } from '../core/stores/RootStore';
import { type StoreOutcome, secureLoad } from '../core/stores/secureLoad';
import { secureLoads } from '../core/stores/secureLoads';

/** For an alert when transactions couldn't be moved and the bank doesn't say why. */
export const moveFailure =
  ' We are unable to process your request right now. Please try after sometime.';

interface TransactionsMove {
  /** The account whose transactions show, if their screen was opened for one. */
  accountNumber?: string;
  txnType: TransactionKind;
  /** In the order of their list. */
  transactions: readonly Pick<TransactionRecord, 'txnId'>[];
  targetCatName?: string;
}

/**
 * Moves transactions to another category. Only "done" means that they are there; what counts by category
 * is then loaded again, but for the list of transactions, whose order its screen knows.
 */
export async function moveTransactions(
  { AllTransactionList, CategoryWiseGraphSummary, AccountWiseSummary }: RootStore,
  { accountNumber, txnType, transactions, targetCatName }: TransactionsMove,
): Promise<StoreOutcome> {
  const txnIds = transactions.map(({ txnId }) => txnId);
  const outcome = await secureLoad(secureLoads.moveTransactions, {
    session: AllTransactionList.environment.session,
    fields: { accountNumber, txnType, txnIds, targetCatName },
  });
  if (outcome.ended === 'done') {
    CategoryWiseGraphSummary.getCategoryWiseGraphDataFromApi();
    AccountWiseSummary.getAccountWiseSummary();
  }
  return outcome;
}
