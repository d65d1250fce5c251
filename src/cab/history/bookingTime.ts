import { clockTime, formatDay } from '../../common/kolkata';

/** When a ride was booked, as the bank tells it, in words: "Sat, Mar 14" and "08:44 pm". */
export function bookingTime(text: string): { day: string; time: string } {
  const [, day, time] = /^(\d{4}-\d\d-\d\d)T(\d\d:\d\d)/.exec(text) ?? [];
  if (!day || !time) return { day: '', time: '' };
  return {
    day: formatDay(day, 'ddd, MMM DD'),
    time: clockTime(time).toLowerCase().padStart(8, '0'),
  };
}

/** Both together. */
export function bookingMoment(text: string): string {
  const { day, time } = bookingTime(text);
  return day && `${day}, ${time}`;
}
