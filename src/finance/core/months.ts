import { dayOf, formatDay } from '../../common/kolkata';

export interface Month {
  /** From 1 to 12. */
  month: number;
  year: number;
}

/** One month that a screen offers. */
export interface MonthOption extends Month {
  /** As in "APR 2021". */
  label: string;
  /** The month's key, as in "apr_21". */
  value: string;
}

/** The month that it is in India. */
export function thisMonth(): Month {
  const [year = 0, month = 0] = dayOf().split('-').map(Number);
  return { month, year };
}

/** "April", or "Apr" in the short form. */
export function monthName(month: number, form: 'long' | 'short' = 'long'): string {
  const day = `2000-${String(month).padStart(2, '0')}-01`;
  return formatDay(day, form === 'long' ? 'MMMM' : 'MMM');
}

const allMonths = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
const names = allMonths.map(month => monthName(month, 'short').toLowerCase());

/** `month` counts from 1. */
export function monthOption(month: number, year: number): MonthOption {
  const name = names[month - 1] ?? '';
  const value = `${name}_${String(year % 100).padStart(2, '0')}`;
  return { label: `${name.toUpperCase()} ${year}`, value, month, year };
}

/** The month of a key; its year may have two or four digits. Nothing when the text is no month's key. */
export function monthOfKey(key: string): Month | undefined {
  const [name = '', year = ''] = key.split('_');
  const month = names.indexOf(name) + 1;
  if (month === 0 || !/^(\d{2}|\d{4})$/.test(year)) return undefined;
  return { month, year: Number(year) + (year.length === 2 ? 2000 : 0) };
}

export function isSameMonth(one: Partial<Month>, other: Partial<Month>): boolean {
  return one.month === other.month && one.year === other.year;
}

/** The place of a month in a series of the bank, which may leave months out; -1 when it has none. */
export function placeOfMonth(series: readonly Partial<Month>[], month: Month): number {
  return series.findIndex(record => isSameMonth(record, month));
}

/** The months that a picker offers, newest first, together with the one that shows, which they may lack. */
export function withMonth(options: readonly MonthOption[], key = ''): readonly MonthOption[] {
  const shown = monthOfKey(key);
  if (!shown || placeOfMonth(options, shown) >= 0) return options;
  return [...options, monthOption(shown.month, shown.year)].sort(
    (one, other) => other.year - one.year || other.month - one.month,
  );
}
