import type { UserRecord } from './userData';

/**
 * One start of the program: whose it is, and the token that its requests carry. The host may keep the
 * program loaded for the next customer, so answers that come after the end must change nothing.
 */
export interface Session {
  readonly userRecord: UserRecord;
  accessToken: string | null;
  ended: boolean;
}

export function startSession(userRecord: UserRecord): Session {
  return { userRecord, accessToken: null, ended: false };
}

/** Names the customer to whom saved data belongs; the empty text belongs to nobody. */
export function ownerOf({ userRecord }: Session): string {
  return typeof userRecord.userId === 'string' ? userRecord.userId : '';
}
