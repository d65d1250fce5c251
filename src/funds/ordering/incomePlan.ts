import { addMonths, formatDay } from '../../common/kolkata';
import { getMoment } from '../core/orderDays';

/** A plan pays an income after a SIP of so many years: when that SIP ends, and when the income starts. */
export function incomePlanDates(
  startDate: string | undefined,
  years: string | number | undefined,
  pattern: string,
) {
  const start = getMoment(startDate);
  const months = Number(years) * 12;
  const after = (count: number) =>
    start && months ? formatDay(addMonths(start, count), pattern) : '';
  return { sipEnds: after(months - 1), incomeStarts: after(months) };
}

export const WHICHEVER_IS_EARLIER = 'or till the units last, whichever is earlier';
