/*
 * Pins the words that the customer reads about a month's balance: cashFlowStanding's title,
 * overspent amount and line, and usualCashFlow's rewriting of a text amount.
 */
import { expect, test } from 'vitest';
import { cashFlowStanding, usualCashFlow } from './cashFlow';

// Equal balances go without "Great!", as only a strictly higher one earns it. -9035.4 is negated
// and rounded to 9035, and absent balances count as 0.
test.each([
  [25_000, 21_500, 'Monthly balance', 'Great! Your balance is well maintained'],
  [21_500, 21_500, 'Monthly balance', 'Your balance is well maintained'],
  [-9035.4, 21_500, 'Overspent amount ₹9035', 'You overshot your spending this month'],
  [0, -500, 'Monthly balance', 'You have spent all your income'],
  [undefined, undefined, 'Monthly balance', 'You have spent all your income'],
])('a cash flow of %s, where others have %s, reads "%s"', (own, others, title, line) => {
  const month = { accountHolderBalance: own, peopleLikeYouBalance: others };
  const standing = cashFlowStanding(month, false);
  expect(standing.title + (standing.overspent ?? '')).toBe(title);
  expect(standing.line).toBe(line);
});

// The idle flag matters only at exactly 0; a negative balance is reported even when it is set.
test('of a month in which no money has moved, nothing is said', () => {
  const standing = cashFlowStanding({ accountHolderBalance: 0, peopleLikeYouBalance: 5 }, true);
  expect(standing).toEqual({ title: 'Monthly balance' });
  // The balance speaks for itself where the bank leaves the totals out.
  expect(cashFlowStanding({ accountHolderBalance: -5 }, true)).toHaveProperty('overspent', '₹5');
});

// The minus moves in front of the rupee sign, wherever the text had it.
test('people like the customer may have a debt too', () => {
  expect(['21,500.00', '-2,500.50', '-₹ 900'].map(text => usualCashFlow(text))).toEqual([
    '₹21,500',
    '-₹2,501',
    '-₹900',
  ]);
});
