import { expect, test } from 'vitest';
import { scaleLabel } from '../scaleLabel';
import { changedRing } from './changedRing';
import { rowHeight, rulerTicks } from './ruler';

test.each([
  [60_000, ['10k', '20k', '30k', '40k', '50k']],
  [120_000, ['20k', '40k', '60k', '80k', '1.0l']],
])('a scale up to %i has round labels', (income, labels) => {
  const parts = [1, 2, 3, 4, 5].map(count => (income * count) / 6);
  expect(parts.map(amount => scaleLabel(amount))).toEqual(labels);
});

test('a share has a tick for each step that it has begun, and room for its words', () => {
  const labels = (amount: number) => rulerTicks(amount, 1500, 1500).map(({ label }) => label);
  expect(labels(7500)).toEqual(['8k', '6k', '', '3k', '']);
  expect(labels(7500.01)).toHaveLength(6);
  // Three times 1200.05 is a trace more than it reads.
  expect(rulerTicks(3600.15, 1200.05, 1200.05)).toHaveLength(3);
  expect([1500, 1600, 7500].map(amount => rowHeight(amount, 1500, 58))).toEqual([58, 58, 240]);
});

test.each([
  [0.9, 'rgb(253, 133, 80)', 'rgb(246, 95, 48)'],
  [1, 'rgb(255, 146, 90)', 'rgb(250, 74, 52)'],
  [1.2, 'rgb(253, 133, 80)', 'rgb(233, 87, 44)'],
  [2.3, 'rgb(246, 95, 48)', 'rgb(156, 36, 19)'],
  [4, 'rgb(246, 95, 48)', 'rgb(106, 4, 4)'],
  [4.5, 'rgb(104, 3, 3)', 'rgb(104, 3, 3)'],
])('a budget of %d times the proposed one runs from %s to %s', (ratio, start, end) => {
  expect(changedRing(ratio).colors).toEqual([start, end]);
});
