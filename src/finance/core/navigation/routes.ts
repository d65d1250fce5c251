import { CommonActions } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { MonthOption } from '../months';
import type { TransactionRecord } from '../stores/AllTransactionList';
import type { Category } from '../stores/CategoryList';
import type { CuratedItem } from '../stores/CuratedStore';

export type TransactionKind = 'income' | 'expense' | 'investment';

export type TransactionSort = 'date' | 'merchant_atoz' | 'merchant_ztoa';

/** Where the budget wizard was opened from, and where its first step leads back to. */
type WizardOrigin = 'plentora' | 'budgetScreen';

/** What the wizard's screens hand on when they serve to move transactions to another category. */
interface TransactionMove {
  txnType: TransactionKind;
  selectedTransaction: TransactionRecord[];
  month: number;
  year: number;
  monthData: MonthOption[];
  sortBy?: TransactionSort;
}

/** Every screen by its route, with the parameters it takes. */
export type PlentoraRoutes = {
  dashboard: { fromPage?: string } | undefined;
  relationship: { dataValue: CuratedItem; fromWhere?: string };
  demo: undefined;
  demoList: undefined;
  plentora:
    | {
        fromWhere?: TransactionKind | 'balance';
        toTab?: string;
        budgetCreatedNow?: boolean;
        fromPage?: string;
      }
    | undefined;
  tovrix: { fromWhere?: string } | undefined;
  addCategory: undefined;
  allTransaction: {
    type: TransactionKind;
    month: number;
    year: number;
    monthData: MonthOption[];
    sortBy?: TransactionSort;
    tnxCategory?: string;
    accountNumber?: string;
  };
  upcomingTransaction: { accountNumber: string; noOfTxns?: number; totalAmount?: string };
  createBudget: { redirectToBudget?: WizardOrigin } | undefined;
  budgetStep2:
    | { screen?: undefined; amount: string; redirectTostep2?: WizardOrigin }
    | ({
        screen: 'allTransaction';
        accountNo?: string;
        allTransactionData: { id: number; title: string; icon: string; selected: boolean }[];
        dataExisting: { id: number; catName: string; iconUrl: string }[];
      } & TransactionMove)
    | undefined;
  budgetCategoryDistribution:
    | { redirectToStep3?: WizardOrigin; amount: string; selectedCat: Category[] }
    | ({
        redirectToStep3: 'allTransaction';
        amount?: number;
        selectedCat: Category[];
        acntNo?: string;
        newSelectedItem: Category[];
      } & TransactionMove);
};

export type RouteName = keyof PlentoraRoutes;

export type PlentoraScreenProps<Name extends RouteName> = StackScreenProps<PlentoraRoutes, Name>;

export type RouteParameters<Name extends RouteName> = undefined extends PlentoraRoutes[Name]
  ? [params?: PlentoraRoutes[Name]]
  : [params: PlentoraRoutes[Name]];

/**
 * Shows a screen. One that is already on the stack comes back with all that lies above it dropped: new
 * parameters replace its old ones, and without any it keeps its own.
 */
export function openRoute<Name extends RouteName>(
  navigation: { dispatch: (action: ReturnType<typeof CommonActions.navigate>) => void },
  name: Name,
  ...[params]: RouteParameters<Name>
): void {
  const options = { pop: true, merge: params === undefined };
  navigation.dispatch(CommonActions.navigate(name, params, options));
}
