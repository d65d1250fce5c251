import { expect, test } from 'vitest';
import { amountInput, rateInput, yearsInput } from './calculatorInputs';

test('the calculator takes what can be calculated with, and no more', () => {
  const taken = (read: (text: string) => string, texts: string[]) => texts.map(read);
  const target = (text: string) => amountInput(text, 1_000_000_000);
  expect(taken(target, ['2,00,00,00,000', '1,234', '12x', '-5'])).toEqual([
    '1000000000',
    '1234',
    '',
    '',
  ]);
  expect(taken(yearsInput, ['75', '-1', '2.555', '2.', '50.5', '12.5', '1,5'])).toEqual([
    '50',
    '0',
    '2.55',
    '2.',
    '50.5',
    '12.5',
    '',
  ]);
  expect(taken(rateInput, ['150', '100', '1.234', '12.34', '.5', 'abcde', '7%'])).toEqual([
    '100',
    '100',
    '1.23',
    '12.34',
    '.5',
    '',
    '',
  ]);
});
