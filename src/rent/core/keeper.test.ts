import { Alert, AppState } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { phoneAlert } from '../../common/phoneAlert';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { leaveToHost, restartSessionExpiry, sessionEnd, startSessionTimer } from './keeper';
import { rentSession, restartRentSession } from './session';

const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
const ping = vi.spyOn(HostNativeLibrary, 'extendSession').mockImplementation(() => {});
const leave = vi.spyOn(HostNativeLibrary, 'sendIntent').mockImplementation(() => {});

beforeEach(() => {
  vi.useFakeTimers();
  startSessionTimer();
  restartSessionExpiry();
});

afterEach(() => {
  vi.clearAllTimers();
  vi.useRealTimers();
  vi.clearAllMocks();
});

test('activity after 359 seconds moves the expiry to 719', () => {
  vi.advanceTimersByTime(359_000);
  restartSessionExpiry();
  vi.advanceTimersByTime(359_000);
  expect(alert).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  expect(alert).toHaveBeenCalledOnce();
  expect(alert.mock.lastCall?.[0]).toBe('Session Expired');

  const pings = ping.mock.calls.length;
  vi.advanceTimersByTime(600_000);
  expect(ping).toHaveBeenCalledTimes(pings);
  alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(leave).toHaveBeenCalledExactlyOnceWith('retunIntent');
});

test('on Android, nothing takes the place of the news that the session has run out', async () => {
  const state = vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  const listening = vi.spyOn(AppState, 'addEventListener');
  restartSessionExpiry();
  phoneAlert('Failure', 'The bank has refused it.');
  vi.setSystemTime(Date.now() + 360_000);
  state.mockReturnValue('active');
  for (const [, listener] of listening.mock.calls) listener('active');
  await Promise.resolve();
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Session Expired']);
});

test('a request that ends after the customer has left wakes nothing', () => {
  leaveToHost();
  restartSessionExpiry();
  vi.advanceTimersByTime(720_000);
  expect(ping).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});

test('a screen that goes ends its own session, and not that of the next start', () => {
  const endFormer = sessionEnd();
  restartRentSession();
  endFormer();
  expect(rentSession.isOver).toBe(false);
  sessionEnd()();
  expect(rentSession.isOver).toBe(true);
});
