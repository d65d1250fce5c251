import { cast, types } from 'mobx-state-tree';
import type { DecryptedResponse } from '../gateway/secureRequest';
import { withEnvironment } from './environment';
import { fitting, number, text } from './records';
import { secureLoad } from './secureLoad';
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
  txnsSummary: types.maybe(types.array(GraphMonthModel)),
});

export const CatagoryList = types.model('CatagoryList', {
  income: types.array(GraphCategoryModel),
  investment: types.array(GraphCategoryModel),
  expense: types.array(GraphCategoryModel),
  accountNumber: types.optional(types.string, ''),
});

/** How much each category took, month by month, for every account. */
export const CategoryGraphStoreModel = types
  .model('CategoryGraphStore', {
    data: types.array(CatagoryList),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .actions(self => ({
    getAllData({ catWiseGraphData = [] }: DecryptedResponse) {
      self.data = cast(fitting(types.array(CatagoryList), catWiseGraphData));
    },
    saveCatGraphError(error: string) {
      self.error = error;
    },
  }))
  .actions(self => ({
    getCategoryWiseGraphDataFromApi: () =>
      secureLoad(secureLoads.categoryGraph, {
        session: self.environment.session,
        save: self.getAllData,
        saveError: self.saveCatGraphError,
      }),
  }));
