/**
 * Days as the bank counts them: in India, whatever zone the phone is set to. India keeps one offset
 * all year, so this is plain arithmetic and needs no time zone data on the phone.
 */
const offset = 330 * 60_000;
const dayLength = 24 * 60 * 60_000;

/** A calendar day as "YYYY-MM-DD". Days compare and sort as texts. */
export type Day = string;

const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
const weekdays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** The day in India at an instant; without one, today. */
export function dayOf(instant: Date | number = Date.now()): Day {
  return inIndia(instant).slice(0, 10);
}

/** The time of day in India at an instant, "HH:mm:ss"; times compare as texts too. */
export function timeOf(instant: Date | number = Date.now()): string {
  return inIndia(instant).slice(11, 19);
}

/** A time of day, "HH:mm" or "HH:mm:ss", as people say it: "3:04 PM". */
export function clockTime(time: string): string {
  const [hour = 0, minute = ''] = time.split(':');
  return `${Number(hour) % 12 || 12}:${minute} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
}

/** The instant at which clocks in India show this day and time ("HH:mm" or "HH:mm:ss"). */
export function instantOf(day: Day, time = '00:00'): Date {
  return new Date(`${day}T${time}+05:30`);
}

export function isToday(day: Day): boolean {
  return day === dayOf();
}

export function addDays(day: Day, count: number): Day {
  return dayOfCount(dayCount(day) + count);
}

/** The same day of another month, or that month's last day when it is shorter. */
export function addMonths(day: Day, count: number): Day {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const last = new Date(Date.UTC(year, month + count, 0)).getUTCDate();
  return dayOfCount(Date.UTC(year, month - 1 + count, Math.min(date, last)) / dayLength);
}

export function daysBetween(from: Day, to: Day): number {
  return dayCount(to) - dayCount(from);
}

/** 0 is Sunday. */
export function weekdayOf(day: Day): number {
  return new Date(day).getUTCDay();
}

/**
 * A day in words: "DD-MM-YYYY", "YYYYMMDD", "ddd, DD MMM, YYYY". Known are YYYY, YY, MMMM, MMM, MM, M,
 * DD, D, dddd and ddd; everything else stands for itself.
 */
export function formatDay(day: Day, pattern: string): string {
  const [year = '', month = '', date = ''] = day.split('-');
  const monthName = months[Number(month) - 1] ?? '';
  const weekday = weekdays[weekdayOf(day)] ?? '';
  const parts: Record<string, string> = {
    YYYY: year,
    YY: year.slice(2),
    MMMM: monthName,
    MMM: monthName.slice(0, 3),
    MM: month,
    M: String(Number(month)),
    DD: date,
    D: String(Number(date)),
    dddd: weekday,
    ddd: weekday.slice(0, 3),
  };
  return pattern.replace(/YYYY|YY|MMMM|MMM|MM|M|DD|D|dddd|ddd/g, part => parts[part] ?? part);
}

/**
 * Reads a day that a server wrote, from a pattern of YYYY, MM or MMM ("Apr"), and DD; M and D also take one digit.
 * Gives nothing when the text has another form or names a day that doesn't exist.
 */
export function readDay(text: string, pattern: string): Day | undefined {
  const forms: Record<string, string> = {
    YYYY: '(?<year>\\d{4})',
    MM: '(?<month>\\d{2})',
    M: '(?<month>\\d{1,2})',
    MMM: '(?<name>[a-z]{3})',
    DD: '(?<date>\\d{2})',
    D: '(?<date>\\d{1,2})',
  };
  const form = pattern.replace(/YYYY|MMM|MM|M|DD|D/g, part => forms[part] ?? part);
  const parts = new RegExp(`^${form}$`, 'i').exec(text)?.groups ?? {};
  const { year = '', name = '', month = monthNumber(name), date = '' } = parts;
  const day = `${year}-${month.padStart(2, '0')}-${date.padStart(2, '0')}`;
  const count = dayCount(day);
  return Number.isFinite(count) && dayOfCount(count) === day ? day : undefined;
}

/** "4" for "Apr"; "0" for no month. */
const monthNumber = (name: string) =>
  String(months.findIndex(month => month.slice(0, 3).toLowerCase() === name.toLowerCase()) + 1);

function inIndia(instant: Date | number): string {
  return new Date(Number(instant) + offset).toISOString();
}

function dayCount(day: Day): number {
  return Date.parse(`${day}T00:00:00Z`) / dayLength;
}

function dayOfCount(count: number): Day {
  return new Date(count * dayLength).toISOString().slice(0, 10);
}
