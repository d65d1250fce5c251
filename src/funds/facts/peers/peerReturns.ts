import { decimalRound } from '../../core/amounts';
import type { PeerReturn } from '../../core/fundCard';

/** How long the returns of a row were earned. */
export function periodLabel(months: number): string {
  if (months === 12) return '1 Year';
  return months < 12 ? `${months} Months` : `${months / 12} Years`;
}

/** The returns of a row, and how its bar is divided between them, in per cent. */
export function returnBar({ fundReturn = 0, minimumReturn = 0, maximumReturn = 0 }: PeerReturn) {
  const [fund, lowest, highest] = [fundReturn, minimumReturn, maximumReturn].map(decimalRound) as [
    number,
    number,
    number,
  ];
  const whole = Math.abs(lowest) + Math.abs(highest);
  return {
    fund,
    lowest,
    highest,
    /** Of the whole bar. */
    lowestShare: whole === 0 ? 0 : (Math.abs(lowest) / whole) * 100,
    /** Of what the lowest leaves of it; what doesn't fit is cut off. */
    fundShare: Math.min(Math.abs(fund) / (Math.abs(highest) || 1), 1) * 100,
  };
}
