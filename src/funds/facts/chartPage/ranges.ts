import { addMonths, dayOf, instantOf } from '../../../common/kolkata';
import type { ChartPoint, RangeButton } from '../charts/message';

const day = 24 * 60 * 60 * 1000;

/** Where a stretch of time begins that ends with the last value. */
export function rangeStart({ type, count = 1 }: RangeButton, first: number, last: number): number {
  if (type === 'all') return first;
  const start = {
    week: () => last - count * 7 * day,
    ytd: () => instantOf(`${dayOf(last).slice(0, 4)}-01-01`).getTime(),
    month: () => monthsBefore(last, count),
    year: () => monthsBefore(last, 12 * count),
  }[type]();
  return Math.max(start, first);
}

const monthsBefore = (last: number, count: number) =>
  instantOf(addMonths(dayOf(last), -count)).getTime();

/** The values as changes, in per cent, from the first one that shows. */
export function changesFrom(start: number, points: ChartPoint[]) {
  const pairs = points.filter(point => Array.isArray(point));
  const base = pairs.find(([time, value]) => time >= start && value)?.[1];
  return pairs.map(([time, value]) => [
    time,
    value === null || !base ? value : (value / base - 1) * 100,
  ]);
}
