import { expect, test } from 'vitest';
import { scoreBand, scoreBands } from './creditScore';

test.each([
  [851, 'Excellent'],
  [850, 'Good'],
  ['701', 'Fair'],
  ['', 'Bad'],
  ['unknown', undefined],
  [undefined, undefined],
])('a credit score of %s is called %s', (score, word) => {
  const band = scoreBand(score);
  expect(band === undefined ? undefined : scoreBands[band]?.word).toBe(word);
});
