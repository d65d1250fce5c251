import { cast, type SnapshotIn, type SnapshotOut, types } from 'mobx-state-tree';
import { withEnvironment } from './environment';
import { fitting, listOf, number, text } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

export const GraphMonthModel = types.model('txnsSummary', {
  month: number,
  year: number,
  /** All transactions of this kind in the month. */
  totalMonthlyTxnAmount: number,
  /** The part of this category. */
  totalCatTxnAmount: number,
  numOfTxn: number,
});

export const GraphCategoryModel = types.model('GraphCategory', {
  categoryName: text,
  categoryIconUrl: text,
  categorySelectedIconUrl: text,
  graphCatTxnColor: text,
  graphTotalTxnColor: text,
  txnsSummary: listOf(GraphMonthModel),
});

export type GraphCategory = SnapshotOut<typeof GraphCategoryModel>;

export const CatagoryList = types.model('CatagoryList', {
  income: types.array(GraphCategoryModel),
  investment: types.array(GraphCategoryModel),
  expense: types.array(GraphCategoryModel),
  accountNumber: types.optional(types.string, ''),
});

const AccountGraphsModel = types.array(CatagoryList);

/** How much each category took, month by month, for every account. */
export const CategoryGraphStoreModel = types
  .model('CategoryGraphStore', {
    data: AccountGraphsModel,
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    getAllData(graphs: SnapshotIn<typeof AccountGraphsModel>) {
      self.data = cast(graphs);
    },
    saveCatGraphError(error: string) {
      self.error = error;
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.categoryGraph, {
      read: ({ catWiseGraphData = [] }) => fitting(AccountGraphsModel, catWiseGraphData),
      save: self.getAllData,
      saveError: self.saveCatGraphError,
    }),
  )
  .actions(self => ({
    getCategoryWiseGraphDataFromApi: () => self.bank.loadSlowly(),
    outdate: () => self.getAllData([]),
  }));
