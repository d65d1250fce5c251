import { textOf } from '../../common/reading';

/** How the forms look at an amount: rupees, with up to two digits of paise. */
export const amountRules = {
  regexp: /^[1-9]\d*(\.[0-9]{0,2})?$/,
  isRequired: true,
  minLength: 1,
  maxLength: 10,
  keyBoardType: 'numeric',
} as const;

/** The same of a charge beside the rent, which may also be none. */
export const chargeRules = {
  regexp: /^[0-9.]*$/,
  maxLength: 8,
  keyBoardType: 'numeric',
  errorMsg: 'Numeric values are allowed',
} as const;

/** An amount of a reply, whatever kind it came as. What is no amount counts as none. */
export function amountOf(value: unknown): number {
  return sumInRupees(textOf(value));
}

/** An amount for the customer: with both digits of the paise or with none, and as typed when it was. */
export function amountText(amount: number | string = ''): string {
  if (typeof amount === 'string') return amount;
  return amount.toFixed(Number.isInteger(amount) ? 0 : 2);
}

/**
 * Adds amounts in paise, so that 10000.1 and 0.2 make 10000.3. A missing amount, or a text that is no
 * number, adds nothing.
 */
export function sumInRupees(...amounts: (number | string | null | undefined)[]): number {
  return amounts.reduce<number>((paise, amount) => paise + inPaise(amount), 0) / 100;
}

function inPaise(amount: number | string | null | undefined): number {
  const rupees = Number(amount ?? 0);
  return Number.isFinite(rupees) ? Math.round(rupees * 100) : 0;
}
