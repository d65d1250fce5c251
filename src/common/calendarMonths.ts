import { addDays, addMonths, type Day, weekdayOf } from './kolkata';

/** Which days can be chosen. Without a bound, that side is open. */
export interface OfferedDays {
  earliest?: Day;
  latest?: Day;
  /** Only these days of every month, such as the 5th and the 15th. */
  daysOfMonth?: readonly number[];
}

/** A month is named by its first day. */
export function monthOf(day: Day): Day {
  return `${day.slice(0, 7)}-01`;
}

export function isOffered(day: Day, { earliest, latest, daysOfMonth }: OfferedDays): boolean {
  if (earliest && day < earliest) return false;
  if (latest && day > latest) return false;
  return !daysOfMonth || daysOfMonth.includes(Number(day.slice(8)));
}

/** The wanted day, or where the offered time begins or ends when it lies outside. */
export function nearestDay(wanted: Day, { earliest, latest }: OfferedDays): Day {
  if (earliest && wanted < earliest) return earliest;
  if (latest && wanted > latest) return latest;
  return wanted;
}

/** The month that a calendar opens with: that of the wanted day, or the nearest that is offered. */
export function openingMonth(wanted: Day, offered: OfferedDays): Day {
  return monthOf(nearestDay(wanted, offered));
}

/**
 * The month that lies so many months ahead or back, as long as the offered time reaches into it. A month
 * without any offered day can still be passed through.
 */
export function monthBeside(month: Day, count: 1 | -1, offered: OfferedDays): Day | undefined {
  const beside = addMonths(month, count);
  if (count > 0 && offered.latest && beside > offered.latest) return undefined;
  if (count < 0 && offered.earliest && beside < monthOf(offered.earliest)) return undefined;
  return beside;
}

/** The days of the weeks that a month touches, its neighbours' days included. 0 is Sunday. */
export function weeksOf(month: Day, firstWeekday: number): Day[][] {
  const start = addDays(month, -((weekdayOf(month) - firstWeekday + 7) % 7));
  const end = addMonths(month, 1);
  const weeks: Day[][] = [];
  for (let first = start; first < end; first = addDays(first, 7)) {
    weeks.push(Array.from({ length: 7 }, (_, index) => addDays(first, index)));
  }
  return weeks;
}

/** The years to jump to, the latest first. An open side reaches a lifetime from the month shown. */
export function yearsOf(month: Day, { earliest, latest }: OfferedDays): number[] {
  const yearOf = (day: Day) => Number(day.slice(0, 4));
  const first = earliest ? yearOf(earliest) : yearOf(month) - 100;
  const last = latest ? yearOf(latest) : yearOf(month) + 100;
  return Array.from({ length: Math.max(last - first + 1, 0) }, (_, index) => last - index);
}
