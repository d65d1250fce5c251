import type { AnalyticsEvent } from '../../shell/analyticsEvent';
import { rentEventNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from './analytics';
import { rentStore } from './store';

type EventName = keyof typeof rentEventNames;

/** The names of the tenant's events that have a counterpart for the owner: RENTED becomes OWNED. */
export type SideEventName = {
  [Name in EventName]: Name extends `${infer Start}RENTED${infer End}`
    ? `${Start}OWNED${End}` extends EventName
      ? Name
      : never
    : never;
}[EventName];

/** The event of the side shown. */
export function sideEvent(name: SideEventName): AnalyticsEvent {
  const { isTenant } = rentStore.read();
  return rentEventNames[isTenant ? name : (name.replace('RENTED', 'OWNED') as EventName)];
}

export function trackSideEvent(name: SideEventName): void {
  gaRentTrackEvent(sideEvent(name));
}
