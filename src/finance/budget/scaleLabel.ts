import { chartAmountUnit } from '../core/amounts';
import { tickText } from '../kit/charts/scales';

/** An amount on a scale, as in "20k" and "1.5l"; one below a thousand has no label. */
export function scaleLabel(amount: number): string {
  const rupees = Math.round(amount);
  if (rupees < 1000) return '';
  const unit = chartAmountUnit(rupees);
  return tickText(amount / unit.divisor, unit, unit.name === 'K' ? 0 : 1);
}
