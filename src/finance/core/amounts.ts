import { groupIndian } from '../../common/amounts';

/** The number that a text such as "₹ 12,345.00" or "23.5%" shows, without its sign; 0 when it has none. */
export function amountOf(text: string): number {
  return Number(digitsOf(text)) || 0;
}

/** A rupee amount as lists, cards and charts show it: whole rupees, rounded up, without a sign. */
export function currencyFormat(amount?: number | string | null): string {
  const size = typeof amount === 'number' ? Math.abs(amount) : digitsOf(amount ?? '');
  return groupIndian(size, { decimals: 0, rounding: 'ceiling' }) || '0';
}

function digitsOf(text: string): string {
  return /^\d*\.?\d*/.exec(text.replace(/[^\d.]/g, ''))?.[0] ?? '';
}
