import { expect, test } from 'vitest';
import { dateValidator, momentInWords } from './dates';

test.each([
  ['', ''],
  ['2020-06-30', '30 Jun 2020'],
  ['2020-06-30T20:00:00.000Z', '01 Jul 2020'],
  ['soon', ''],
])('the date "%s" reads "%s"', (date, text) => {
  expect(dateValidator(date, 'DD MMM YYYY')).toBe(text);
});

test.each([
  ['2021-07-05T15:04:00+05:30', 'Mon, 05 Jul 2021 at 3:04 PM'],
  ['2021-07-05T12:00:00+05:30', 'Mon, 05 Jul 2021 at 12:00 PM'],
  ['2021-07-04T18:30:00Z', 'Mon, 05 Jul 2021 at 12:00 AM'],
])('the moment %s reads "%s"', (moment, text) => {
  expect(momentInWords(Date.parse(moment))).toBe(text);
});
