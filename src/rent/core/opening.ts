import { useEffect } from 'react';
import { gaRentTrackView } from './analytics';
import { restartSessionExpiry } from './keeper';

/**
 * When a screen opens, the customer is active, and the host hears of the view. Some screens have no name for
 * the host; with `false` nothing happens at all.
 */
export function useScreenView(screenName?: string | false): void {
  useEffect(() => {
    if (screenName === false) return;
    restartSessionExpiry();
    if (screenName) gaRentTrackView(screenName);
  }, [screenName]);
}
