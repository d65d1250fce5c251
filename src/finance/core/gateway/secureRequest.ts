import { mainBridge } from '../hostBridge';
import type { Session } from '../session';
import { settings } from '../settings';
import { DEFAULT_API_CONFIG } from './endpoints';
import { exchange, type GeneralApiProblem, getGeneralApiProblem } from './exchange';

export interface SecureOperation {
  /** The key that the host gets before the request. */
  requestKey: string;
  /** Absolute, or relative to the feature's address at the gateway. */
  url: string;
  /** Names the sender to the host when it decrypts the reply. */
  tag: string;
}

export interface SecureRequestEnvelope {
  requestId: '';
  service: '';
  encryptedKey: string;
  oaepHashingAlgorithm: 'NONE';
  iv: '';
  encryptedData: string;
  clientInfo: '';
  /** The access token. */
  optionalParam: string | null;
}

/** The decrypted reply; the payload's members stand beside these. */
export interface DecryptedResponse {
  statusCode?: unknown;
  errorCode?: unknown;
  message?: unknown;
  [member: string]: unknown;
}

export type SecureOutcome =
  /** The reply is absent when the bank sent an empty one. */
  | { ended: 'answered'; reply?: DecryptedResponse }
  | { ended: 'problem'; problem: GeneralApiProblem }
  /** The host refused, or nothing readable came back. */
  | { ended: 'stopped' };

/**
 * Sends the customer record with the added fields so that only the host and the bank can read it, and
 * opens the reply. `sending` runs once the request is sealed and about to go out.
 */
export async function secureRequest(
  session: Session,
  operation: SecureOperation,
  fields: Record<string, unknown> = {},
  sending: () => void = () => {},
): Promise<SecureOutcome> {
  const plainBody = JSON.stringify({ ...session.userRecord, ...fields });
  try {
    const sealed = await seal(operation.requestKey, plainBody);
    if (!sealed) return { ended: 'stopped' };
    sending();
    const answer = await getAPiResponse(operation.url, {
      requestId: '',
      service: '',
      encryptedKey: sealed.encryptedKey,
      oaepHashingAlgorithm: 'NONE',
      iv: '',
      encryptedData: sealed.encryptedData,
      clientInfo: '',
      optionalParam: session.accessToken,
    });
    if (!answer) return { ended: 'stopped' };
    if ('problem' in answer) return { ended: 'problem', problem: answer.problem };
    return await open(answer.body, operation.tag);
  } catch {
    console.error(`The host failed while it handled ${operation.url}`);
    return { ended: 'stopped' };
  }
}

let hostKeyFree: Promise<unknown> = Promise.resolve();

/**
 * The host holds one current key for all requests. Whoever sets it keeps the others out until its own
 * calls are through; the network lies outside, so that loads still run side by side.
 */
function withHostKey<Result>(calls: () => Promise<Result>): Promise<Result> {
  const result = hostKeyFree.then(calls);
  hostKeyFree = result.catch(() => {});
  return result;
}

function seal(requestKey: string, plainBody: string) {
  const host = mainBridge();
  if (!host) return undefined;
  return withHostKey(async () => {
    if (!(await host.setSessionKey(requestKey))) return undefined;
    const encryptedData = await host.getEncryptedData(plainBody);
    return { encryptedData, encryptedKey: await host.getencryptionKey() };
  });
}

interface SecureResponseEnvelope {
  encryptedKey?: string;
  encryptedData?: string;
}

async function open(
  { encryptedKey = '', encryptedData }: SecureResponseEnvelope,
  tag: string,
): Promise<SecureOutcome> {
  const host = mainBridge();
  if (!host) return { ended: 'stopped' };
  return withHostKey(async () => {
    const replyKey = await host.getDecryptedKey(encryptedKey);
    const currentKey = replyKey && (await host.setSessionKey(replyKey));
    if (!currentKey) return { ended: 'stopped' };
    const plain = encryptedData && (await host.getDecrytedData(encryptedData, currentKey, tag));
    const reply = typeof plain === 'string' && plain ? JSON.parse(plain) : plain;
    return { ended: 'answered', reply: reply || undefined };
  });
}

/** Posts an envelope to the gateway; nothing when the answer has no body. */
export async function getAPiResponse(
  url: string,
  envelope: SecureRequestEnvelope,
): Promise<{ problem: GeneralApiProblem } | { body: SecureResponseEnvelope } | undefined> {
  const sent = Date.now();
  const reply = await exchange({
    url: /^https?:/.test(url) ? url : `${DEFAULT_API_CONFIG.url}/${url}`,
    method: 'POST',
    headers: { apikey: settings.gatewayKey, 'Content-Type': 'application/json' },
    body: envelope,
  });
  const problem = reply.ok ? null : getGeneralApiProblem(reply);
  if (problem) return { problem };
  if (typeof reply.data !== 'object' || reply.data === null) return undefined;
  console.info(`${url} answered after ${(Date.now() - sent) / 1000} s`);
  return { body: reply.data };
}
