import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { AccountSummaryStoreModel } from './accountSummary';
import { withEnvironment, withRootStore } from './environment';
import { fitting } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

const SummariesModel = types.array(AccountSummaryStoreModel);

/** The monthly summaries of every account, led by the one of all accounts together. */
export const AccountWiseSummaryModel = types
  .model('AccountWiseSummary', {
    data: SummariesModel,
    /** The customer has changed something since: the figures don't show until they have come again. */
    isOld: types.optional(types.boolean, false),
    authToken: types.optional(types.string, ''),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views(self => ({
    get hasBudgetMonths(): boolean {
      return self.data.some(({ budget }) => Boolean(budget.txnSummary?.length));
    },
  }))
  .actions(self => ({
    saveAccountWiseSummaryData(summaries: SnapshotIn<typeof SummariesModel>) {
      self.data = cast(summaries);
      self.isOld = false;
      const { BudgetStore, spendingStore } = self.rootStore;
      if (!self.hasBudgetMonths || BudgetStore.hasBudget) return;
      BudgetStore.bugetCreated(true);
      // It is from before the budget.
      spendingStore.outdate();
      spendingStore.bank.changed();
    },
    saveError(error: string) {
      self.error = error;
    },
    saveAuthToken(token: string) {
      self.authToken = token;
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.accountWiseSummary, {
      read: ({ accountWiseSummary = [] }) => fitting(SummariesModel, accountWiseSummary),
      save: self.saveAccountWiseSummaryData,
      saveError: self.saveError,
    }),
  )
  .actions(self => ({
    getAccountWiseSummary: () => self.bank.loadSlowly(),
    outdate() {
      self.isOld = true;
    },
  }));
