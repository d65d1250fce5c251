import { sessionRecord } from '../../common/sessionRecord';
import type { HostUser, StartRecord } from '../../shell/startRecord';
import type { CabAccount } from './records';

export interface CabSession {
  /** When the host showed the feature. */
  startedAt: number;
  /** The whole start record and the customer; absent until the host brings accounts. */
  userIntentData?: StartRecord & { userDtl: HostUser };
  /** What the bank says of the customer and of his account at the cab operator, with the tokens for both. */
  authObj?: CabAccount;
  /** Whether the bank has what the customer booked last isn't known. */
  mayHaveBooked: boolean;
  /** Settles when the place that was saved last is. */
  lastSave: Promise<void>;
}

export const { record: OlaUtil, restart: restartOlaUtil } = sessionRecord<CabSession>(
  () => ({ startedAt: Date.now(), mayHaveBooked: false, lastSave: Promise.resolve() }),
  ['mayHaveBooked'],
);
