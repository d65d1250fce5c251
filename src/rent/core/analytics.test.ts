import { expect, test, vi } from 'vitest';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEventPromise, gaRentTrackViewPromise } from './analytics';
import { rentSession } from './session';

vi.mock('react-native', () => ({
  Platform: { OS: 'android' },
  NativeModules: { HostNativeLibrary: { trackView: vi.fn(), trackEvent: vi.fn() } },
}));

test.each([
  ['Harlune', '/SCV/Harlune-Android/rent/PayRent'],
  ['KALVO', '/SCV/Kalvo-Android/rent/PayRent'],
  ['', '/SCV/Kalvo-Android/rent/PayRent'],
])('a view in the host "%s" is reported as %s', async (from, path) => {
  rentSession.user.from = from;
  expect(await gaRentTrackViewPromise('PayRent')).toBe(true);
  expect(HostNativeLibrary.trackView).toHaveBeenLastCalledWith(path);
});

test('a report that the host refuses never fails the screen', async () => {
  vi.mocked(HostNativeLibrary.trackEvent).mockImplementation(() => {
    throw new Error('no analytics');
  });
  expect(await gaRentTrackEventPromise(rentEventNames.CLICK_TO_ENROLL)).toBe(false);
  expect(HostNativeLibrary.trackEvent).toHaveBeenCalledWith(
    'Owned_Properties',
    'Sorvex Merchant Registration',
    'Click to Enroll',
    '0',
  );
});
