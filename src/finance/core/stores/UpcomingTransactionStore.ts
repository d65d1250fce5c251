import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { withEnvironment } from './environment';
import { ButtonModel, fitting, maybe, number, text } from './records';
import { withBank } from './secureLoad';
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
  button: maybe(ButtonModel),
});

const SummariesModel = types.array(AccountSummaryModel);
const PaymentsModel = types.array(TransactionModel);
const ReplyModel = types.model('upcoming', { summary: SummariesModel, txnList: PaymentsModel });

/** The payments that the customer will probably make soon. */
export const UpcomingTransactionModel = types
  .model('UpcomingTransaction', {
    accountySummary: SummariesModel,
    upcomingTransactions: PaymentsModel,
    error: types.optional(types.string, ''),
  })
  /** How many the bank counted before. */
  .volatile(() => ({ counted: 0 }))
  .extend(withEnvironment)
  .actions(self => ({
    GetAcccSummary(summary: SnapshotIn<typeof SummariesModel>) {
      self.accountySummary = cast(summary);
    },
    GetUpcomingTransactionList(payments: SnapshotIn<typeof PaymentsModel>) {
      self.upcomingTransactions = cast(payments);
    },
    saveTransactionError(error: string) {
      self.error = error;
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.upcomingTransactions, {
      read({ summary, txnList }) {
        const upcoming = fitting(ReplyModel, { summary: summary ?? [], txnList: txnList ?? [] });
        // It has counted anew, unless it leaves that out as well.
        const counted = upcoming.summary?.[0]?.numOfUpcomingTxn ?? self.counted;
        // A bank may leave out a list in which there is nothing.
        if (!txnList && counted > 0) throw new TypeError('The reply lacks its list of payments');
        return upcoming;
      },
      save({ summary, txnList }) {
        self.GetAcccSummary(summary);
        self.GetUpcomingTransactionList(txnList);
      },
      saveError: self.saveTransactionError,
    }),
  )
  .actions(self => ({
    getUpcomingTransactionList(counted = 0) {
      self.counted = counted;
      return self.bank.load();
    },
  }));
