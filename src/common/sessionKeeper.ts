import { createExpiry } from './expiry';

export interface SessionKeeper {
  /**
   * Begins the pings; the first one goes out after `pingSeconds`. What comes back ends them when the screen goes, unless
   * the host has started the program anew by then.
   */
  start: () => () => void;
  /** The customer or a request was active: the whole idle time runs again. */
  touch: () => void;
  /** Ends pings and expiry, when the customer leaves. */
  stop: () => void;
}

/**
 * Keeps the host's session alive while a feature is in use, and ends it when nothing has happened for
 * `idleSeconds`. Requests may end after the customer has left: once stopped or expired, a late
 * `touch` arms nothing until the next `start`.
 */
export function createSessionKeeper(options: {
  pingSeconds: number;
  idleSeconds: number;
  ping: () => void;
  expired: () => void;
}): SessionKeeper {
  let pings: ReturnType<typeof setInterval> | undefined;
  const expiry = createExpiry(expire);

  function start() {
    stop();
    const own = setInterval(options.ping, options.pingSeconds * 1000);
    pings = own;
    return () => {
      if (pings === own) stop();
    };
  }

  function touch() {
    if (pings !== undefined) expiry.restart(options.idleSeconds * 1000);
  }

  function stop() {
    clearInterval(pings);
    expiry.stop();
    pings = undefined;
  }

  function expire() {
    stop();
    options.expired();
  }

  return { start, touch, stop };
}
