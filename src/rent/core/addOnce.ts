import { type Next, next } from './chain';
import { dashboard } from './dashboard';
import { quiet } from './endings';
import { plain } from './party';
import { isUnknown, type RentAnswer } from './reply';
import { rentSession } from './session';

/** Follows the words about every addition whose end nobody knows. */
export const mayBeSaved =
  'The bank may have saved it all the same. Please check your list before you try again.';

interface Adding<Body> {
  send: () => Promise<RentAnswer<Body>>;
  /** What the bank would have answered, if the store has it now. */
  stored: () => Partial<Body> | undefined;
}

/**
 * Adds a record, which any of its `names` tells from others. When the answer to it got lost before, the bank may have it
 * all the same: then that is loaded first, and what `stored` finds isn't sent once more.
 */
export async function addOnce<Body>(
  names: string[],
  { send, stored }: Adding<Body>,
): Promise<RentAnswer<Body>> {
  const { mayHaveAdded } = rentSession;
  const own = names.map(plain);
  const isSame = (noted: string[]) => noted.some(name => own.includes(name));
  if (mayHaveAdded.find(isSame)) {
    await dashboard.changed();
    if (dashboard.now().is !== 'here') return { ended: 'unanswered' };
    mayHaveAdded.strikeOut(isSame);
    const body = stored();
    if (body) return { ended: 'done', body };
  }
  // Noted before it goes out: the host may start the program anew while the bank is still at work.
  const strikeOut = mayHaveAdded.note(own);
  const answer = await send();
  if (!isUnknown(answer)) {
    strikeOut();
    return answer;
  }
  // Wherever the customer looks for it, he finds it if it is there.
  dashboard.changed();
  return answer.ended === 'unanswered' ? answer : { ended: 'unanswered' };
}

/**
 * Keeps the list that the bank has answered after an addition or a change, and goes on. There is one at least by then: an
 * empty list tells as little as none, and what the bank has is loaded again.
 */
export function relisted<Entry>(
  list: Entry[] | undefined,
  keep: (list: Entry[]) => void,
  goOn: () => Next,
): Next {
  if (list?.length) {
    keep(list);
    return goOn();
  }
  async function send(): Promise<RentAnswer> {
    await dashboard.changed();
    return { ended: 'done', body: {} };
  }
  return next({ send, done: goOn, unanswered: quiet });
}
