import { RentApi } from './api';
import { type AnyRequest, next } from './chain';
import { tell } from './endings';
import { restartSessionExpiry } from './keeper';
import type { RentAnswer } from './reply';
import { rentSession } from './session';
import { rentStore } from './store';

/** The roles that a customer can have, as pickers show them. */
export const roles = [
  { id: 1, name: 'LNT', label: 'Property Owner & Tenant' },
  { id: 2, name: 'LRD', label: 'Property Owner' },
  { id: 3, name: 'TNT', label: 'Tenant' },
];

/** Owners begin on the owner's side, also those who rent too; everybody else on the tenant's. */
export function beginsAsTenant(tagging: string): boolean {
  return tagging !== 'LRD' && tagging !== 'LNT';
}

/** How often the customer has changed the side by himself. */
let turns = 0;

/** Who is both tenant and owner goes on with his other properties. */
export function turnToOtherSide(): void {
  restartSessionExpiry();
  turns += 1;
  rentStore.dispatch({ type: 'USER_TYPE', payload: !rentStore.read().isTenant });
}

type RoleChange = Parameters<typeof RentApi.updateProfile>[0];

let latest: RoleChange | undefined;

/**
 * Saves the customer's role, and what else of his profile is given. Once the bank has it, the program goes on
 * with it: the store, the side shown and the session. The side stays when the customer has chosen it by himself
 * meanwhile, or has opened another screen, where he may be filling in a form for it; and once he has changed his
 * role again, an older answer counts no more.
 */
export async function saveRole(change: RoleChange, isInFront = () => true) {
  latest = change;
  const turnsBefore = turns;
  const answer = await RentApi.updateProfile(change);
  if (answer.ended === 'done' && latest === change) {
    const { tagging, email_id: emailId } = change;
    Object.assign(rentSession.user, { tagging }, emailId === undefined ? {} : { emailId });
    const mayTurn = isInFront() && turns === turnsBefore;
    const type = mayTurn ? beginsAsTenant(tagging) : rentStore.read().isTenant;
    rentStore.dispatch({ type: 'UPDATE_USERTYPE_TAG', payload: { tagging, type } });
  }
  return answer;
}

/**
 * Before the first that a new customer adds: without his role, his next start asks for it again. When the bank refuses it,
 * he goes on all the same.
 */
export function withRole(addition: AnyRequest): AnyRequest {
  return next({
    // The side stays: the form is for it, and so is what follows.
    send: () => saveChosenRole(() => false),
    done: () => addition,
    refused: () => addition,
    unanswered: () => tell('Failure', 'Registration Failed try again.'),
  });
}

/** Tells the bank the role that a new customer has chosen, unless it has it. */
export async function saveChosenRole(mayTurn: () => boolean): Promise<RentAnswer> {
  if (rentStore.read().tagging !== 'NON') return { ended: 'done', body: {} };
  const { tagging = '', fullName: name, pan } = rentSession.user;
  return saveRole({ tagging, name, pan }, mayTurn);
}
