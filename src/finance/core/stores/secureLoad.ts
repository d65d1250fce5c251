import { type DecryptedResponse, secureRequest } from '../gateway/secureRequest';
import type { Session } from '../session';
import { type SecureLoad, textOf, usualVerdict } from './secureLoads';

/** How a load or a save ended, for the screen that asked for it. */
export type StoreOutcome =
  | { ended: 'done' }
  /** The bank answered, but not with what was asked for; the store's error text says the same. */
  | { ended: 'refused'; text: string }
  /** Nothing usable came back; the error text may be an older one. */
  | { ended: 'failed' }
  /** A later load or the next start took its place: nothing was written, and there is nothing to show. */
  | { ended: 'overtaken' };

interface LoadCall {
  session: Session;
  fields?: Record<string, unknown>;
  save?: (reply: DecryptedResponse) => void;
  saveError?: (text: string) => void;
  /** False once a later load has taken this one's place. */
  isWanted?: () => boolean;
}

/** Runs one secure request and writes its outcome into the store that asked for it. */
export async function secureLoad(load: SecureLoad, call: LoadCall): Promise<StoreOutcome> {
  const { session, fields, save, isWanted = () => true } = call;
  const saveError = (text: string | undefined) => {
    if (text !== undefined && !session.ended) call.saveError?.(text);
  };

  const outcome = await secureRequest(session, load, fields, () => {
    if (load.clearsError) saveError('');
  });
  if (session.ended || !isWanted()) return { ended: 'overtaken' };
  if (outcome.ended === 'stopped') return { ended: 'failed' };
  if (outcome.ended === 'problem') {
    if (load.showsProblem) saveError(outcome.problem.kind);
    return { ended: 'failed' };
  }

  const { reply } = outcome;
  const verdict = reply ? (load.judge ?? usualVerdict)(reply) : 'other';
  if (reply && verdict === 'success') return written(load.url, () => save?.(reply));
  const text = verdict === 'refusal' ? textOf(reply) : load.otherText?.(reply);
  saveError(text);
  return text ? { ended: 'refused', text } : { ended: 'failed' };
}

/** Writes a reply into its store. One that the models refuse ends the load as failed. */
export function written(url: string, write: () => void): StoreOutcome {
  try {
    write();
    return { ended: 'done' };
  } catch {
    console.error(`The reply of ${url} doesn't fit its records`);
    return { ended: 'failed' };
  }
}
