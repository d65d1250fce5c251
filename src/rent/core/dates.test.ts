import { expect, test } from 'vitest';
import { dateValidator } from './dates';

test.each([
  ['', ''],
  ['2020-06-30', '30 Jun 2020'],
  ['2020-06-30T20:00:00.000Z', '01 Jul 2020'],
  ['soon', ''],
])('the date "%s" reads "%s"', (date, text) => {
  expect(dateValidator(date, 'DD MMM YYYY')).toBe(text);
});
