import { types } from 'mobx-state-tree';
import { ButtonModel, flag, listOf, maybe, number, OfferModel, text } from './records';

export const SummaryButtonModel = ButtonModel;
export const CategoryOfferModel = OfferModel;
export const BudgetOfferModel = OfferModel.named('budgetoffer');
export const SummaryOfferModel = types.compose(
  'balanceOffers',
  types.model({ id: number }),
  OfferModel,
);

/** One category of a month. */
export const SummaryCategoryModel = types.model('categories', {
  id: number,
  catName: text,
  iconUrl: text,
  graphIconUrl: text,
  amount: number,
  amountText: text,
  /** A number followed by a percent sign. */
  percentage: text,
  numOfTxn: number,
  graphColor: text,
  offer: maybe(CategoryOfferModel),
});

export const MerchantSummaryModel = types.model('expenseMerchants', {
  id: number,
  merchantName: text,
  iconUrl: text,
  amount: number,
  amountText: text,
  numOfTxn: number,
  category: text,
});

export const BudgetCategorySummaryModel = types.model('budgetcategories', {
  id: number,
  catName: text,
  catColor: text,
  budgetColor: text,
  categoryIconUrl: text,
  budgetAmt: number,
  budgetAmtText: text,
  expensesAmt: number,
  expensesAmtText: text,
  /** Always positive: `overSpent` gives the direction. */
  budgetDeviationAmount: number,
  budgetDeviationAmountText: text,
  overSpent: flag,
});

const monthTotal = {
  id: number,
  month: number,
  year: number,
  feelFactor: text,
  feelFactorIconUrl: text,
  totalAmountText: text,
  totalAmountValue: text,
  totalAmount: number,
};

export const IncomeMonthModel = types.model('txnList', {
  ...monthTotal,
  avgMonthlyIncomeAmount: number,
  categories: listOf(SummaryCategoryModel),
});

export const InvestmentMonthModel = types.model('txnList', {
  ...monthTotal,
  categories: listOf(SummaryCategoryModel),
});

export const ExpenseMonthModel = types.model('txnList', {
  ...monthTotal,
  numOfUpcomingTxns: number,
  upcomingTxnsTotalAmount: number,
  createBudgetOption: flag,
  balanceAmount: number,
  balanceAmountText: text,
  recExpenseAmount: number,
  recExpensePrcntg: number,
  categories: listOf(SummaryCategoryModel),
  merchants: listOf(MerchantSummaryModel),
});

export const BalanceMonthModel = types.model('balanceTxnsSummary', {
  id: number,
  month: number,
  year: number,
  peopleLikeYouMessage: text,
  accountHolderBalanceText: text,
  accountHolderBalance: number,
  peopleLikeYouBalance: number,
  avgBalance: text,
});

export const BudgetMonthModel = types.model('txnSummary', {
  id: number,
  month: number,
  year: number,
  budgetDeviationAmountText: text,
  /** Negative when the budget was exceeded. */
  budgetDeviationAmount: number,
  budgetAmount: number,
  budgetAmountText: text,
  expenseAmount: number,
  expenseAmountText: text,
  incomeAmount: number,
  incomeAmountText: text,
  avgIncomeAmount: number,
  avgIncomeAmountText: text,
  avgSavingsAmount: number,
  avgSavingsAmountText: text,
  savingsAmount: number,
  savingsAmountText: text,
  categories: listOf(BudgetCategorySummaryModel),
});

export const IncomeModel = types.model('income', {
  id: number,
  txnSummary: listOf(IncomeMonthModel),
});

export const InvestmentModel = types.model('investment', {
  id: number,
  txnSummary: listOf(InvestmentMonthModel),
  offer: listOf(SummaryOfferModel),
});

export const ExpenseModel = types.model('expense', {
  id: number,
  txnSummary: listOf(ExpenseMonthModel),
});

export const BalanceModel = types.model('balance', {
  id: number,
  txnSummary: listOf(BalanceMonthModel),
  offers: listOf(SummaryOfferModel),
});

export const AccountBudgetModel = types.model('budget', {
  id: number,
  txnSummary: listOf(BudgetMonthModel),
  offer: listOf(BudgetOfferModel),
});

/** What came in, went out and was saved on one account, month by month, newest first. */
export const AccountSummaryStoreModel = types.model('AccountSummaryStore', {
  income: types.optional(IncomeModel, {}),
  investment: types.optional(InvestmentModel, {}),
  expense: types.optional(ExpenseModel, {}),
  balance: types.optional(BalanceModel, {}),
  budget: types.optional(AccountBudgetModel, {}),
  /** "allAccounts" for the record that covers all of them. */
  accountNumber: types.optional(types.string, ''),
});
