import { expect, test } from 'vitest';
import { dateText, filled } from './formats';
import { changesFrom, rangeStart } from './ranges';

test('names that come with the data can add no markup', () => {
  const point = { fundName: '<img src=x onerror=alert(1)> & "Sons"', y: 12.345 };
  const text = filled('<b>{point.fundName}</b>: {point.y:.1f}% of {point.missing}{series.name}', {
    point,
  });
  expect(text).toBe('<b>&lt;img src=x onerror=alert(1)&gt; &amp; &quot;Sons&quot;</b>: 12.3% of ');
  expect(filled('{point.y}', { point }, 2)).toBe('12.35');
  expect(filled(null, {})).toBe('');
});

test('a day reads as its format says', () => {
  expect(dateText('%A, %b %d, %Y', Date.UTC(2024, 2, 5))).toBe('Tuesday, Mar 05, 2024');
});

test('a stretch of time ends with the last value and never begins before the first', () => {
  const [first, last] = [Date.UTC(2023, 0, 1), Date.UTC(2024, 2, 31)];
  const cases = [
    [{ type: 'month', count: 1 }, '2024-02-29'],
    [{ type: 'week', count: 13 }, '2023-12-31'],
    [{ type: 'ytd' }, '2024-01-01'],
    [{ type: 'year', count: 5 }, '2023-01-01'],
    [{ type: 'all' }, '2023-01-01'],
  ] as const;
  for (const [range, day] of cases) {
    const start = rangeStart({ text: '', ...range }, first, last);
    expect(dateText('%Y-%m-%d', start), range.type).toBe(day);
  }
});

test('prices compare as changes from the first one in sight', () => {
  expect(
    changesFrom(2, [
      [1, 50],
      [2, 100],
      [3, null],
      [4, 125],
    ]),
  ).toEqual([
    [1, -50],
    [2, 0],
    [3, null],
    [4, 25],
  ]);
});
