import type { Known } from '../../common/bankCopy';
import { dashboard } from './dashboard';
import { isUnknown, type RentAnswer } from './reply';
import { type Addition, rentSession } from './session';

/** Follows the words about every addition whose end nobody knows. */
export const mayBeSaved =
  'The bank may have saved it all the same. Please check your list before you try again.';

interface Adding<Body> {
  send: () => Promise<RentAnswer<Body>>;
  /** What the reply has to hold: without it, nobody knows. */
  needed?: keyof Body;
  /** Where the record is found once the bank has it. */
  copy?: { changed: () => Promise<unknown>; now: () => Known<unknown> };
  /** What the bank would have answered, if the store has it now. */
  stored: () => Partial<Body> | undefined;
  /** The store has one that may be the same, since entered a little otherwise: then the customer looks first. */
  resembles?: () => boolean;
}

/**
 * Adds a record. When the answer to the last addition of its kind got lost, the bank may have it all the same: then
 * that is loaded first, and what `stored` finds isn't sent once more. Of what only resembles it the customer is told
 * once more that it may be there; his next try adds it.
 */
export async function addOnce<Body>(
  kind: Addition,
  { send, needed, copy = dashboard, stored, resembles }: Adding<Body>,
): Promise<RentAnswer<Body>> {
  const { mayHaveAdded } = rentSession;
  if (mayHaveAdded.has(kind)) {
    await copy.changed();
    if (copy.now().is !== 'here') return { ended: 'unanswered' };
    mayHaveAdded.delete(kind);
    const body = stored();
    if (body) return { ended: 'done', body };
    if (resembles?.()) return { ended: 'unanswered' };
  }
  // Noted before it goes out: the host may start the program anew while the bank is still at work.
  mayHaveAdded.add(kind);
  const answer = await send();
  if (!isUnknown(answer, needed)) {
    mayHaveAdded.delete(kind);
    return answer;
  }
  // Wherever the customer looks for it, he finds it if it is there.
  copy.changed();
  return { ended: 'unanswered' };
}
