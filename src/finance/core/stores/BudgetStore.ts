import { cast, types } from 'mobx-state-tree';
import type { DecryptedResponse } from '../gateway/secureRequest';
import { withEnvironment } from './environment';
import { fitting, flag, number, text } from './records';
import { secureLoad } from './secureLoad';
import { secureLoads } from './secureLoads';

const DistributionModel = types.array(
  types.model('categoryDistribution', {
    catName: text,
    budgetAmt: number,
    color: text,
    barColor: types.maybe(types.array(types.string)),
    iconUrl: text,
  }),
);

const SaveMessageModel = types.model('message', { shortMessage: text, desc: text, iconUrl: text });

export const BudgetModel = types.model('Budget', {
  categoryDistribution: types.maybe(DistributionModel),
  isBudgetCreated: flag,
  /** A budget was saved in this visit, and the screens celebrate it. */
  isBudgetCreatedNow: flag,
  message: types.optional(SaveMessageModel, {}),
});

interface ChosenCategory {
  catName?: string;
  budgetAmt?: number;
}

/** The customer's monthly budget: the split that the bank proposes, and whether one is set. */
export const BudgetStoreModel = types
  .model('BudgetStore', {
    budget: types.optional(BudgetModel, {}),
    error: types.optional(types.string, ''),
    totalBudgetAmt: number,
    createUpdateBudgetData: types.optional(BudgetModel, {}),
  })
  .extend(withEnvironment)
  .actions(self => ({
    saveBudget(distribution: unknown) {
      self.budget.categoryDistribution = cast(
        fitting(types.maybe(DistributionModel), distribution),
      );
    },
    /** The bank has the budget, whatever its message looks like. */
    createBudget(message: unknown) {
      self.budget.message = cast(SaveMessageModel.is(message) ? message : {});
      self.budget.isBudgetCreated = true;
      self.budget.isBudgetCreatedNow = true;
    },
    saveBudgetAmount(amount: unknown) {
      self.totalBudgetAmt = fitting(number, amount);
    },
    saveBudgetError(error = '') {
      self.error = error;
    },
    bugetCreated(isCreated: boolean) {
      self.budget.isBudgetCreated = isCreated;
    },
    budgetCreatedNow(isCreatedNow: boolean) {
      self.budget.isBudgetCreatedNow = isCreatedNow;
    },
  }))
  .actions(self => ({
    saveProposal({ categoryDistribution, totalBudgetAmt }: DecryptedResponse) {
      self.saveBudget(categoryDistribution);
      self.saveBudgetAmount(totalBudgetAmt);
      self.saveBudgetError();
    },
  }))
  .actions(self => ({
    /** Asks the bank how to split the total over the chosen categories. */
    getBudget: (totalBudgetAmt: number | string, categoryDistribution: ChosenCategory[]) =>
      secureLoad(secureLoads.budget, {
        session: self.environment.session,
        fields: { totalBudgetAmt, categoryDistribution },
        save: self.saveProposal,
        saveError: self.saveBudgetError,
      }),
    /** Saves the budget; only "done" means that the bank has it. */
    createUpdateBudget: (totalBudgetAmt: number, categoryDistribution: ChosenCategory[]) =>
      secureLoad(secureLoads.saveBudget, {
        session: self.environment.session,
        fields: { totalBudgetAmt, categoryDistribution },
        save: reply => self.createBudget(reply.message),
        saveError: self.saveBudgetError,
      }),
  }));
