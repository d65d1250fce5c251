import { readRecord } from '../../common/reading';
import type { HostParams, StartProps } from './hostParams';
import { Globals, isBusinessHost, restartSession, sessionFacts } from './session';
import { restart, setBankAccounts, setZelmarquinParams } from './store/actions';
import { store } from './store/store';

/**
 * Begins a customer's session: clears what a former start left, since the host may keep the program
 * loaded, and writes down what the host says.
 */
export function startSession({ zelmarquinParams }: StartProps): HostParams {
  const host: HostParams = readRecord(zelmarquinParams) ?? {};
  restartSession();
  Object.assign(Globals, sessionFacts(host));
  store.dispatch(restart());
  store.dispatch(setZelmarquinParams(host));
  if (isBusinessHost()) store.dispatch(setBankAccounts(hostAccounts(host)));
  return host;
}

/** The debit accounts that the business host gives. */
export const hostAccounts = ({ AccountNumbers }: HostParams) =>
  (AccountNumbers ?? []).map(acctNo => ({ acctNo }));
