import { calls } from '../host/bridge';
import type { StartChoice } from '../host/choice';
import { events } from '../host/events';
import { pressBack } from './backKey';
import { device } from './device';
import { files } from './files';
import { answerNext, requests } from './network';
import { endWebPages } from './webView';

/** What tests and the host's page hold of the running phone. */
export const simulator = {
  events,
  calls,
  requests,
  device,
  files,
  pressBack,
  answerNext,
  endWebPages,
  /** Opens a route that no button reaches. */
  async open(route: string, params?: object) {
    const { openRoute } = await import('./navigation');
    await openRoute(route, params);
  },
  /** Ends the program as the host does when the customer signs out. */
  end() {},
  /** Starts the program once more while the host keeps it loaded, for another customer if asked. */
  async restart(_changes: Partial<StartChoice> = {}) {},
};

declare global {
  interface Window {
    simulator: typeof simulator;
  }
}
