import { cast, type SnapshotIn, types } from 'mobx-state-tree';
import { recordOf } from '../../../common/reading';
import type { DecryptedResponse } from '../gateway/secureRequest';
import { withEnvironment, withRootStore } from './environment';
import { fitting, maybe, number, OfferModel, text } from './records';
import { withBank } from './secureLoad';
import { secureLoads } from './secureLoads';

const SpendingAnalysisModel = types.model('spendingAnalysis', {
  incomeAmount: number,
  incomeAmountText: text,
  expenseAmount: number,
  expenseAmountText: text,
  peopleLikeYouAvgExpense: text,
  balanceTypeText: text,
  balanceTypeIconUrl: text,
  balanceAmount: text,
  bckgColorCenter: text,
  expenseIncomeRatio: number,
  avgMonthlyIncomeAmount: number,
  recExpenseAmount: number,
  recExpensePrcntg: number,
  investmentAmount: number,
  investmentAmountText: text,
  investmentIncomeRatio: number,
});

const BudgetAnalysisModel = types.model('budgetAnalysis', {
  income: maybe(
    types.model('incomeAnalysis', {
      avgIncomeAmount: number,
      avgIncomeAmountText: text,
      incomeAmount: number,
      incomeAmountText: text,
    }),
  ),
  expenses: maybe(
    types.model('expenseAnalysis', {
      budgetAmount: number,
      budgetAmountText: text,
      expenseAmount: number,
      expenseAmountText: text,
      budgetDeviationAmount: number,
    }),
  ),
  savings: maybe(
    types.model('savingsAnalysis', {
      avgSavingsAmount: number,
      avgSavingsAmountText: text,
      savingsAmount: number,
      savingsAmountText: text,
      extraSavingsAmount: number,
      extraSavingsAmountText: text,
      offer: maybe(OfferModel),
    }),
  ),
});

export const SpendingModel = types.model('Spending', {
  /** "budget" once the customer has set a monthly budget. */
  type: text,
  spending: maybe(SpendingAnalysisModel),
  budget: maybe(BudgetAnalysisModel),
});

const noOffer = { title: '', desc: '', button: { text: '', url: '' }, backgroundImageUrl: '' };

/** The server sends a text where it has no offer. */
function withOfferRecord(reply: DecryptedResponse): DecryptedResponse {
  const budget = recordOf(reply.budget);
  const savings = recordOf(budget?.savings);
  if (typeof savings?.offer !== 'string') return reply;
  return { ...reply, budget: { ...budget, savings: { ...savings, offer: noOffer } } };
}

/** Income, spending and savings at a glance. */
export const SpendingStoreModel = types
  .model('SpendingStore', {
    spending: types.optional(SpendingModel, {}),
    error: types.optional(types.string, ''),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views(self => ({
    /** Whether it counts the month against a budget. An answer from before the budget doesn't yet. */
    get isOfBudget(): boolean {
      const { type } = self.spending;
      return type ? type === 'budget' : self.rootStore.BudgetStore.hasBudget;
    },
  }))
  .actions(self => ({
    saveSpending(spending: SnapshotIn<typeof SpendingModel>) {
      self.spending = cast(spending);
      if (!spending.type) return;
      const { BudgetStore, AccountWiseSummary } = self.rootStore;
      const summary = AccountWiseSummary.bank.now();
      // It may be from a moment before a budget that the summary has already. A summary that an earlier start has kept
      // proves nothing.
      const isInSummary = summary.is === 'here' && summary.value.hasBudgetMonths;
      BudgetStore.bugetCreated(spending.type === 'budget' || isInSummary);
    },
    saveSpendingError(error: string) {
      self.error = error;
    },
  }))
  .extend(self =>
    withBank(self, secureLoads.spending, {
      read: reply => fitting(SpendingModel, withOfferRecord(reply)),
      save: self.saveSpending,
      saveError: self.saveSpendingError,
    }),
  )
  .actions(self => ({
    getSpending: () => self.bank.load(),
    /** A record without its type isn't loaded. The incomes in it still hold, for a budget that is open. */
    outdate() {
      self.spending.type = undefined;
    },
  }));
