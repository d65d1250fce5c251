import { AppState, type NativeEventSubscription } from 'react-native';

export interface Expiry {
  /** The whole time runs again. Once it is over it stays over until `stop`; tells whether it runs. */
  restart: (milliseconds: number) => boolean;
  stop: () => void;
}

/**
 * Ends a session after a time. A phone that suspends the program holds back its timers too, so the clock
 * is also read when the program shows again and at every restart: what is over can't be used on.
 */
export function createExpiry(expired: () => void): Expiry {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let resumed: NativeEventSubscription | undefined;
  let due = Number.POSITIVE_INFINITY;
  let isOver = false;

  function stop() {
    clearTimeout(timer);
    resumed?.remove();
    due = Number.POSITIVE_INFINITY;
    isOver = false;
  }

  function expire() {
    stop();
    isOver = true;
    expired();
  }

  const isDue = () => Date.now() >= due;

  function restart(milliseconds: number): boolean {
    if (isOver) return false;
    if (isDue()) {
      expire();
      return false;
    }
    stop();
    due = Date.now() + milliseconds;
    timer = setTimeout(expire, milliseconds);
    resumed = AppState.addEventListener('change', () => isDue() && expire());
    return true;
  }

  return { restart, stop };
}
