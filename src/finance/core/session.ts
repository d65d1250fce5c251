import { textOf } from '../../common/reading';
import type { UserRecord } from './userData';

/**
 * One start of the program: whose it is, and the token that its requests carry. The host may keep the
 * program loaded for the next customer, so answers that come after the end must change nothing.
 */
export interface Session {
  readonly userRecord: UserRecord;
  accessToken: string | null;
  /** The last one that the gateway didn't take. */
  refusedToken?: string | null;
  /** Settles when there is a new one, or none to be had. */
  renewal?: Promise<unknown>;
  ended: boolean;
  /** Settles when no request of this start uses the host's key. */
  hostKeyFree: Promise<unknown>;
}

export function startSession(userRecord: UserRecord): Session {
  return { userRecord, accessToken: null, ended: false, hostKeyFree: Promise.resolve() };
}

/** Names the customer to whom saved data belongs; the empty text belongs to nobody. */
export function ownerOf({ userRecord }: Session): string {
  return textOf(userRecord.userId);
}
