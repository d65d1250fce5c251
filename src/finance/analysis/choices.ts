import { createContext } from 'react';

/** The account whose figures the analysis shows: "allAccounts", or the number of one. */
export const AccountConetext = createContext({ accountNumber: '' });

/** The month that was chosen on a page. */
export const DropDownContext = createContext<{
  dropdownVal?: string;
  dispatch: (monthKey: string) => void;
}>({ dropdownVal: 'income', dispatch() {} });

export type AnalysisTabName =
  'income' | 'expense' | 'investment' | 'Budget' | 'Balance' | 'balance';

/** The tab that is shown. */
export const AppContext = createContext<{ tab?: AnalysisTabName }>({});
