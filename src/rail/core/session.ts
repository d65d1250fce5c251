import { sessionRecord } from '../../common/sessionRecord';
import type { AccountEntry } from '../../shell/startRecord';

export interface RailUser {
  bayUserId: string;
  userId: string;
  irctcUserId: string;
  mobile: string;
  email: string;
  token: string;
  segmentCode: string;
}

export interface RailSession {
  accounts?: AccountEntry[];
  accountsLoaded: boolean;
  userDtl: RailUser;
}

export const { record: RailData, restart: restartRailData } = sessionRecord<RailSession>(() => ({
  accountsLoaded: false,
  userDtl: {
    bayUserId: '',
    userId: '',
    irctcUserId: '',
    mobile: '',
    email: '',
    token: '',
    segmentCode: 'DF',
  },
}));
