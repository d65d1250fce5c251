import { expect, test } from 'vitest';
import { amountOf, chartAmountUnit, currencyFormat, writeAmount, writeRupees } from './amounts';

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
])('%s rupees read "%s" in a list', (amount, text) => {
  expect(currencyFormat(amount)).toBe(text);
});

test.each([
  ['card', '9,999.00', '9,999'],
  ['card', '10,000', '10.0k'],
  ['card', '12,250.00', '12.3k'],
  ['card', '99,999.00', '100.0k'],
  ['card', '1,23,456.78', '1.2L'],
  ['card', '12,34,56,789.00', '12.3Cr'],
  ['card', '-1,23,456.78', '-1,23,456'],
  ['card', 'NA', 'NA'],
  ['tab', '99,999.00', '99,999'],
  ['tab', '100000', '1.00L'],
  ['tab', 10_000_000, '1.00Cr'],
  ['tab', '-2,500.75', '-2,500'],
  ['tab', '2,500', '2,500'],
  ['tab', -100_000, '-1.00L'],
  ['tab', undefined, '0'],
  ['total', '12,345.50', '12,346'],
  ['total', '99,999.99', '1.00L'],
  ['total', '1,23,45,678', '1.23Cr'],
  ['exact', 12345.5, '12,345.50'],
  ['exact', 29.996, '30.00'],
  ['callout', 250000.5, '2,50,000.50'],
  ['callout', 4321, '4,321'],
  ['whole', 1234.9, '1,234'],
  ['whole', 7, '7'],
] as const)('as "%s", %s reads "%s"', (writing, amount, text) => {
  expect(writeAmount(writing, amount)).toBe(text);
});

test('the rupee sign stands between the minus and the amount', () => {
  expect(writeRupees('total', '-2,500.00')).toBe('-₹2,500');
  expect(writeRupees('tab', 1234)).toBe('₹1,234');
});

test('the numbers of display texts are read', () => {
  expect(['12,345.00', '₹ 1,00,000', '23.5%', ''].map(amountOf)).toEqual([12345, 100000, 23.5, 0]);
});

test('a chart counts in the unit of its largest amount', () => {
  const units = [0, 99_999, 100_000, 9_999_999, 10_000_000].map(chartAmountUnit);
  expect(units.map(({ name }) => name)).toEqual(['K', 'K', 'L', 'L', 'CR']);
  expect(chartAmountUnit(250_000).divisor).toBe(100_000);
});
