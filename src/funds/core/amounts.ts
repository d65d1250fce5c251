import { groupIndian } from '../../common/amounts';

type Amount = number | string | null | undefined;

/** An amount in Indian grouping, with the decimals that it has. Nothing, and the number 0, give "". */
export function formatAmount(value: Amount): string {
  if (value === '' || value === 0 || value == null) return '';
  return groupIndian(removeComma(value)) || '0';
}

/** An amount in Indian grouping, with so many decimals at most. What is missing is "0". */
const formatRounded = (decimals: number) => (value: Amount) =>
  formatAmount(Number(removeComma(value)).toFixed(decimals));

export const formatOneDecimal = formatRounded(1);
/** For units and returns too. */
export const formatTwoDecimals = formatRounded(2);

/** The text of a number without its commas; "" when it is no number. */
export function removeComma(value: Amount): string {
  const text = String(value ?? '').replace(/,/g, '');
  return Number.isNaN(Number(text)) ? '' : text;
}

/**
 * An amount as a customer types it, without commas; "" when it is none. It may begin with its point, and a second one at its
 * end is a slip: an emptied field would make 5 of 1..5.
 */
export function typedAmount(text: string): string {
  const amount = text
    .replace(/,/g, '')
    .replace(/(\..*)\.$/, '$1')
    .replace(/^\.$/, '0.');
  return /^\d*\.?\d*$/.test(amount) ? amount : '';
}

/** The same in Indian grouping, for its field: a point at the end stays, because decimals may follow. */
export function shownAmount(amount: string): string {
  const [rupees, ...paise] = amount.split('.');
  return [formatAmount(rupees), ...paise].join('.');
}

/** What is wrong with more than can be invested. Without a limit of the fund, only a number of another kind is too much. */
export const excessFault = (amount: string, most = 999_999_999_999): string | undefined =>
  Number(amount) > most ? `The maximum investment amount is Rs. ${formatAmount(most)}` : undefined;

/** Rounds to two decimals, halves upwards: 1.005 is 1.01, although a computer holds a little less. */
export function decimalRound(value: number): number {
  return Math.round(Number((value * 100).toPrecision(15))) / 100;
}

/**
 * Whether an amount is a multiple of a unit; without one it always is. It counts in the smallest decimals that there
 * are: 5000 is a multiple of 0.01.
 */
export function isMultiple(amount: string, unit: string | number | undefined): boolean {
  if (!(Number(unit) > 0)) return true;
  const places = [amount, String(unit)].map(text => text.split('.')[1]?.length ?? 0);
  const scale = 10 ** Math.max(...places);
  return Math.round(Number(amount) * scale) % Math.round(Number(unit) * scale) === 0;
}

export const notNullUndef = <Value>(value: Value): value is NonNullable<Value> => value != null;

export const notEmptyArray = <Item>(value: Item[] | null | undefined): value is [Item, ...Item[]] =>
  Array.isArray(value) && value.length > 0;
