import { useEffect, useRef } from 'react';

/** Runs once the screen has all but slid in, so that loading doesn't make the slide stutter. */
export function useWhenOpened(run: () => void): void {
  const first = useRef(run);
  useEffect(() => {
    const timer = setTimeout(() => first.current(), 300);
    return () => clearTimeout(timer);
  }, []);
}
