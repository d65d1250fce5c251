import { expect, test } from 'vitest';
import { monthName, monthOfKey, monthOption, placeOfMonth, withMonth } from './months';

test('a month is found again by its key, with either form of the year', () => {
  expect(monthOption(4, 2021)).toEqual({
    label: 'APR 2021',
    value: 'apr_21',
    month: 4,
    year: 2021,
  });
  expect(monthOption(12, 2005).value).toBe('dec_05');
  expect(monthOfKey('apr_21')).toEqual({ month: 4, year: 2021 });
  expect(monthOfKey('dec_2005')).toEqual({ month: 12, year: 2005 });
  expect(monthOfKey('april')).toBeUndefined();
});

test('months have names, and their places in a series go by month and year', () => {
  expect([monthName(1), monthName(12, 'short')]).toEqual(['January', 'Dec']);
  const series = [{ month: 1, year: 2022 }, { month: 12, year: 2021 }, {}];
  expect(placeOfMonth(series, { month: 12, year: 2021 })).toBe(1);
  expect(placeOfMonth(series, { month: 12, year: 2022 })).toBe(-1);
});

test.each([
  ['jan_22', 'jan_22 dec_21 oct_21'],
  ['nov_21', 'dec_21 nov_21 oct_21'],
  ['dec_21', 'dec_21 oct_21'],
  [undefined, 'dec_21 oct_21'],
])('a picker that shows %s offers %s', (key, keys) => {
  const options = [monthOption(12, 2021), monthOption(10, 2021)];
  expect(withMonth(options, key).map(({ value }) => value)).toEqual(keys.split(' '));
});
