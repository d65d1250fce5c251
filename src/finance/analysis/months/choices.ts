import { createContext } from 'react';

/** The account whose figures the analysis shows: "allAccounts", or the number of one. */
export const AccountConetext = createContext({ accountNumber: '' });

/** The key of the month that the tabs show, and how a page chooses another. */
export const DropDownContext = createContext<{
  dropdownVal?: string;
  dispatch: (monthKey: string) => void;
}>({ dispatch() {} });

export type AnalysisTabName = 'income' | 'expense' | 'investment' | 'Budget' | 'Balance';

/** The tab that is shown. */
export const AppContext = createContext<{ tab?: AnalysisTabName }>({});
