import { useEffect } from 'react';
import { gaRentTrackView } from './analytics';
import { restartSessionExpiry } from './keeper';

/** When a screen opens, the customer is active, and the host hears of the view. */
export function useScreenView(screenName: string): void {
  useEffect(() => {
    restartSessionExpiry();
    gaRentTrackView(screenName);
  }, [screenName]);
}
