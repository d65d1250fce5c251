import { BankCopy } from '../../../common/bankCopy';
import { isTurnedAway } from '../gateway/exchange';
import {
  type DecryptedResponse,
  type SecureOutcome,
  secureRequest,
} from '../gateway/secureRequest';
import type { Session } from '../session';
import type { Environment } from './environment';
import type { RootStore } from './RootStore';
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
  /** The customer has left meanwhile: nothing was written, and there is nothing to show. */
  | { ended: 'overtaken' };

/** The same, with what was brought. */
type Answer<Records> =
  { ended: 'done'; records: Records } | Exclude<StoreOutcome, { ended: 'done' }>;

/** The sentence for a customer to whom nothing else can be shown; empty when all went well. */
export function failureText(outcome: StoreOutcome | undefined): string {
  if (outcome?.ended === 'refused') return outcome.text;
  return outcome?.ended === 'failed' || outcome?.ended === 'unknown' ? generalMessage : '';
}

interface LoadCall<Records> {
  fields?: Record<string, unknown>;
  /** Takes all that the store keeps from a reply, and throws when any of it doesn't fit. */
  read?: (reply: DecryptedResponse) => Records;
  saveError?: (text: string) => void;
}

/**
 * Gives a store its `bank`: the copy of what the bank has, which alone writes there what was loaded.
 * `bank.need()` brings the store itself, once it holds that.
 */
export function withBank<Store extends { environment: Environment }, Records>(
  store: Store,
  load: SecureLoad,
  { save, ...call }: LoadCall<Records> & { save: (records: Records) => void },
) {
  const bank = new BankCopy<Store, Answer<Records>, Record<string, unknown>>({
    // Each start has stores of its own.
    owner: () => store,
    ask: fields => secureLoad(store.environment.session, load, { ...call, fields }),
    keep: ({ records }) => save(records),
    read: () => store,
  });
  return { state: { bank } };
}

/** Changes something at the bank. Unless that is refused, what the stores have of it is old. */
export async function secureSave<Records>(
  stores: RootStore,
  load: SecureLoad,
  call: LoadCall<Records>,
): Promise<Answer<Records>> {
  const answer = await secureLoad(stores.BudgetStore.environment.session, load, call);
  if (answer.ended === 'done' || answer.ended === 'unknown') {
    for (const name of load.makesOld ?? []) {
      stores[name].outdate();
      stores[name].bank.changed();
    }
  }
  return answer;
}

/** Runs one secure request. Why it brought nothing becomes the error text of the store that asked. */
async function secureLoad<Records>(
  session: Session,
  load: SecureLoad,
  { fields, read, saveError }: LoadCall<Records>,
): Promise<Answer<Records>> {
  let isSent = false;
  const outcome = await secureRequest(session, load, fields, () => {
    isSent = true;
    if (load.clearsError) saveError?.('');
  });
  if (session.ended) return { ended: 'overtaken' };
  const reply = outcome.ended === 'answered' ? outcome.reply : undefined;
  if (reply && verdictOf(load, reply) === 'success') {
    const brought = readWhole(load.url, () => read?.(reply) as Records);
    if (brought) return { ended: 'done', ...brought };
  }
  const text = errorText(load, outcome);
  if (text !== undefined) saveError?.(text);
  if (load.makesOld && isSent && !isClear(outcome)) return { ended: 'unknown' };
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
