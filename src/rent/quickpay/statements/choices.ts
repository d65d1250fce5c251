import type { Day } from '../../../common/kolkata';
import type { PaymentSearch } from '../../core/api';
import { lastDays } from '../../core/dates';
import type { DropdownItem } from '../../core/dropdownItem';
import type { ListedPayment } from '../../core/payment';

const presets = {
  'Last Week': () => lastDays(7),
  'Last Month': () => lastDays(30),
  'Last 3 Months': () => lastDays(91),
  'Last 6 Months': () => lastDays(180),
};

export const periods = [
  'Last Week',
  'Last Month',
  'Last 3 Months',
  'Last 6 Months',
  'Custom Range',
] as const;
export const ranges = ['All Transactions', ...periods] as const;
export const transactionTypes = ['All', 'Credit', 'Debit'] as const;

export type Period = (typeof periods)[number];
export type Range = (typeof ranges)[number];

/** The days of a "Custom Range". */
export interface Days {
  from?: Day;
  to?: Day;
}

/** What the customer has chosen on the sheets for the filter and for the download, which share most of it. */
export interface StatementChoices {
  /** That of the filter. */
  range?: Range;
  filterDays: Days;
  /** That of the download. */
  period?: Period;
  downloadDays: Days;
  transactionType?: string;
  /** One of `propertyOptions`. */
  property?: DropdownItem;
}

export const noChoices: StatementChoices = { filterDays: {}, downloadDays: {} };

/** Ticks a period for the download, or takes its tick away. */
export function withPeriod(choices: StatementChoices, period: Period): StatementChoices {
  return { ...choices, period: choices.period === period ? undefined : period };
}

/** The filter's range is proposed for the download too. */
export function withRange(choices: StatementChoices, range: Range): StatementChoices {
  if (range === 'All Transactions') return { ...choices, range, period: undefined };
  return { ...withPeriod(choices, range), range };
}

/** So are the days of its "Custom Range". */
export function withFilterDay(choices: StatementChoices, day: Days): StatementChoices {
  return {
    ...choices,
    filterDays: { ...choices.filterDays, ...day },
    downloadDays: { ...choices.downloadDays, ...day },
  };
}

export function filterFault({ range, filterDays, transactionType }: StatementChoices) {
  if (!range) return 'Please select any date range.';
  return choiceFault(range, filterDays, transactionType);
}

export function downloadFault({ period, downloadDays, transactionType }: StatementChoices) {
  if (!period) return 'Please select any date range';
  return choiceFault(period, downloadDays, transactionType);
}

function choiceFault(range: Range, { from, to }: Days, transactionType: string | undefined) {
  if (range === 'Custom Range') {
    if (!from) return 'Please select start date.';
    if (!to) return 'Please select end date.';
    if (to < from) return 'End date should be greater than start date.';
  }
  return transactionType ? undefined : 'Please select transaction type.';
}

/** The property isn't searched for: the bank goes by its name, and a payment keeps the one that it had then. */
export function searchOf(choices: StatementChoices): PaymentSearch {
  const { range, filterDays, transactionType = 'All' } = choices;
  const { from, to } = daysOf(range, filterDays);
  const search = { propertyName: 'All', txnType: transactionType };
  return from && to ? { ...search, txtFromDate: from, txtToDate: to } : search;
}

/** Whether the chosen property is the one that was paid for, whatever its name was then. */
export function isForProperty(payment: ListedPayment, { id }: DropdownItem = all): boolean {
  return id === all.id || id === payment.propertyId;
}

/** The days that a range stands for; none for all transactions. */
export function daysOf(range: Range | undefined, custom: Days): Days {
  if (!range || range === 'All Transactions') return {};
  return range === 'Custom Range' ? custom : presets[range]();
}

const all: DropdownItem = { id: 'All', name: 'All', label: 'All' };

/** The properties that the payments were for, each once, by the name that it has in the first. */
export function propertyOptions(payments: ListedPayment[]): DropdownItem[] {
  const options = new Map<string, DropdownItem>();
  for (const { propertyId: id, propertyName } of payments) {
    if (id && !options.has(id)) options.set(id, { id, name: propertyName, label: propertyName });
  }
  return [all, ...options.values()];
}
