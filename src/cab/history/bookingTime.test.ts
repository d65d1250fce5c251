import { expect, test } from 'vitest';
import { bookingMoment } from './bookingTime';

test.each([
  ['2020-03-14T20:44:00', 'Sat, Mar 14, 08:44 pm'],
  ['2020-03-05T00:05:59', 'Thu, Mar 05, 12:05 am'],
  ['2020-03-05T12:05', 'Thu, Mar 05, 12:05 pm'],
  ['', ''],
])('a ride booked at "%s" shows "%s"', (text, shown) => {
  expect(bookingMoment(text)).toBe(shown);
});
