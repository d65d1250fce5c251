import type { MonthOption } from '../core/months';
import type { TransactionKind } from '../core/stores/AllTransactionList';

export type TransactionSort = 'date' | 'merchant_atoz' | 'merchant_ztoa';

/** The transactions of a month, and the payments to come. */
export type TransactionRoutes = {
  allTransaction: {
    type: TransactionKind;
    month: number;
    year: number;
    monthData: readonly MonthOption[];
    sortBy?: TransactionSort;
    /** The category that shows first; "all", or none, is all of them. */
    tnxCategory?: string;
    accountNumber?: string;
  };
  upcomingTransaction: { accountNumber: string; noOfTxns?: number; totalAmount?: string };
};
