import { Platform } from 'react-native';
import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { HostNativeLibrary } from '../../shell/hostBridge';
import { isHarlune } from './hostApp';
import type { RentAnswer } from './reply';

/** Reports the view of a screen, named as in `rentScreenNames`. A failure never reaches the screen. */
export function gaRentTrackView(screenName: string): void {
  gaRentTrackViewPromise(screenName);
}

/** Reports a press or an outcome, an entry of `rentEventNames`. */
export function gaRentTrackEvent(event: AnalyticsEvent): void {
  gaRentTrackEventPromise(event);
}

/** Tells the host that the bank has answered, whatever it said. */
export async function reported<Answer extends RentAnswer>(
  sending: Promise<Answer>,
  answered: AnalyticsEvent,
): Promise<Answer> {
  const answer = await sending;
  if (answer.ended !== 'unanswered') gaRentTrackEvent(answered);
  return answer;
}

/** Tells whether the host took the report. */
export function gaRentTrackViewPromise(screenName: string): Promise<boolean> {
  const host = isHarlune() ? 'Harlune' : 'Kalvo';
  const system = Platform.OS === 'ios' ? 'iOS' : 'Android';
  return taken(() => HostNativeLibrary.trackView(`/SCV/${host}-${system}/rent/${screenName}`));
}

export function gaRentTrackEventPromise(event: AnalyticsEvent): Promise<boolean> {
  return taken(() => HostNativeLibrary.trackEvent(...event));
}

async function taken(report: () => unknown): Promise<boolean> {
  try {
    await report();
    return true;
  } catch {
    return false;
  }
}
