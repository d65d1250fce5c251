import type { SnapshotOut } from 'mobx-state-tree';
import { writeRupees } from '../../core/amounts';
import { type Month, placeOfMonth } from '../../core/months';
import type { TransactionKind } from '../../core/stores/AllTransactionList';
import type { AccountSummaryStoreModel } from '../../core/stores/accountSummary';

export type AccountSummary = SnapshotOut<typeof AccountSummaryStoreModel>;

/** The number under which the bank sums up all accounts. */
export const allAccounts = 'allAccounts';

/** The number of a single account; nothing where all of them are meant. */
export function singleAccount(accountNumber = ''): string | undefined {
  return accountNumber === allAccounts ? undefined : accountNumber || undefined;
}

export type TabKey = TransactionKind | 'balance';

export interface AnalysisTab {
  key: TabKey;
  title: string;
  /** The month's amount, as the tab shows it. */
  rs: string;
}

/** What the bank has of an account in a month; each part may be missing. */
export function recordsOfMonth(
  summary: AccountSummary | undefined,
  { month, hasBudget }: { month?: Month; hasBudget: boolean },
) {
  return {
    income: recordOf(summary?.income.txnSummary, month),
    expense: recordOf(summary?.expense.txnSummary, month),
    investment: recordOf(summary?.investment.txnSummary, month),
    balance: recordOf(summary?.balance.txnSummary, month),
    budget: hasBudget ? recordOf(summary?.budget.txnSummary, month) : undefined,
  };
}

export type MonthRecords = ReturnType<typeof recordsOfMonth>;

export function analysisTabs(
  { income, expense, investment, balance, budget }: MonthRecords,
  hasCashFlow: boolean,
): AnalysisTab[] {
  const third = budget
    ? { title: 'Budget', rs: budget.budgetDeviationAmount }
    : { title: 'Cash Flow', rs: balance?.accountHolderBalance };
  const tabs = [
    { key: 'income', title: 'Inflows', rs: income?.totalAmount },
    { key: 'expense', title: 'Outflows', rs: expense?.totalAmount },
    { key: 'balance', ...third },
    { key: 'investment', title: 'Investments', rs: investment?.totalAmount },
  ] as const;
  return tabs
    .filter(({ key }) => hasCashFlow || key !== 'balance')
    .map(tab => ({ ...tab, rs: writeRupees('tab', tab.rs) }));
}

/** An account of which the bank has no cash flow for the month of the rings has no tab for it. */
export function hasCashFlowTab(summary?: AccountSummary, ringMonth?: Month): boolean {
  if (!ringMonth || summary?.accountNumber === allAccounts) return true;
  return recordOf(summary?.balance.txnSummary, ringMonth) !== undefined;
}

function recordOf<Entry extends Partial<Month>>(
  series: readonly Entry[] | undefined,
  month: Month | undefined,
): Entry | undefined {
  return month && series?.[placeOfMonth(series, month)];
}
