import { mainBridge } from './hostBridge';
import type { UserData } from './userData';

/** What a screen or card reports. Its own fields, such as a month, come after the label. */
export interface AnalyticsEvent {
  EventCategory: string;
  EventAction?: string;
  screen_name: string;
  EventLabel?: string;
  [field: string]: string | number | undefined;
}

/** Reports a tap ("custom_event") or a screen shown ("open_screen") to the host's analytics. */
export function trackEvent(
  name: 'custom_event' | 'open_screen',
  event: AnalyticsEvent,
  userData: UserData,
  { withSegment = false } = {},
): void {
  const payload = {
    ...event,
    login_status: userData.loginStatus,
    user_id: userData.FedID,
    client_id: userData.clientID,
    ...(withSegment && { segment: userData.userSegment }),
  };
  mainBridge()?.trackGTMTap(name, JSON.stringify(payload));
}

/** A text of the bank as labels of events have it: "Save & invest" is "Save_&_Invest". */
export function eventLabelCase(text = ''): string {
  return text
    .toLowerCase()
    .replace(/(^|\W)(\w)/g, (_, before: string, first: string) => before + first.toUpperCase())
    .replace(/\s+/g, '_');
}

/** What came in, went out or was invested, as reports name it. */
export const kindNames = {
  income: 'Income',
  expense: 'Expenses',
  investment: 'Investment',
} as const;
