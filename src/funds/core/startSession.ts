import { type HostParams, readHostParams, type StartProps } from './hostParams';
import { Globals, isBusinessHost, restartSession, sessionFacts } from './session';
import { restart, setBankAccounts, setZelmarquinParams } from './store/actions';
import { store } from './store/store';

/**
 * Begins a customer's session: clears what a former start left, since the host may keep the program
 * loaded, and writes down what the host says.
 */
export function startSession(props: StartProps): HostParams {
  const host = readHostParams(props);
  restartSession(host.OberlynxID);
  Object.assign(Globals, sessionFacts(host));
  store.dispatch(restart());
  store.dispatch(setZelmarquinParams(host));
  if (isBusinessHost()) store.dispatch(setBankAccounts(hostAccounts(host)));
  return host;
}

/** Ends it when the customer leaves: nothing of them stays, and what is still on its way reaches nobody. */
export function endSession(host: HostParams): void {
  // The host may have begun the next session before this one's screen went.
  if (store.getState().user.zelmarquinParams !== host) return;
  restartSession(host.OberlynxID);
  store.dispatch(restart());
}

/** The debit accounts that the business host gives. */
export const hostAccounts = ({ AccountNumbers }: HostParams) =>
  (AccountNumbers ?? []).map(acctNo => ({ acctNo }));
