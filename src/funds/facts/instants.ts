import { type Day, formatDay } from '../../common/kolkata';

/** The milliseconds of an instant that a server wrote. Without a zone it is in UTC. */
export function instantOf(text: string): number {
  const iso = text.trim().replace(' ', 'T');
  return Date.parse(/T[\d:.]+$/.test(iso) ? `${iso}Z` : iso);
}

/** The day that the phone's calendar showed at an instant, as in "05-Mar-24". */
export function phoneDay(text = ''): string {
  const instant = instantOf(text);
  if (Number.isNaN(instant)) return '';
  const behind = new Date(instant).getTimezoneOffset() * 60_000;
  return shortDay(new Date(instant - behind).toISOString().slice(0, 10));
}

export const shortDay = (day: Day) => formatDay(day, 'DD-MMM-YY');
