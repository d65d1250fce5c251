import { expect, test } from 'vitest';
import { amountOf, currencyFormat } from './amounts';

test.each([
  [undefined, '0'],
  ['', '0'],
  [0, '0'],
  [10, '10'],
  [254300, '2,54,300'],
  [9876543.21, '98,76,544'],
  [-250.5, '251'],
  ['₹2,54,300.10', '2,54,301'],
  ['-₹ 9,035.00', '9,035'],
  ['7.25.10', '8'],
  ['.5', '1'],
  ['..5', '0'],
  ['NA', '0'],
])('%s rupees read "%s"', (amount, text) => {
  expect(currencyFormat(amount)).toBe(text);
});

test('the numbers of display texts are read', () => {
  expect(['12,345.00', '₹ 1,00,000', '23.5%', ''].map(amountOf)).toEqual([12345, 100000, 23.5, 0]);
});
