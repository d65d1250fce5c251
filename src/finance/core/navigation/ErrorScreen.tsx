import { useEffect, useRef } from 'react';
import { trackEvent } from '../analytics';
import { useStores } from '../stores/StoreContext';
import { FailurePage } from './FailurePage';

/** Takes the place of screens that can’t be drawn, and reports why. */
export function ErrorScreen({ error, onRestart }: { error: unknown; onRestart: () => void }) {
  const { userData } = useStores().curatedStore;
  const isReported = useRef(false);

  useEffect(() => {
    if (isReported.current) return;
    isReported.current = true;
    const message = error instanceof Error ? error.message : '';
    const event = {
      EventCategory: 'Plentora',
      EventAction: 'error_screen_load',
      screen_name: 'ErrorPage',
      ...(message && { EventLabel: message }),
    };
    trackEvent('custom_event', event, userData, { withSegment: message !== '' });
  }, [error, userData]);

  return <FailurePage onRestart={onRestart} />;
}
