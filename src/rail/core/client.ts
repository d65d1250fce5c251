import { type JsonRecord, recordOf } from '../../common/reading';
import { requestJson } from '../../common/request';
import { Constants } from '../../shell/constants';
import type { RailEnvelope } from './replies';
import { RailData } from './session';

/** What an operation ends with when nothing readable came back; the back end never sends this code. */
export const lostReply: RailEnvelope = { status: { code: '333' } };

export interface RailRequest {
  method: 'GET' | 'POST';
  route: string;
  body?: object;
}

/** Sends a request with the current token and gives the reply, whatever its HTTP status. */
export async function sendToRail(request: RailRequest): Promise<RailEnvelope> {
  const reply = await fetchRecord(request);
  return isEnvelope(reply) ? reply : lostReply;
}

/** The same for a reply that needs no status. Nothing when no record came back. */
export async function fetchRecord(request: RailRequest): Promise<JsonRecord | undefined> {
  const { method, route, body } = request;
  const customer = RailData.userDtl;
  const outcome = await requestJson({
    url: Constants.URL.root + route,
    method,
    headers: route === '/auth' ? {} : tokenHeader(),
    body,
    timeout: Constants.responseTimeout,
  });
  if (customer !== RailData.userDtl) return undefined;
  renewToken(outcome.headers);
  const reply = outcome.ok ? recordOf(outcome.body) : undefined;
  if (outcome.status !== 401 && recordOf(reply?.status)?.code !== '401') return reply;
  // The token has run out: nothing was done, and the next request signs in anew.
  RailData.isAuthenticated = false;
  return { status: { code: '401' } };
}

/** The header that the rail back end asks for; none before it has named one. */
export function tokenHeader(): Record<string, string> {
  const { tokenName, prefix, token } = RailData.tokenInfo;
  return tokenName ? { [tokenName]: prefix + token } : {};
}

/** Also an answer that can't be read may carry a new token: the old one is worth nothing then. */
function renewToken(headers?: Headers) {
  const { tokenInfo } = RailData;
  const renewed = tokenInfo.tokenName && headers?.get(tokenInfo.tokenName);
  if (renewed) tokenInfo.token = renewed;
}

function isEnvelope(reply?: JsonRecord): reply is RailEnvelope {
  const code = recordOf(reply?.status)?.code;
  return typeof code === 'string' && code !== '';
}
