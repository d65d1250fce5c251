import { type JsonRecord, recordOf, textOf, textsOf } from '../../common/reading';
import { hasBroken, type JsonRequest, requestJson } from '../../common/request';
import { OlaConfig } from './config';
import { OlaUtil } from './session';

/**
 * How a request to the bank or to the cab operator ended; nothing is thrown. Where an answer `isLost`,
 * no clear answer came back, and what was asked for may have been done all the same.
 */
export type CabAnswer<Body> =
  | { ok: true; body: Body; message: string }
  | { ok: false; isLost: boolean; code: string; message: string };

/** Takes what the program needs from a reply; nothing when it isn't there. */
type Read<Body> = (value: unknown) => Body | undefined;

const unreadable = 'Error while fetching details, Please try again';
/** For a refusal that gives no reason. */
const noReason = 'Please try again';

/** Posts to the bank's cab back end, whose replies say with a code how it went. */
export async function askBank<Body>(
  route: string,
  body: object,
  read: Read<Body>,
): Promise<CabAnswer<Body>> {
  const { authToken } = OlaUtil.authObj ?? {};
  const reply = await exchange({
    url: OlaConfig.URL.QorviOlaRoot + route,
    method: 'POST',
    headers: authToken ? { Authorization: authToken } : {},
    body,
    timeout: OlaConfig.bankTimeout,
  });
  if (typeof reply === 'string') return lost(reply);
  const { code, message } = textsOf(reply.status, 'code', 'message');
  if (!code) return lost(unreadable);
  if (code !== '200') {
    return { ok: false, isLost: false, code, message: message || noReason };
  }
  // "Done" without its result may have been done all the same.
  const result = read(reply.body);
  return result === undefined ? lost(unreadable) : { ok: true, body: result, message };
}

/** The same for what books or stores: a server that broke on its way may have done it. */
export const storeAtBank = <Body>(route: string, body: object, read: Read<Body>) =>
  unlessBroken(askBank(route, body, read));

/** A server that broke has said nothing clear. */
export async function unlessBroken<Body>(
  asked: Promise<CabAnswer<Body>>,
): Promise<CabAnswer<Body>> {
  const answer = await asked;
  return !answer.ok && hasBroken(answer.code) ? { ...answer, isLost: true } : answer;
}

/** What stands above the doubt: a server that broke may have refused it all the same, and then this is why. */
export function wordsOf({ code, message }: { code: string; message: string }): string {
  return hasBroken(code) && message !== noReason ? `${message}\n\n` : '';
}

type Query = Record<string, string | number | undefined>;

/** Reads from the cab operator. In place of any reply it may send an error with a code and a message. */
export async function askOperator<Body>(
  route: string,
  query: Query,
  read: Read<Body>,
  timeout: number = OlaConfig.operatorTimeout,
): Promise<CabAnswer<Body>> {
  const { olaXappToken = '', olaCustAuthToken = '' } = OlaUtil.authObj ?? {};
  const reply = await exchange({
    url: withQuery(OlaConfig.URL.olaRoot + route, query),
    headers: { 'x-app-token': olaXappToken, Authorization: olaCustAuthToken },
    timeout,
  });
  if (typeof reply === 'string') return lost(reply);
  const [code, message] = [textOf(reply.code), textOf(reply.message)];
  if (code && message) return { ok: false, isLost: false, code, message };
  const result = read(reply);
  if (result !== undefined) return { ok: true, body: result, message };
  return { ok: false, isLost: reply.status !== 'FAILURE', code: 'Error', message: unreadable };
}

/** The reply, whatever its HTTP status, or what went wrong. A late one for a former customer is none. */
async function exchange(request: JsonRequest): Promise<JsonRecord | string> {
  const customer = OlaUtil.userIntentData;
  const outcome = await requestJson(request);
  if (!outcome.ok || customer !== OlaUtil.userIntentData) return 'Please check network connection.';
  return recordOf(outcome.body) ?? unreadable;
}

function lost(message: string): CabAnswer<never> {
  return { ok: false, isLost: true, code: '333', message };
}

/** The address with the values that are given, in alphabetical order. */
export function withQuery(address: string, query: Query): string {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
  return pairs.length > 0 ? `${address}?${pairs.sort().join('&')}` : address;
}
