import { typedAmount } from '../../core/amounts';

/** What the calculator answers: what a sum takes, or what a payment grows to. */
export const modes = [
  {
    label: 'Target Amount',
    kind: 'pmt',
    event: 'target_amount',
    highest: 1_000_000_000,
    // For a SIP, and for one payment.
    usual: ['10000000', '10000000'],
    asked: ['Target Amount', 'Target Amount'],
  },
  {
    label: 'Amount to Invest Right Now',
    kind: 'fv',
    event: 'amount_to_invest_right_now',
    highest: 10_000_000,
    usual: ['10000', '1000000'],
    asked: ['Monthly Investment Amount', 'Investment Amount'],
  },
] as const;

export const investmentTypes = [
  { label: 'SIP', event: 'sip' },
  { label: 'One-Time', event: 'one_time' },
] as const;

/** 0 or 1: a place in one of these tables. */
export type Choice = 0 | 1;

export const MAX_YEARS = 50;

/** An amount as it is typed, up to the highest that the calculator takes. */
export function amountInput(text: string, highest: number): string {
  const amount = typedAmount(text);
  return Number(amount) > highest ? String(highest) : amount;
}

export function yearsInput(text: string): string {
  const years = Number(text);
  if (years < 0) return '0';
  if (Math.trunc(years) > MAX_YEARS) return String(MAX_YEARS);
  return twoDecimals(years < 10 && text.includes('.') ? text.slice(0, 4) : text);
}

export function rateInput(text: string): string {
  const rate = Number(text);
  if (rate >= 100) return '100';
  return twoDecimals(text.length > 4 ? rate.toFixed(2) : text);
}

/** A number while it is typed may end in a point, or begin with one. */
const twoDecimals = (text: string) => (/^\d*\.?\d{0,2}$/.test(text) ? text : '');
