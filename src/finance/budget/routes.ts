import type { MonthOption } from '../core/months';
import type { TransactionKind, TransactionRecord } from '../core/stores/AllTransactionList';
import type { Category } from '../core/stores/CategoryList';
import type { TransactionSort } from '../transactions/routes';

/** Where the budget wizard was opened from, and where its first step leads back to. */
type WizardOrigin = 'plentora' | 'budgetScreen';

/** What the wizard's screens hand on when they serve to move transactions to another category. */
interface TransactionMove {
  txnType: TransactionKind;
  selectedTransaction: TransactionRecord[];
  month: number;
  year: number;
  monthData: readonly MonthOption[];
  sortBy?: TransactionSort;
}

/** Opens the second step as the picker of a category that the budget doesn't cover yet. */
export interface MoveTargetParams extends TransactionMove {
  screen: 'allTransaction';
  accountNo?: string;
}

/** Lets the last step split the budget with that category in it, save it, and move the transactions. */
export interface MoveSaveParams extends TransactionMove {
  redirectToStep3: 'allTransaction';
  /** Of the budget as it is. */
  amount?: number;
  selectedCat: Category[];
  acntNo?: string;
  newSelectedItem: Category[];
}

/** The steps to a monthly budget. */
export type BudgetRoutes = {
  addCategory: undefined;
  createBudget: { redirectToBudget?: WizardOrigin } | undefined;
  budgetStep2:
    | { screen?: undefined; amount: string; redirectTostep2?: WizardOrigin }
    | MoveTargetParams
    | undefined;
  budgetCategoryDistribution:
    | { redirectToStep3?: WizardOrigin; amount: string; selectedCat: Category[] }
    | MoveSaveParams;
};
