import { createExpiry } from '../../common/expiry';

/** Ends the program after a time without server traffic. At most one expiry is pending. */
export interface InactivityTimer {
  /** Something happened: the whole time runs again. The host hears of it too. */
  restart: () => void;
  stop: () => void;
}

export function createInactivityTimer({
  delay,
  tellHost,
  expired,
}: {
  /** Milliseconds, read at every restart. */
  delay: () => number;
  tellHost: (event: 'reset' | 'timeout') => void;
  expired: () => void;
}): InactivityTimer {
  const expiry = createExpiry(() => {
    tellHost('timeout');
    expired();
  });

  return {
    // Requests may still end after the expiry; the host must not take that for activity.
    restart() {
      if (expiry.restart(delay())) tellHost('reset');
    },
    stop() {
      tellHost('reset');
      expiry.stop();
    },
  };
}
