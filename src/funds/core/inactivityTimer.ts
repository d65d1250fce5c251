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
  let expiry: ReturnType<typeof setTimeout> | undefined;

  function stop() {
    tellHost('reset');
    clearTimeout(expiry);
  }

  function restart() {
    stop();
    // A phone that suspended the program fires an overdue timer as soon as it runs again.
    expiry = setTimeout(() => {
      tellHost('timeout');
      expired();
    }, delay());
  }

  return { restart, stop };
}
