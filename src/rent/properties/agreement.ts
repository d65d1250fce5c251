import { addMonths, type Day, daysBetween } from '../../common/kolkata';
import { dayIn } from '../core/dates';
import type { RentProperty } from '../core/property';

type Agreement = Pick<RentProperty, 'aggrementStartDt' | 'aggrementEndDt'>;

/** How long an agreement runs, to the nearest month. */
export function roundedTenure(agreement: Agreement): string {
  return inMonths(agreement, (start, end) => String(Math.round(monthsBetween(start, end))));
}

/** The same for a property that waits for a tenant: there a month counts once it is over. */
export function wholeTenure(agreement: Agreement): string {
  return inMonths(agreement, (start, end) => wholeMonths(start, end).toFixed(1));
}

function inMonths(agreement: Agreement, count: (start: Day, end: Day) => string): string {
  const start = dayIn(agreement.aggrementStartDt);
  const end = dayIn(agreement.aggrementEndDt);
  return start && end ? `${count(start, end)} Months` : '-';
}

/** Whole months count back from the end; the days left over are a part of the month that they lie in. */
function monthsBetween(start: Day, end: Day): number {
  const months = calendarMonths(start, end);
  const anchor = addMonths(end, -months);
  const beyond = addMonths(end, start < anchor ? -months - 1 : 1 - months);
  return months + daysBetween(start, anchor) / Math.abs(daysBetween(beyond, anchor));
}

function wholeMonths(start: Day, end: Day): number {
  const months = calendarMonths(start, end);
  const reached = addMonths(start, months);
  if (start <= end) return reached > end ? months - 1 : months;
  return reached < end ? months + 1 : months;
}

function calendarMonths(start: Day, end: Day): number {
  const [from, to] = [start, end].map(day => {
    const [year = 0, month = 0] = day.split('-').map(Number);
    return year * 12 + month;
  }) as [number, number];
  return to - from;
}
