import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { DEFAULT_API_CONFIG } from '../gateway/endpoints';
import { clearLoad } from './clearLoad';
import { withEnvironment } from './environment';
import { fitting, flag, listOf, number, text } from './records';

const { API } = DEFAULT_API_CONFIG;

export const BudgetStep1Model = types.model('BudgetStep1', {
  recommendTitle: text,
  recommendDesc: text,
  monthlyIncome: number,
  monthlySelectedExpenses: number,
  suggestedBudgetAmt: number,
});

/** The texts of the budget wizard's first step. */
export const BudgetStep1StoreModel = types
  .model('BudgetStep1Store', { budgetStep1: types.optional(BudgetStep1Model, {}) })
  .extend(withEnvironment)
  .actions(self => ({
    saveBudgetStep1(step: SnapshotIn<typeof BudgetStep1Model>) {
      self.budgetStep1 = cast(step);
    },
  }))
  .actions(self => ({
    getBudgetStep1: () =>
      clearLoad(self.environment, API.budgetStep1, {
        read: data => fitting(BudgetStep1Model, data.expenseBudget),
        save: self.saveBudgetStep1,
      }),
  }));

/** The heading texts of a category picker; the misspelled name is the server's. */
export const pickerTexts = { type: text, title: text, intro: text, desciption: text };

export const BudgetStep2Model = types.model('BudgetStep2', {
  ...pickerTexts,
  categories: listOf(
    types.model('categories', { id: number, title: text, icon: text, selected: flag }),
  ),
});

/** A category picker of its own; the wizard's second step shows the one of the category list. */
export const BudgetStep2StoreModel = types
  .model('BudgetStep2Store', { budgetStep2: types.optional(BudgetStep2Model, {}) })
  .extend(withEnvironment)
  .actions(self => ({
    saveBudgetStep2(step: SnapshotIn<typeof BudgetStep2Model>) {
      self.budgetStep2 = cast(step);
    },
  }))
  .actions(self => ({
    getBudgetStep2: () =>
      clearLoad(self.environment, API.budgetStep2, {
        read: data => fitting(BudgetStep2Model, data.selectCatList),
        save: self.saveBudgetStep2,
      }),
  }));
