import {
  addDays,
  clockTime,
  type Day,
  dayOf,
  formatDay,
  instantOf,
  readDay,
  timeOf,
} from '../../common/kolkata';

/** A date in words by a pattern such as "DD MMM YYYY"; empty for what is no date. */
export function dateValidator(date: Date | string | null | undefined, pattern: string): string {
  const day = dayIn(date);
  return day ? formatDay(day, pattern) : '';
}

/** A picked day as requests carry it: noon in India, which is the same day in every zone nearby. */
export function sentDay(day: Day): string {
  return instantOf(day, '12:00').toISOString();
}

/** A text may name a time too: with its zone, the day is the one in India at that time. */
export function dayIn(date: Date | string | null | undefined): Day | undefined {
  const moment = momentIn(date);
  return moment === undefined ? undefined : dayOf(moment);
}

/** The moment that a date names; that of a day alone is its beginning. */
function momentIn(date: Date | string | null | undefined): number | undefined {
  if (!date) return undefined;
  const isInstant = date instanceof Date || /T.*(Z|[+-]\d\d:?\d\d)$/.test(date);
  if (!isInstant) {
    const day = readDay(date.slice(0, 10), 'YYYY-MM-DD');
    return day === undefined ? undefined : instantOf(day).getTime();
  }
  const time = new Date(date).getTime();
  return Number.isNaN(time) ? undefined : time;
}

/** How often 24 hours pass until a date; what is left over doesn't count. Of a past date it is negative. */
export function daysUntil(date: string): number | undefined {
  const moment = momentIn(date);
  // Without the sum, less than a day ago would be -0.
  return moment === undefined ? undefined : Math.trunc((moment - Date.now()) / 86_400_000) + 0;
}

/** The moment as result pages tell it: "Mon, 05 Jul 2021 at 3:04 PM". */
export function momentInWords(moment = Date.now()): string {
  return `${formatDay(dayOf(moment), 'ddd, DD MMM YYYY')} at ${clockTime(timeOf(moment))}`;
}

/** The period of a statement: so many days back until today. */
export function lastDays(count: number): { from: Day; to: Day } {
  const today = dayOf();
  return { from: addDays(today, -count), to: today };
}
