import {
  addDays,
  addMonths,
  type Day,
  dayOf,
  formatDay,
  instantOf,
  readDay,
} from '../../common/kolkata';

/** The day of a server's "D-M-YYYY", with or without leading zeros; nothing when it names none. */
export function dayOfJourney(text: string): Day | undefined {
  return readDay(text, 'D-M-YYYY');
}

/** A server's day in another form. A text that names no day stays as it is. */
export function formatDateStr(text: string, pattern: string): string {
  const day = dayOfJourney(text);
  return day ? formatDay(day, pattern) : text;
}

/** "5-7-2024" as "05-07-2024" */
export function formatAvailablityDate(text: string): string {
  return formatDateStr(text, 'DD-MM-YYYY');
}

/** With a hyphen at which no line is broken. */
const dayOfTrain = 'ddd, DD\u2011MMM';

/** "10:30, Wed, 03-Jul" */
export function formatDepature(journeyDate: string, time: string): string {
  return `${time}, ${formatDateStr(journeyDate, dayOfTrain)}`;
}

/** When the train arrives, in the form of the departure, also days later. */
export function formatArrival(journeyDate: string, departureTime: string, duration: string) {
  const day = dayOfJourney(journeyDate);
  const minutes = minutesOf(departureTime) + minutesOf(duration);
  if (!day || Number.isNaN(minutes)) return '';
  const time = [Math.floor(minutes / 60) % 24, minutes % 60].map(twoDigits).join(':');
  return `${time}, ${formatDay(addDays(day, Math.floor(minutes / 1440)), dayOfTrain)}`;
}

/** "05:30" as "05h:30m" */
export function formatDuration(duration: string): string {
  const [hours = '', minutes = ''] = duration.split(':');
  return `${hours}h:${minutes}m`;
}

/** The minutes of "HH:mm", be it a time of day or a duration. */
export function minutesOf(time: string): number {
  const [hours, minutes] = time.split(':').map(Number);
  return 60 * (hours ?? Number.NaN) + (minutes ?? Number.NaN);
}

/** The instant of a departure; nothing when the day or the time can't be read. */
export function departureOf(journeyDate: string, time: string): Date | undefined {
  const day = dayOfJourney(journeyDate);
  return day && /^([01]\d|2[0-3]):[0-5]\d$/.test(time) ? instantOf(day, time) : undefined;
}

/** The train has left. */
export function isOlderThanCurrentTime(journeyDate: string, time: string): boolean {
  return hasComeWithin(0, departureOf(journeyDate, time));
}

/** From four hours before the departure on, the operator hears complaints about the journey. */
export function isOlderThanCurrentTimeForTdr(journeyDate: string, time: string): boolean {
  return hasComeWithin(4 * 60 * 60_000, departureOf(journeyDate, time));
}

function hasComeWithin(milliseconds: number, departure?: Date): boolean {
  return departure !== undefined && departure.getTime() - Date.now() < milliseconds;
}

/** Whether somebody born on a day will be so many years old the day after tomorrow. */
export function isOlderThan(birth: Day, years: number): boolean {
  return addMonths(birth, 12 * years) <= addDays(dayOf(), 2);
}

type Departing = { journeyDate: string; depatureTime: string };

/** Orders bookings by their departure, the latest first; those without a readable one come last. */
export function compareDepatureTime(a: Departing, b: Departing): number {
  return departureNumber(b) - departureNumber(a);
}

function departureNumber({ journeyDate, depatureTime }: Departing): number {
  return Number(departureOf(journeyDate, depatureTime) ?? 0);
}

function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}
