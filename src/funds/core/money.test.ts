import { expect, test } from 'vitest';
import { formatAmount, shownAmount, typedAmount } from './amounts';
import { calculateAmount } from './calculators';

test('amounts are grouped as in India and keep their decimals', () => {
  const cases: [Parameters<typeof formatAmount>[0], string][] = [
    [10_000_000, '1,00,00,000'],
    ['1234.50', '1,234.5'],
    ['1,00,000', '1,00,000'],
    [-12345, '-12,345'],
    [-0.5, '-0.5'],
    [0, ''],
    ['', ''],
    [null, ''],
    ['0', '0'],
    ['abc', '0'],
  ];
  for (const [value, text] of cases) expect(formatAmount(value), String(value)).toBe(text);
});

test('an amount that begins with its point, or has it twice, stays as small as it was typed', () => {
  const afterKey = (amount: string, key: string) => typedAmount(shownAmount(amount) + key);
  expect([...'.5'].reduce(afterKey, '')).toBe('0.5');
  expect([...'1..5'].reduce(afterKey, '')).toBe('1.5');
  // Both at once, or what is left of 1.5 before another digit takes the place of the first.
  expect(shownAmount(typedAmount('.5'))).toBe('.5');
});

test('the calculator answers what an investment grows to and what a target takes', () => {
  const cases: [Parameters<typeof calculateAmount>, number][] = [
    [[10, 12, 1, 'fv', true], 128],
    [[1000, 12, 1, 'pmt', true], 78],
    [['100', '10', '2', 'fv', false], 121],
    [[121, 10, 2, 'pmt', false], 100],
    [[500, '', 2, 'fv', true], 12_000],
    [[500, '', 2, 'fv', false], 0],
    [['', '', '', 'fv', true], 0],
    [['10000000', '12', '15', 'pmt', true], 19_819],
    [['50', '12', '1', 'fv', true], 638],
    [['500', '12', '1', 'pmt', true], 39],
    [['500', '10', '2', 'fv', false], 605],
    [['605', '0', '1', 'pmt', true], 50],
    [['605', '12', '0', 'pmt', true], 605],
  ];
  for (const [input, result] of cases) {
    expect(calculateAmount(...input), JSON.stringify(input)).toBe(result);
  }
});
