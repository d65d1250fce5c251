/*
 * Pins down two rules by example: the shades a ring takes for its place and its turns, and the
 * exact strings a month's amounts give.
 */
import { expect, test } from 'vitest';
import { deepened } from '../deepRings';
import { spendingValue } from './spendingValue';

const colors = ['#light', '#dark'];

test.each([
  [0, 1, colors],
  [0, 1.2, ['#FB8313', '#FB8313', '#FB8313']],
  [0, 1.21, ['#FFC535', '#FFC535', '#F78012']],
  [1, 2.05, ['#F1461D', '#F1461D', '#F1461D']],
  [2, 5, ['#179967', '#179967', '#179967']],
])('ring %i after %s turns runs through %o', (place, turns, shades) => {
  expect(deepened({ turns, colors, track: '' }, place).colors).toEqual(shades);
});

// A missing amount makes both comparisons false, so a month without expenses and no month at all
// come out as equal.
test.each([
  [{ incomeAmount: 2, expenseAmount: 1 }, 'Income>Spending'],
  [{ incomeAmount: 1, expenseAmount: 2 }, 'Income < Spending'],
  [{ incomeAmount: 1 }, 'Income = Spending'],
  [undefined, 'Income = Spending'],
])('%o is told to the host as "%s"', (month, value) => {
  expect(spendingValue(month)).toBe(value);
});
