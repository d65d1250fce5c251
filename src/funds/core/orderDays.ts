import { addDays, type Day, dayOf, formatDay, readDay, timeOf } from '../../common/kolkata';
import type { ClientCodeRecord } from './records';

/** Orders that come in later than this, in India, are placed on the next day. */
const CUT_OFF = '13:45:00';

/** A day that a server writes as YYYYMMDD. */
export function getMoment(text: string | null | undefined): Day | null {
  return readDay(text ?? '', 'YYYYMMDD') ?? null;
}

/** A day as requests and cart lines have it; empty without one. */
export const dayText = (day: Day | undefined) => (day ? formatDay(day, 'YYYYMMDD') : '');

/** The days of the month in a list such as "1, 5,10"; what is no day is left out. */
export function formatSipDates(text: string | null | undefined): number[] {
  return (text ?? '').split(',').map(Number).filter(Boolean);
}

/** A day of a cart line or an order as a page shows it; empty without one. */
export function shownDate(text: string | undefined, pattern: string): string {
  const day = getMoment(text);
  return day ? formatDay(day, pattern) : '';
}

/**
 * The entries of a list in a scheme's rules. Lists that belong together, such as frequencies and their least
 * amounts, have them at the same places, so an empty entry keeps its place.
 */
export const entriesOf = (list: string | undefined, separator = ',') =>
  (list ?? '').split(separator).map(entry => entry.trim());

/** On which days of the month a plan of a frequency can start: "1,5|10" has a list for each of "M,Q". */
export function startDaysOf(
  frequency: string | undefined,
  frequencies: string | undefined,
  days: string | undefined,
): number[] {
  const place = frequency?.trim() ? entriesOf(frequencies).indexOf(frequency.trim()) : -1;
  return formatSipDates(entriesOf(days, '|')[place]);
}

/** The earliest day on which a new order can start. */
export const getCutOffAvailableDate = (): Day =>
  timeOf() > CUT_OFF ? addDays(dayOf(), 1) : dayOf();

/** A plan can still be ordered on the day on which it starts, until the orders of that day have gone out. */
export function hasBegun({ StartDate }: { StartDate?: string }): boolean {
  const start = getMoment(StartDate);
  return start !== null && start < getCutOffAvailableDate();
}

/** Clients whose registration isn't complete: their plans start ten days from today. */
export const hasLeadTime = (client: Pick<ClientCodeRecord, 'Category'> | null) =>
  client?.Category?.toLowerCase() === 'bulkpr';

const LEAD_DAYS = 10;
/** A new fund takes orders for plans so many days after its offer has closed. */
const DAYS_AFTER_OFFER = 15;
/** Offers are open for weeks: a later closure stands for none. */
const LONGEST_OFFER = 180;

/** The earliest day on which a client's new plan can start. `offerCloses` is when a fund ends or ended its offer. */
export function earliestStart(
  client: Pick<ClientCodeRecord, 'Category'> | null,
  offerCloses?: string,
): Day {
  if (hasLeadTime(client)) return addDays(dayOf(), LEAD_DAYS);
  const earliest = getCutOffAvailableDate();
  const closure = offerCloses && closureOf(offerCloses);
  const isOffer = closure && closure < addDays(dayOf(), LONGEST_OFFER);
  const afterOffer = isOffer && addDays(closure, DAYS_AFTER_OFFER);
  return afterOffer && afterOffer > earliest ? afterOffer : earliest;
}

/** Some lists write the day first, others the year. */
const closureOf = (text: string) => readDay(text, 'YYYY-MM-DD') ?? readDay(text, 'D-M-YYYY');

/** The first allowed day of a month from a day on; nothing when no month has one. */
export function getFirstAvailableDate(allowedDays: number[], earliest: Day): Day | undefined {
  const twoMonths = Array.from({ length: 62 }, (_, count) => addDays(earliest, count));
  return twoMonths.find(day => allowedDays.includes(Number(day.slice(8))));
}

/** Whole years from a day until today. */
export function yearsSince(day: Day): number {
  const today = dayOf();
  const years = Number(today.slice(0, 4)) - Number(day.slice(0, 4));
  return today.slice(5) < day.slice(5) ? years - 1 : years;
}
