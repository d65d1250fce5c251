import { readRecord, recordOf, textOf, textsOf } from '../../../common/reading';
import type { Session } from '../session';
import { settings } from '../settings';
import { renewRefusedToken } from './accessToken';
import { DEFAULT_API_CONFIG } from './endpoints';
import { exchange, type GeneralApiProblem, getGeneralApiProblem } from './exchange';
import { withHostKey } from './hostKey';

export interface SecureOperation {
  /** The key that the host gets before the request. */
  requestKey: string;
  /** Absolute, or relative to the feature's address at the gateway. */
  url: string;
  /** Names the sender to the host when it decrypts the reply. */
  tag: string;
  /** Milliseconds until its exchange counts as lost, where the usual ones are too few. */
  timeout?: number;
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
    if (!(await renewRefusedToken(session))) return { ended: 'stopped' };
    const sealed = await seal(session, operation.requestKey, plainBody);
    if (!sealed || session.ended) return { ended: 'stopped' };
    sending();
    const envelope: SecureRequestEnvelope = {
      requestId: '',
      service: '',
      encryptedKey: sealed.encryptedKey,
      oaepHashingAlgorithm: 'NONE',
      iv: '',
      encryptedData: sealed.encryptedData,
      clientInfo: '',
      optionalParam: session.accessToken,
    };
    const answer = await getAPiResponse(operation.url, envelope, operation.timeout);
    if (!answer) return { ended: 'stopped' };
    if ('problem' in answer) {
      const { problem } = answer;
      if (problem.kind === 'unauthorized') session.refusedToken = envelope.optionalParam;
      return { ended: 'problem', problem };
    }
    return await open(session, answer.body, operation.tag);
  } catch {
    if (!session.ended) console.error(`The host failed while it handled ${operation.url}`);
    return { ended: 'stopped' };
  }
}

type Sealed = Pick<SecureRequestEnvelope, 'encryptedKey' | 'encryptedData'>;

function seal(session: Session, key: string, plainBody: string): Promise<Sealed | undefined> {
  return withHostKey(session, async ask => {
    if (!(await ask(host => host.setSessionKey(key)))) return undefined;
    const encryptedData = textOf(await ask(host => host.getEncryptedData(plainBody)));
    const encryptedKey = textOf(await ask(host => host.getencryptionKey()));
    return encryptedData && encryptedKey ? { encryptedKey, encryptedData } : undefined;
  });
}

function open(session: Session, sealed: Sealed, tag: string): Promise<SecureOutcome> {
  return withHostKey(session, async ask => {
    const replyKey = await ask(host => host.getDecryptedKey(sealed.encryptedKey));
    const currentKey = replyKey && (await ask(host => host.setSessionKey(replyKey)));
    if (!currentKey) return { ended: 'stopped' };
    const { encryptedData } = sealed;
    const plain =
      encryptedData && (await ask(host => host.getDecrytedData(encryptedData, currentKey, tag)));
    if (!plain) return { ended: 'answered' };
    const reply = readRecord(plain);
    return reply ? { ended: 'answered', reply } : { ended: 'stopped' };
  });
}

/** Posts an envelope to the gateway; nothing when the answer has no body. */
export async function getAPiResponse(
  url: string,
  envelope: SecureRequestEnvelope,
  timeout?: number,
): Promise<{ problem: GeneralApiProblem } | { body: Sealed } | undefined> {
  const sent = Date.now();
  const reply = await exchange({
    url: /^https?:/.test(url) ? url : `${DEFAULT_API_CONFIG.url}/${url}`,
    method: 'POST',
    headers: { apikey: settings.gatewayKey, 'Content-Type': 'application/json' },
    body: envelope,
    timeout,
  });
  const problem = reply.ok ? null : getGeneralApiProblem(reply);
  if (problem) return { problem };
  const body = recordOf(reply.data);
  if (!body) return undefined;
  console.info(`${url} answered after ${(Date.now() - sent) / 1000} s`);
  return { body: textsOf(body, 'encryptedKey', 'encryptedData') };
}
