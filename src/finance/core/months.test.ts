import { expect, test } from 'vitest';
import { monthOfKey, monthOption } from './months';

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
