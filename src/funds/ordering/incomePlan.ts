import { addMonths, type Day, formatDay } from '../../common/kolkata';
import { getMoment } from '../core/orderDays';

/** A plan pays an income after a SIP of so many years: when that SIP ends, and when the income starts. */
export function planDates(start: Day, years: string | number) {
  const months = Number(years) * 12;
  return { sipEnds: addMonths(start, months - 1), incomeStarts: addMonths(start, months) };
}

/** The same for a line of the cart or of an order; empty where it doesn't say enough. */
export function incomePlanDates(
  startDate: string | undefined,
  years: string | number | undefined,
  pattern: string,
) {
  const start = getMoment(startDate);
  if (!start || !Number(years)) return { sipEnds: '', incomeStarts: '' };
  const { sipEnds, incomeStarts } = planDates(start, Number(years));
  return { sipEnds: formatDay(sipEnds, pattern), incomeStarts: formatDay(incomeStarts, pattern) };
}

export const WHICHEVER_IS_EARLIER = 'or till the units last, whichever is earlier';
