import { type Day, dayOf, formatDay } from '../../common/kolkata';

/** The milliseconds of an instant that a server wrote. Without a zone it is in UTC. */
export function instantOf(text: string): number {
  const iso = text.trim().replace(' ', 'T');
  return Date.parse(/T[\d:.]+$/.test(iso) ? `${iso}Z` : iso);
}

/** The day in India at an instant that a server wrote, as in "05-Mar-24". */
export function dayAt(text = ''): string {
  const instant = instantOf(text);
  return Number.isNaN(instant) ? '' : shortDay(dayOf(instant));
}

export const shortDay = (day: Day) => formatDay(day, 'DD-MMM-YY');
