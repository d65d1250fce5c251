import { useEffect, useState } from 'react';

/** The milliseconds until the deadline, counted down in whole seconds. */
export function useCountdown(deadline: number): number {
  const [now, setNow] = useState(Date.now);
  const remaining = Math.max(deadline - now, 0);

  useEffect(() => {
    if (remaining === 0) return;
    const timer = setTimeout(() => setNow(Date.now()), remaining % 1000 || 1000);
    return () => clearTimeout(timer);
  }, [remaining]);

  return remaining;
}

/** "09:58", to the nearest second */
export function getFormattedTime(milliseconds: number): string {
  const seconds = Math.round(milliseconds / 1000);
  return [Math.floor(seconds / 60), seconds % 60]
    .map(part => String(part).padStart(2, '0'))
    .join(':');
}
