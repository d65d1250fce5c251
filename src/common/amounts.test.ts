import { expect, test } from 'vitest';
import { type AmountForm, groupIndian } from './amounts';

const whole: AmountForm = { decimals: 0 };
const paise: AmountForm = { decimals: 2 };
const ceiling: AmountForm = { decimals: 0, rounding: 'ceiling' };
const cut: AmountForm = { decimals: 0, rounding: 'cut' };

test.each<[number | string, AmountForm | undefined, string]>([
  [0, undefined, '0'],
  [999, undefined, '999'],
  [1000, undefined, '1,000'],
  [100000, undefined, '1,00,000'],
  [123456789, undefined, '12,34,56,789'],
  [-1234567.5, undefined, '-12,34,567.5'],
  ['₹ 2,54,300.10', undefined, '2,54,300.1'],
  [1234.5, paise, '1,234.50'],
  [0.05, paise, '0.05'],
  [1.005, paise, '1.01'],
  [999.995, paise, '1,000.00'],
  [99999.5, whole, '1,00,000'],
  [-0.4, whole, '0'],
  [7.25, ceiling, '8'],
  [-7.25, ceiling, '-7'],
  [0.1 * 3 * 10, ceiling, '3'],
  [0.1 + 0.2 - 0.3, ceiling, '0'],
  ['1,999.99', cut, '1,999'],
  ['12345678901234567890.12', undefined, '1,23,45,67,89,01,23,45,67,890.12'],
  [1e22, undefined, '10,00,00,00,00,00,00,00,00,00,000'],
  ['', undefined, ''],
  ['.', undefined, ''],
  ['12 lakh', undefined, ''],
  [Number.NaN, undefined, ''],
  [Number.POSITIVE_INFINITY, undefined, ''],
])('%s with %o is shown as "%s"', (amount, form, text) => {
  expect(groupIndian(amount, form)).toBe(text);
});
