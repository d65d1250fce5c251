/** One month that a screen offers. */
export interface MonthOption {
  /** As in "APR 2021". */
  label: string;
  /** The month's key, as in "apr_21". */
  value: string;
  month: number;
  year: number;
}

const names = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** `month` counts from 1. */
export function monthOption(month: number, year: number): MonthOption {
  const name = names[month - 1] ?? '';
  const value = `${name}_${String(year % 100).padStart(2, '0')}`;
  return { label: `${name.toUpperCase()} ${year}`, value, month, year };
}

/** The month of a key; its year may have two or four digits. Nothing when the text is no month's key. */
export function monthOfKey(key: string): { month: number; year: number } | undefined {
  const [name = '', year = ''] = key.split('_');
  const month = names.indexOf(name) + 1;
  if (month === 0 || !/^(\d{2}|\d{4})$/.test(year)) return undefined;
  return { month, year: Number(year) + (year.length === 2 ? 2000 : 0) };
}
