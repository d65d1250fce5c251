import { use } from 'react';
import { type RouteParameters, useOpenRoute } from '../../core/navigation/routes';
import { singleAccount } from './analysisTabs';
import { AccountConetext } from './choices';

/** What came in, went out or was invested in a month, and the months that the transactions offer. */
export type MonthOfKind = Pick<
  RouteParameters<'allTransaction'>[0],
  'type' | 'month' | 'year' | 'monthData'
>;

/** Leads to the month's transactions of a category; without a name, to all of them. */
export function useOpenCategory(month: MonthOfKind) {
  const openRoute = useOpenRoute();
  const accountNumber = singleAccount(use(AccountConetext).accountNumber);
  return (name?: string) =>
    openRoute('allTransaction', {
      ...month,
      sortBy: 'date',
      tnxCategory: name || 'all',
      accountNumber,
    });
}
