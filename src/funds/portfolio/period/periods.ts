import { addMonths, type Day, dayOf } from '../../../common/kolkata';
import { getFinancialYearFromDate, getFinancialYearToDate } from '../../core/reportDownload';
import type { RadioItem } from '../../kit/forms';

export interface Period extends RadioItem {
  value: 'L5' | 'cy' | '1m' | '6m' | '1y' | 'custom';
}

/** The periods of a statement. */
export const statementPeriods: Period[] = [
  { id: 1, label: 'Current Financial Year', value: 'cy' },
  { id: 2, label: 'Last 1 Month', value: '1m' },
  { id: 3, label: 'Last 6 Months', value: '6m' },
  { id: 4, label: 'Last 1 Year', value: '1y' },
  { id: 5, label: 'Custom Period', value: 'custom' },
];

export const lastTransactions: Period = { id: 0, label: 'Last 5 Transactions', value: 'L5' };

export const orderHistoryPeriods = [lastTransactions, ...statementPeriods];

/** What a customer has chosen. The two days belong to a custom period. */
export interface ChosenPeriod {
  period?: Period;
  from?: Day;
  to?: Day;
}

export const isComplete = ({ period, from, to }: ChosenPeriod) =>
  period?.value === 'custom' ? Boolean(from && to) : period !== undefined;

const monthsBack = { '1m': 1, '6m': 6, '1y': 12 };

/** The first and the last day of a period; none for the last transactions. */
export function reportDateRange({ period, from, to }: ChosenPeriod): { from?: Day; to?: Day } {
  const value = period?.value;
  if (!value || value === 'L5') return {};
  if (value === 'custom') return { from, to };
  if (value === 'cy') return { from: getFinancialYearFromDate(), to: getFinancialYearToDate() };
  return { from: addMonths(dayOf(), -monthsBack[value]), to: dayOf() };
}
