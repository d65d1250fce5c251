import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { takeTurn } from './overlayTurns';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('an overlay waits until the former has gone, and one that was withdrawn never shows', () => {
  const shown: string[] = [];
  const closeFirst = takeTurn(() => shown.push('first'));
  const closeSecond = takeTurn(() => shown.push('second'));
  const closeThird = takeTurn(() => shown.push('third'));
  expect(shown).toEqual(['first']);

  closeSecond();
  closeFirst();
  closeFirst();
  expect(shown).toEqual(['first']);

  vi.runAllTimers();
  expect(shown).toEqual(['first', 'third']);

  closeThird();
  const closeFourth = takeTurn(() => shown.push('fourth'));
  expect(shown).toEqual(['first', 'third']);
  vi.runAllTimers();
  expect(shown).toEqual(['first', 'third', 'fourth']);
  closeFourth();
  vi.runAllTimers();
});
