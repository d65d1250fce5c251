import { dayOf, daysBetween } from '../../../common/kolkata';
import { PROFILE_YEARS, profileDay } from '../../core/clients';
import { yearsSince } from '../../core/orderDays';
import type { RiskProfileRecord } from '../../core/records';

/** A new profile can be corrected for so many days. Then it stays until the lock ends. */
const GRACE_DAYS = 2;
const LOCK_DAYS = 90;

/** What a client can do about a profile of this age. */
export function profileChanges(profile: RiskProfileRecord) {
  const day = profileDay(profile);
  if (!day) return { canChange: true, canAnswerAgain: false };
  const age = daysBetween(day, dayOf());
  return {
    /** Pick another one. */
    canChange: age <= GRACE_DAYS || age >= LOCK_DAYS,
    /** Answer the questions anew. */
    canAnswerAgain: age > LOCK_DAYS && yearsSince(day) < PROFILE_YEARS,
  };
}
