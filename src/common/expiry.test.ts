import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createExpiry } from './expiry';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a session that ran out while the phone slept ends instead of starting again', () => {
  const expired = vi.fn();
  const expiry = createExpiry(expired);
  expect(expiry.restart(60_000)).toBe(true);
  vi.setSystemTime(Date.now() + 60_000);
  expect(expiry.restart(60_000)).toBe(false);
  expect(expiry.restart(60_000)).toBe(false);
  vi.advanceTimersByTime(120_000);
  expect(expired).toHaveBeenCalledOnce();

  expiry.stop();
  expect(expiry.restart(60_000)).toBe(true);
});
