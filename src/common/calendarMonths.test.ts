import { expect, test } from 'vitest';
import { isOffered, monthBeside, openingMonth, weeksOf, yearsOf } from './calendarMonths';

test('only the named days of a month between the bounds are offered, the bounds included', () => {
  const offered = { earliest: '2026-01-05', latest: '2026-03-15', daysOfMonth: [5, 15] };
  const days = ['2026-01-04', '2026-01-05', '2026-01-06', '2026-02-15', '2026-03-15', '2026-04-05'];
  expect(days.filter(day => isOffered(day, offered))).toEqual([
    '2026-01-05',
    '2026-02-15',
    '2026-03-15',
  ]);
});

test('months change up to those of the bounds, also through one without an offered day', () => {
  const offered = { earliest: '2026-01-31', latest: '2026-03-01', daysOfMonth: [31, 1] };
  expect(monthBeside('2026-01-01', -1, offered)).toBeUndefined();
  expect(monthBeside('2026-01-01', 1, { ...offered, daysOfMonth: [31] })).toBe('2026-02-01');
  expect(monthBeside('2026-02-01', 1, offered)).toBe('2026-03-01');
  expect(monthBeside('2026-03-01', 1, offered)).toBeUndefined();
  expect(monthBeside('2026-02-01', -1, offered)).toBe('2026-01-01');
  expect(openingMonth('2025-12-24', offered)).toBe('2026-01-01');
  expect(openingMonth('2030-12-24', offered)).toBe('2026-03-01');
});

test('a month fills whole weeks from the first weekday on', () => {
  const sundays = weeksOf('2026-02-01', 0);
  expect(sundays).toHaveLength(4);
  expect(sundays[0]?.[0]).toBe('2026-02-01');

  const mondays = weeksOf('2026-02-01', 1);
  expect(mondays).toHaveLength(5);
  expect(mondays[0]?.[0]).toBe('2026-01-26');
  expect(mondays[4]?.[6]).toBe('2026-03-01');
});

test('a date of birth reaches back as far as its bound', () => {
  const years = yearsOf('2026-01-01', { earliest: '1926-01-01', latest: '2026-01-01' });
  expect([years[0], years.at(-1), years.length]).toEqual([2026, 1926, 101]);
});
