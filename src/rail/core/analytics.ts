import { Platform } from 'react-native';
import { Constants } from '../../shell/constants';
import { HostNativeLibrary } from '../../shell/hostBridge';

type ScreenName = keyof typeof Constants.screenNames;
type EventName = keyof typeof Constants.eventNames;

export function gaTrackView(name: ScreenName) {
  const system = Platform.OS === 'ios' ? 'iOS' : 'Android';
  const path = `/SCV/Harlune-${system}/Melvarndashboard/railticket/${Constants.screenNames[name]}`;
  quietly(() => HostNativeLibrary.trackView(path));
}

export function gaTrackEvent(name: EventName) {
  quietly(() => HostNativeLibrary.trackEvent(...Constants.eventNames[name]));
}

export function cleverTapTrackEvent(eventname: string, facts: Record<string, unknown> = {}) {
  const event = JSON.stringify({ eventname, ...facts });
  quietly(() => HostNativeLibrary.triggerIRCTCCleverTapEvent(event));
}

export function appsFlyerTrackEvent(name: ScreenName) {
  if (Platform.OS !== 'android') return;
  quietly(() => HostNativeLibrary.triggerIRCTCAppsFlyerEvent(Constants.screenNames[name]));
}

/** A host that fails to take a report must not disturb the customer. */
function quietly(report: () => void) {
  try {
    report();
  } catch (error) {
    console.warn('The host took no report', error);
  }
}
