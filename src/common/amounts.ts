export interface AmountForm {
  /** Digits after the point. Left out, an amount keeps those that it has, without closing zeros. */
  decimals?: number;
  /** What happens to the digits that are not shown: 12.5 is 13, 13 or 12. */
  rounding?: 'nearest' | 'ceiling' | 'cut';
}

/**
 * An amount in Indian grouping: the last three digits together, those before them in pairs, as in
 * 12,34,567. A text may carry the rupee sign, blanks and commas; what is no amount gives the empty text.
 */
export function groupIndian(
  amount: number | string,
  { decimals, rounding = 'nearest' }: AmountForm = {},
): string {
  const parts = /^([+-]?)(\d*)(?:\.(\d*))?$/.exec(decimalText(amount));
  if (!parts || !(parts[2] || parts[3])) return '';
  const [, sign, whole = '', fraction = ''] = parts;
  const shown = decimals ?? fraction.replace(/0+$/, '').length;
  const dropped = fraction.slice(shown);
  const kept = BigInt(`0${whole}${fraction.slice(0, shown).padEnd(shown, '0')}`);
  const negative = sign === '-';
  const size = kept + (roundsAway(dropped, rounding, negative) ? 1n : 0n);
  const digits = String(size).padStart(shown + 1, '0');
  const rupees = digits.slice(0, digits.length - shown);
  const paise = digits.slice(digits.length - shown);
  return `${negative && size > 0n ? '-' : ''}${grouped(rupees)}${paise && `.${paise}`}`;
}

/** Sums of amounts end in traces such as 3.0000000000000004, which a ceiling would turn into 4. */
function decimalText(amount: number | string): string {
  if (typeof amount === 'string') return amount.replace(/[₹,\s]/g, '');
  const rounded = Number(amount.toPrecision(15));
  const text = String(rounded);
  if (text.includes('e-')) return '0';
  return text.includes('e+') ? String(BigInt(rounded)) : text;
}

function roundsAway(dropped: string, rounding: AmountForm['rounding'], negative: boolean): boolean {
  if (rounding === 'nearest') return dropped >= '5';
  return rounding === 'ceiling' && !negative && /[1-9]/.test(dropped);
}

function grouped(digits: string): string {
  return digits.replace(/\B(?=(?:\d{2})*\d{3}$)/g, ',');
}
