import { type AmountForm, groupIndian } from '../../common/amounts';

interface Writing {
  rounding?: AmountForm['rounding'];
  /** Two digits after the point: always, or where the amount isn't whole. */
  paise?: 'always' | 'if any';
  /** From where on an amount reads in thousands, lakhs and crores. */
  short?: { k?: number; L: number; Cr: number; decimals: number };
  /** An amount below zero is never short. */
  keepsDebtWhole?: boolean;
}

const lakhs = { L: 99_999.99, Cr: 9_999_999.99, decimals: 2 };
const thousands = { k: 10_000, L: 100_000, Cr: 10_000_000, decimals: 1 };

/** The ways to write an amount, each with what it makes of 1,23,456.75 and 12,345. */
const writings = {
  /** 1,23,457 and 12,345 */
  list: { rounding: 'ceiling' },
  /** 1,23,456 and 12,345 */
  whole: { rounding: 'cut' },
  /** 1,23,456.75 and 12,345.00 */
  exact: { paise: 'always' },
  /** 1,23,456.75 and 12,345 */
  callout: { paise: 'if any' },
  /** 1.2L and 12.3k */
  card: { rounding: 'cut', short: thousands, keepsDebtWhole: true },
  /** 1.23L and 12,345; the paise of a smaller amount are cut off. */
  tab: { rounding: 'cut', short: lakhs },
  /** 1.23L and 12,345; a smaller amount is rounded. */
  total: { short: lakhs },
} satisfies Record<string, Writing>;

export type WritingName = keyof typeof writings;

const divisors = { Cr: 10_000_000, L: 100_000, k: 1000 };
const units = ['Cr', 'L', 'k'] as const;

/** An amount, or a text of the bank with one, without the rupee sign. None is 0, and other texts stay. */
export function writeAmount(name: WritingName, amount?: number | string | null): string {
  const { rounding, paise, short, keepsDebtWhole }: Writing = writings[name];
  const value = typeof amount === 'string' ? Number(amount.replace(/[₹,\s]/g, '')) : (amount ?? 0);
  if (Number.isNaN(value)) return String(amount);

  const size = keepsDebtWhole ? value : Math.abs(value);
  const unit = units.find(one => size >= (short?.[one] ?? Number.POSITIVE_INFINITY));
  if (unit) return groupIndian(value / divisors[unit], { decimals: short?.decimals }) + unit;

  const text = groupIndian(value, { decimals: paise ? 2 : 0, rounding });
  return paise === 'if any' ? text.replace(/\.00$/, '') : text;
}

/** The same with the rupee sign, which stands after a minus: "-₹2,500". */
export function writeRupees(name: WritingName, amount?: number | string | null): string {
  return writeAmount(name, amount).replace(/^-?/, '$&₹');
}

/** The same as the cards of the home have it: "₹ 2,500", and "-₹2,500". */
export function writeCardRupees(name: WritingName, amount?: number | string | null): string {
  return writeRupees(name, amount).replace(/^₹/, '₹ ');
}

/** A rupee amount as lists, cards and charts show it: whole rupees, rounded up, without a sign. */
export function currencyFormat(amount?: number | string | null): string {
  return writeAmount(
    'list',
    typeof amount === 'number' ? Math.abs(amount) : amountOf(amount ?? ''),
  );
}

/**
 * The same with the rupee sign. The bank sends most amounts as a text and as a number: the first that is there
 * shows, and nothing where it leaves out both.
 */
export function listRupees(...amounts: readonly (number | string | undefined)[]): string {
  const amount = amounts.find(one => one !== undefined && one !== '');
  return amount === undefined ? '' : `₹${currencyFormat(amount)}`;
}

/** The number that a text such as "₹ 12,345.00" or "23.5%" shows, without its sign; 0 when it has none. */
export function amountOf(text: string): number {
  return Number(/^\d*\.?\d*/.exec(text.replace(/[^\d.]/g, ''))?.[0]) || 0;
}

/** What the axis of a chart counts in. */
export interface ChartUnit {
  name: 'K' | 'L' | 'CR';
  divisor: number;
}

/** Fits the largest amount of a chart. */
export function chartAmountUnit(amount: number): ChartUnit {
  if (amount >= divisors.Cr) return { name: 'CR', divisor: divisors.Cr };
  if (amount >= divisors.L) return { name: 'L', divisor: divisors.L };
  return { name: 'K', divisor: divisors.k };
}

/** Rupees added up in whole paise: plain sums end in traces such as 0.30000000000000004. */
export function sumOfRupees(amounts: readonly (number | undefined)[]): number {
  return Math.round(amounts.reduce<number>((sum, amount = 0) => sum + amount, 0) * 100) / 100;
}
