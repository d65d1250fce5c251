import { reloadDashboard } from './dashboard';
import type { RentAnswer } from './reply';
import { rentSession } from './session';

/**
 * Adds a property, a landlord or a tenant. When the answer to the last addition got lost, the bank may have it
 * all the same: then its lists are loaded first, and what `stored` finds there isn't sent once more.
 */
export async function addOnce<Body>(
  send: () => Promise<RentAnswer<Body>>,
  stored: () => Partial<Body> | undefined,
): Promise<RentAnswer<Body>> {
  if (rentSession.mayHaveAdded) {
    const lists = await reloadDashboard();
    if (lists.ended !== 'done') return { ended: 'unanswered' };
    rentSession.mayHaveAdded = false;
    const body = stored();
    if (body) return { ended: 'done', body };
  }
  // Noted before it goes out: the host may start the program anew while the bank is still at work.
  rentSession.mayHaveAdded = true;
  const answer = await send();
  rentSession.mayHaveAdded = isLost(answer);
  return answer;
}

/** Also a "200" that lacks its lists may have added it. */
function isLost(answer: RentAnswer): boolean {
  return answer.ended === 'unanswered' || (answer.ended === 'refused' && answer.code === '200');
}
