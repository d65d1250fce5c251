import { expect, test } from 'vitest';
import { spendingArcs } from './spendingArcs';

test.each([
  [0, 0, 0, 0],
  [45, 15, 0.45, 0.15],
  [150, 50, 0.75, 0.25],
])('outflows of %s%% and investments of %s%% take %s and %s of the ring', (...figures) => {
  const [expenseRatio, investmentRatio, ...turns] = figures;
  const arcs = spendingArcs(expenseRatio, investmentRatio);
  expect(arcs.map(arc => arc.turns)).toEqual(turns);
  expect(arcs[1].from).toBe(turns[0]);
});
