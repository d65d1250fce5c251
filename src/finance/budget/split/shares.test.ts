import { expect, test } from 'vitest';
import { isWithinLimits, moved, stepOf, totalOf } from './shares';

const sharesOf = (...amounts: number[]) =>
  amounts.map((budgetAmt, index) => ({ catName: `C${index}`, budgetAmt }));
const amountsOf = (shares: { budgetAmt: number }[]) => shares.map(({ budgetAmt }) => budgetAmt);

test.each([
  ['a whole unit', [9000, 3000], 2000, [7000, 5000]],
  ['what it has above one unit', [3000, 3000], 2000, [2000, 4000]],
  ['nothing when it has one left', [2000, 3000], 2000, [2000, 3000]],
  ['nothing when it has less', [1500, 3000], 2000, [1500, 3000]],
  ['paise without traces', [1200.1, 0.2], 400.05, [800.05, 400.25]],
])('a share gives %s', (_, before, unit, after) => {
  expect(amountsOf(moved(sharesOf(...before), 0, 1, unit))).toEqual(after);
});

test('sums and steps end with the paise', () => {
  expect(totalOf(sharesOf(0.1, 0.2, 1200.05))).toBe(1200.35);
  expect(stepOf(24001)).toBe(1200.05);
  expect(stepOf(33.33)).toBe(1.67);
});

test.each([
  [[1500, 2500], 4000, true],
  [[1499.99, 2500], 4000, false],
  [[1500, 2500.01], 4000, false],
  [[0.1, 0.2], 0.3, false],
])('a split of %j by hand within %s: %s', (amounts, income, isRight) => {
  expect(isWithinLimits(sharesOf(...amounts), 1500.5, income)).toBe(isRight);
});
