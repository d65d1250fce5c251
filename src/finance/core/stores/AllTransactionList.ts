import { cast, type SnapshotOut, types } from 'mobx-state-tree';
import { DEFAULT_API_CONFIG } from '../gateway/endpoints';
import { clearLoad } from './clearLoad';
import { withEnvironment } from './environment';
import { fitting, flag, number, OfferModel, text } from './records';
import { secureLoad } from './secureLoad';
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
  offer: types.maybe(OfferModel),
});

export type TransactionRecord = SnapshotOut<typeof TransactionRecordModel>;

/** One month of one kind of money movement. */
export const TransactionListModel = types.model('TransactionList', {
  month: number,
  year: number,
  txns: types.maybe(types.array(TransactionRecordModel)),
});

const MonthListsModel = types.array(TransactionListModel);

interface MonthLists {
  income?: unknown;
  expense?: unknown;
  investment?: unknown;
}

/** The customer's transactions by kind and month. */
export const TransactionCategoryListModel = types
  .model('TransactionList', {
    income: MonthListsModel,
    expense: MonthListsModel,
    investment: MonthListsModel,
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .volatile(() => ({ lastLoad: 0 }))
  .actions(self => ({
    GetIncomeList(months: unknown = []) {
      self.income = cast(fitting(MonthListsModel, months));
    },
    GetExpenseList(months: unknown = []) {
      self.expense = cast(fitting(MonthListsModel, months));
    },
    GetInvestmentList(months: unknown = []) {
      self.investment = cast(fitting(MonthListsModel, months));
    },
    saveTransactionListError(error: string) {
      self.error = error;
    },
    countLoad() {
      self.lastLoad += 1;
      return self.lastLoad;
    },
  }))
  .actions(self => ({
    saveLists({ income, expense, investment }: MonthLists) {
      self.GetIncomeList(income);
      self.GetExpenseList(expense);
      self.GetInvestmentList(investment);
    },
  }))
  .actions(self => ({
    /** Here a record that is keyed by month serves as well as a list. */
    saveClearLists({ txnsList = {} }: { txnsList?: MonthLists }) {
      self.saveLists({
        income: txnsList.income,
        expense: Object.values(txnsList.expense ?? {}),
        investment: Object.values(txnsList.investment ?? {}),
      });
    },
  }))
  .actions(self => ({
    getAllTransactionList(sortBy: 'date' | 'merchant', order: 'asc' | 'desc') {
      const thisLoad = self.countLoad();
      return secureLoad(secureLoads.allTransactions, {
        session: self.environment.session,
        fields: { sortBy, order },
        save: ({ txnsList }) => self.saveLists(txnsList ?? {}),
        saveError: self.saveTransactionListError,
        isWanted: () => thisLoad === self.lastLoad,
      });
    },
    getAllTransactionList_Merchant_atoz: () =>
      clearLoad(self.environment, API.allTransaction_Merchant_atoz, self.saveClearLists),
    getAllTransactionList_Merchant_ztoa: () =>
      clearLoad(self.environment, API.allTransaction_Merchant_ztoa, self.saveClearLists),
  }));
