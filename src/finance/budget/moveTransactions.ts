import type { TransactionKind, TransactionRecord } from '../core/stores/AllTransactionList';
import type { RootStore } from '../core/stores/RootStore';
import { type StoreOutcome, secureSave } from '../core/stores/secureLoad';
import { secureLoads } from '../core/stores/secureLoads';

/** For an alert when transactions couldn't be moved and the bank doesn't say why. */
export const moveFailure =
  ' We are unable to process your request right now. Please try after sometime.';

/** For one after which nobody knows whether they were moved. */
export const moveUnknown =
  'We got no answer: your transactions may have been moved. The list loads again and shows where they are.';

export interface TransactionsMove {
  /** The account whose transactions show, if their screen was opened for one. */
  accountNumber?: string;
  txnType: TransactionKind;
  /** In the order of their list. */
  transactions: readonly Pick<TransactionRecord, 'txnId'>[];
  targetCatName?: string;
}

/** Moves transactions to another category. Only "done" means that they are there. */
export function moveTransactions(
  stores: RootStore,
  { accountNumber, txnType, transactions, targetCatName }: TransactionsMove,
): Promise<StoreOutcome> {
  const txnIds = transactions.map(({ txnId }) => txnId);
  return secureSave(stores, secureLoads.moveTransactions, {
    fields: { accountNumber, txnType, txnIds, targetCatName },
  });
}
