import { cast, type SnapshotIn, type SnapshotOut, types } from 'mobx-state-tree';
import { type JsonRecord, recordOf } from '../../../common/reading';
import { DEFAULT_API_CONFIG } from '../gateway/endpoints';
import { clearLoad } from './clearLoad';
import { withEnvironment } from './environment';
import { fitting, flag, listOf, maybe, number, OfferModel, text } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

const { API } = DEFAULT_API_CONFIG;

const TransactionRecordModel = types.model('items', {
  accountNumber: text,
  txnId: text,
  merchantName: text,
  merchantAgrAmount: number,
  merchantAgrAmountText: text,
  merchantIconUrl: text,
  timestamp: text,
  date: text,
  day: text,
  time: text,
  amount: number,
  amountText: text,
  categoryName: text,
  /** The customer's mark while moving transactions to another category. */
  categorySelect: flag,
  offer: maybe(OfferModel),
});

export type TransactionRecord = SnapshotOut<typeof TransactionRecordModel>;

/** One month of one kind of money movement. */
export const TransactionListModel = types.model('TransactionList', {
  month: number,
  year: number,
  txns: listOf(TransactionRecordModel),
});

export type TransactionMonth = SnapshotOut<typeof TransactionListModel>;

const MonthListsModel = types.array(TransactionListModel);

const kinds = { income: MonthListsModel, expense: MonthListsModel, investment: MonthListsModel };

export type TransactionKind = keyof typeof kinds;

const ReplyModel = types.model('txnsList', kinds);

type Months = SnapshotIn<typeof MonthListsModel>;

/** In the clear a record that is keyed by month serves as well as a list. */
function readClearLists(data: JsonRecord) {
  const { income, expense, investment } = recordOf(data.txnsList) ?? {};
  return fitting(ReplyModel, {
    income,
    expense: Object.values(expense ?? {}),
    investment: Object.values(investment ?? {}),
  });
}

/** The customer's transactions by kind and month. */
export const TransactionCategoryListModel = types
  .model('TransactionList', {
    ...kinds,
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    GetIncomeList(months: Months) {
      self.income = cast(months);
    },
    GetExpenseList(months: Months) {
      self.expense = cast(months);
    },
    GetInvestmentList(months: Months) {
      self.investment = cast(months);
    },
    saveTransactionListError(error: string) {
      self.error = error;
    },
  }))
  .actions(self => ({
    saveLists({ income, expense, investment }: SnapshotIn<typeof ReplyModel>) {
      self.GetIncomeList(income);
      self.GetExpenseList(expense);
      self.GetInvestmentList(investment);
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.allTransactions, {
      read: ({ txnsList = {} }) => fitting(ReplyModel, txnsList),
      save: self.saveLists,
      saveError: self.saveTransactionListError,
    }),
  )
  .actions(self => ({
    getAllTransactionList: (sortBy: 'date' | 'merchant', order: 'asc' | 'desc') =>
      self.bank.loadSlowly({ sortBy, order }),
    outdate: () => self.saveLists({ income: [], expense: [], investment: [] }),
    getAllTransactionList_Merchant_atoz: () =>
      clearLoad(self.environment, API.allTransaction_Merchant_atoz, {
        read: readClearLists,
        save: self.saveLists,
      }),
    getAllTransactionList_Merchant_ztoa: () =>
      clearLoad(self.environment, API.allTransaction_Merchant_ztoa, {
        read: readClearLists,
        save: self.saveLists,
      }),
  }));
