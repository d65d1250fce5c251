import { cast, types } from 'mobx-state-tree';
import { withEnvironment } from './environment';
import { ButtonModel, fitting, number, text } from './records';
import { secureLoad } from './secureLoad';
import { secureLoads } from './secureLoads';

export const AccountSummaryModel = types.model('summary', {
  accountNumber: text,
  numOfUpcomingTxn: number,
  totalAmount: number,
});

export const TransactionModel = types.model('transaction', {
  accountNumber: text,
  billName: text,
  merchantName: text,
  iconUrl: text,
  dueDate: text,
  aproxAmount: text,
  button: types.maybe(ButtonModel),
});

/** The payments that the customer will probably make soon. */
export const UpcomingTransactionModel = types
  .model('UpcomingTransaction', {
    accountySummary: types.array(AccountSummaryModel),
    upcomingTransactions: types.array(TransactionModel),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    GetAcccSummary(summary: unknown = []) {
      self.accountySummary = cast(fitting(types.array(AccountSummaryModel), summary));
    },
    GetUpcomingTransactionList(transactions: unknown = []) {
      self.upcomingTransactions = cast(fitting(types.array(TransactionModel), transactions));
    },
    saveTransactionError(error: string) {
      self.error = error;
    },
  }))
  .actions(self => ({
    getUpcomingTransactionList: () =>
      secureLoad(secureLoads.upcomingTransactions, {
        session: self.environment.session,
        saveError: self.saveTransactionError,
        save({ summary, txnList }) {
          self.GetAcccSummary(summary);
          self.GetUpcomingTransactionList(txnList);
        },
      }),
  }));
