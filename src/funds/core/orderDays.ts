import { addDays, type Day, dayOf, readDay, timeOf } from '../../common/kolkata';

/** Orders that come in later than this, in India, are placed on the next day. */
const CUT_OFF = '13:45:00';

/** A day that a server writes as YYYYMMDD. */
export function getMoment(text: string | null | undefined): Day | null {
  return readDay(text ?? '', 'YYYYMMDD') ?? null;
}

/** The days of the month in a list such as "1, 5,10"; what is no day is left out. */
export function formatSipDates(text: string | null | undefined): number[] {
  return (text ?? '').split(',').map(Number).filter(Boolean);
}

/** The earliest day on which a new order can start. */
export function getCutOffAvailableDate(day?: Day): Day {
  if (day) return day;
  return timeOf() > CUT_OFF ? addDays(dayOf(), 1) : dayOf();
}

/**
 * The day of the first SIP payment: the first allowed day of a month from the start on. Clients with a
 * lead time start ten days from today. Without any allowed day it is the start itself.
 */
export function getFirstAvailableDate(allowedDays: number[], leadTime: boolean, day?: Day): Day {
  const start = leadTime ? addDays(dayOf(), 10) : getCutOffAvailableDate(day);
  const twoMonths = Array.from({ length: 62 }, (_, count) => addDays(start, count));
  return twoMonths.find(one => allowedDays.includes(Number(one.slice(8)))) ?? start;
}

/** Whole years from a day until today. */
export function yearsSince(day: Day): number {
  const today = dayOf();
  const years = Number(today.slice(0, 4)) - Number(day.slice(0, 4));
  return today.slice(5) < day.slice(5) ? years - 1 : years;
}
