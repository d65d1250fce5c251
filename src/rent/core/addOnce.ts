import { reloadDashboard } from './dashboard';
import type { RentAnswer } from './reply';
import { type RentUser, rentSession } from './session';

/** Who got no answer when he added something last. */
let unsure: RentUser | undefined;

/**
 * Adds a property, a landlord or a tenant. When the answer to the last addition got lost, the bank may have it
 * all the same: then its lists are loaded first, and what `stored` finds there isn't sent once more.
 */
export async function addOnce<Body>(
  send: () => Promise<RentAnswer<Body>>,
  stored: () => Partial<Body> | undefined,
): Promise<RentAnswer<Body>> {
  const { user } = rentSession;
  if (unsure === user) {
    const lists = await reloadDashboard();
    if (lists.ended !== 'done') return { ended: 'unanswered' };
    unsure = undefined;
    const body = stored();
    if (body) return { ended: 'done', body };
  }
  const answer = await send();
  if (isLost(answer)) unsure = user;
  return answer;
}

/** Also a "200" that lacks its lists may have added it. */
function isLost(answer: RentAnswer): boolean {
  return answer.ended === 'unanswered' || (answer.ended === 'refused' && answer.code === '200');
}
