import { sessionRecord } from '../../common/sessionRecord';
import type { HostUser, StartRecord } from '../../shell/startRecord';

export interface CabSession {
  /** The whole start record and the customer; absent until the host brings accounts. */
  userIntentData?: StartRecord & { userDtl: HostUser };
}

export const { record: OlaUtil, restart: restartOlaUtil } = sessionRecord<CabSession>(() => ({}));
