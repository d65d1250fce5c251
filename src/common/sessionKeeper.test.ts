import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createSessionKeeper } from './sessionKeeper';

const ping = vi.fn();
const expired = vi.fn();
const seconds = (count: number) => vi.advanceTimersByTime(count * 1000);

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.resetAllMocks();
});

function keeper() {
  return createSessionKeeper({ pingSeconds: 90, idleSeconds: 360, ping, expired });
}

test('a second start still sends one ping every 90 seconds, also when the screen of the first goes', () => {
  const session = keeper();
  const stopFirst = session.start();
  session.start();
  stopFirst();
  seconds(89);
  expect(ping).not.toHaveBeenCalled();
  seconds(91);
  expect(ping).toHaveBeenCalledTimes(2);
});

test('a start that the host makes after a pause has its whole time', () => {
  const session = keeper();
  session.start();
  session.touch();
  // Suspended, with its timers.
  vi.setSystemTime(Date.now() + 400_000);
  session.start();
  session.touch();
  seconds(359);
  expect(expired).not.toHaveBeenCalled();
});

test('the session expires once, a whole idle time after the last activity', () => {
  const session = keeper();
  session.start();
  session.touch();
  seconds(359);
  session.touch();
  seconds(359);
  expect(expired).not.toHaveBeenCalled();
  seconds(1);
  expect(expired).toHaveBeenCalledTimes(1);

  ping.mockClear();
  session.touch();
  seconds(1000);
  expect(ping).not.toHaveBeenCalled();
  expect(expired).toHaveBeenCalledTimes(1);
});

test('a request that ends after the customer has left expires nothing; the next start does again', () => {
  const session = keeper();
  session.start();
  session.touch();
  session.stop();
  session.touch();
  seconds(1000);
  expect(ping).not.toHaveBeenCalled();
  expect(expired).not.toHaveBeenCalled();

  session.start();
  session.touch();
  seconds(360);
  expect(expired).toHaveBeenCalledTimes(1);
});
