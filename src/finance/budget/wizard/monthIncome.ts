import type { SnapshotOut } from 'mobx-state-tree';
import type { SpendingModel } from '../../core/stores/SpendingStore';

interface MonthIncome {
  /** Of this month. */
  income?: number;
  /** Of a usual month. */
  average?: number;
}

/** What a budget is measured against. With a budget analysis the bank counts it there. */
export function monthIncome({ budget, spending }: SnapshotOut<typeof SpendingModel>): MonthIncome {
  if (budget) {
    return { income: budget.income?.incomeAmount, average: budget.income?.avgIncomeAmount };
  }
  return { income: spending?.incomeAmount, average: spending?.avgMonthlyIncomeAmount };
}
