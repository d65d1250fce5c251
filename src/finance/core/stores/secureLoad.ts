import { isTurnedAway } from '../gateway/exchange';
import {
  type DecryptedResponse,
  type SecureOutcome,
  secureRequest,
} from '../gateway/secureRequest';
import type { Session } from '../session';
import { loadOrder } from './loadOrder';
import {
  generalMessage,
  refusalText,
  type SecureLoad,
  usualVerdict,
  type Verdict,
} from './secureLoads';

/** How a load or a save ended, for the screen that asked for it. */
export type StoreOutcome =
  | { ended: 'done' }
  /** The bank answered, but not with what was asked for; the store's error text says the same. */
  | { ended: 'refused'; text: string }
  /** Nothing usable came back; the error text may be an older one. */
  | { ended: 'failed' }
  /** Nobody knows whether the bank has changed what it was asked to change. */
  | { ended: 'unknown' }
  /** A later load or the next start took its place: nothing was written, and there is nothing to show. */
  | { ended: 'overtaken' };

/** The sentence for a customer to whom nothing else can be shown; empty when all went well. */
export function failureText(outcome: StoreOutcome | undefined): string {
  if (outcome?.ended === 'refused') return outcome.text;
  return outcome?.ended === 'failed' || outcome?.ended === 'unknown' ? generalMessage : '';
}

/** The same for a page that has nothing to show, however the load ended; empty while it is on its way. */
export function absenceText(outcome: StoreOutcome | undefined): string {
  return outcome ? failureText(outcome) || generalMessage : '';
}

interface LoadCall<Records> {
  session: Session;
  fields?: Record<string, unknown>;
  /** Takes all that the store keeps from a reply, and throws when any of it doesn't fit. */
  read?: (reply: DecryptedResponse) => Records;
  save?: (records: Records) => void;
  saveError?: (text: string) => void;
}

/** Runs one secure request and writes its outcome into the store that asked for it. */
export async function secureLoad<Records>(
  load: SecureLoad,
  { session, fields, read, save, saveError }: LoadCall<Records>,
): Promise<StoreOutcome> {
  const order = loadOrder(session, load);
  let isSent = false;
  const outcome = await secureRequest(session, load, fields, () => {
    isSent = true;
    if (load.clearsError) saveError?.('');
  });
  const reply = outcome.ended === 'answered' ? outcome.reply : undefined;
  const isSuccess = reply !== undefined && verdictOf(load, reply) === 'success';
  const brought = isSuccess ? readWhole(load.url, () => read?.(reply) as Records) : undefined;

  const counts = brought ? order.mayStore() : order.isLatest();
  if (session.ended || !counts) return { ended: 'overtaken' };
  if (brought) {
    save?.(brought.records);
    order.stored();
    return { ended: 'done' };
  }
  const text = errorText(load, outcome);
  if (text !== undefined) saveError?.(text);
  if (load.isSave && isSent && !isClear(outcome)) return { ended: 'unknown' };
  return text && outcome.ended === 'answered' ? { ended: 'refused', text } : { ended: 'failed' };
}

/** Whether the bank itself has spoken, or the gateway has turned the request away. */
function isClear(outcome: SecureOutcome): boolean {
  if (outcome.ended === 'answered') return typeof outcome.reply?.statusCode === 'number';
  return outcome.ended === 'problem' && isTurnedAway(outcome.problem);
}

function verdictOf(load: SecureLoad, reply?: DecryptedResponse): Verdict {
  return reply ? (load.judge ?? usualVerdict)(reply) : 'other';
}

/** What a load that brought nothing leaves as the error text; nothing leaves the text as it was. */
function errorText(load: SecureLoad, outcome: SecureOutcome): string | undefined {
  if (outcome.ended === 'problem' && load.showsProblem) return outcome.problem.kind;
  if (outcome.ended !== 'answered') return undefined;
  const verdict = verdictOf(load, outcome.reply);
  if (verdict === 'success') return undefined;
  return verdict === 'refusal' ? refusalText(outcome.reply) : load.otherText?.(outcome.reply);
}

/** What a reply brings, all of it read before any is stored; nothing when a part doesn't fit. */
export function readWhole<Records>(
  url: string,
  read: () => Records,
): { records: Records } | undefined {
  try {
    return { records: read() };
  } catch {
    console.error(`The reply of ${url} doesn't fit its records`);
    return undefined;
  }
}
