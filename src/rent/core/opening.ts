import { useEffect, useRef } from 'react';
import { gaRentTrackView } from './analytics';
import { restartSessionExpiry } from './keeper';

/** When a screen opens, the customer is active, and the host hears of the view. */
export function useScreenView(screenName: string): void {
  useEffect(() => {
    restartSessionExpiry();
    gaRentTrackView(screenName);
  }, [screenName]);
}

/** Runs once the screen has all but slid in, so that loading doesn't make the slide stutter. */
export function useWhenOpened(run: () => void): void {
  const first = useRef(run);
  useEffect(() => {
    const timer = setTimeout(() => first.current(), 300);
    return () => clearTimeout(timer);
  }, []);
}
