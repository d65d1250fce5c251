import { themeForSegment } from '../kit/theme';
import { type HostParams, readHostParams, type StartProps } from './hostParams';
import { Globals, isBusinessHost, restartSession, sessionFacts } from './session';
import { restart, setBankAccounts, setZelmarquinParams } from './store/actions';
import { store } from './store/store';

/**
 * Begins a customer's session: clears what a former start left, since the host may keep the program
 * loaded, and writes down what the host says. Gives back the theme of the customer's segment.
 */
export function startSession({ zelmarquinParams }: StartProps) {
  const host = readHostParams(zelmarquinParams);
  const theme = themeForSegment(host.Segment ?? '');
  restartSession();
  Object.assign(Globals, sessionFacts(host), { primaryColor: theme.colors.primary });
  store.dispatch(restart());
  store.dispatch(setZelmarquinParams(host));
  const accounts = hostAccounts(host);
  if (isBusinessHost() && accounts.length > 0) store.dispatch(setBankAccounts(accounts));
  return theme;
}

/** The debit accounts that the business host gives. */
export const hostAccounts = ({ AccountNumbers }: HostParams) =>
  (AccountNumbers ?? []).map(acctNo => ({ acctNo }));
