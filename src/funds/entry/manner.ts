import { isSingleHolder } from '../core/clientKinds';
import type { ProfileState } from '../core/clients';
import type { HostParams } from '../core/hostParams';
import type { ClientCodeRecord } from '../core/records';
import { CREATE_PROFILE, PAPERLESS_CANCELLED, PROFILE_EXPIRED, REGISTRATION_ISSUE } from './texts';

interface Notice {
  text: string;
  /** Milliseconds after the loader has gone. */
  delay: number;
}

type ProfileNotices = Record<Exclude<ProfileState, 'valid'>, Notice>;

/** In what the entry gate and the choice of an account differ. */
export interface Manner {
  /** Dialogs for a customer whose risk profile is missing or too old. */
  profileNotices: { retail: ProfileNotices; wealth: ProfileNotices };
  /** How long a refusal after the KYC check or the registration waits. */
  refusalDelay: number;
  /** Texts with a list in them. */
  leftAligned: string[];
  registrationFailed: string;
  /** Whose KYC counts. One of several client codes may belong to somebody else in the family. */
  pan: (client: ClientCodeRecord | undefined, host: HostParams) => string | undefined;
  /** The mode of operation that decides about an account; without it, each account's own. */
  eligibleMode?: (client: ClientCodeRecord | undefined) => string | undefined;
  /** The mode of operation that is registered; without it, the account's own. */
  registeredMode?: string;
}

const expired = (delay: number) => ({ text: PROFILE_EXPIRED, delay });
const missing = (delay: number) => ({ text: CREATE_PROFILE, delay });

export const gateManner: Manner = {
  profileNotices: {
    retail: { missing: expired(0), expired: expired(500) },
    wealth: { missing: missing(400), expired: expired(400) },
  },
  refusalDelay: 0,
  leftAligned: [PAPERLESS_CANCELLED, REGISTRATION_ISSUE],
  registrationFailed:
    'We could not complete your MF registration, we regret the inconvenience caused. Please contact your Relationship Manager or visit your nearest Qorvi Bank branch.',
  pan: (client, host) => client?.Pan_no || host.PAN,
};

const SINGLE_HOLDER = 'SING';

export const choiceManner: Manner = {
  profileNotices: {
    retail: { missing: missing(500), expired: expired(500) },
    wealth: { missing: missing(0), expired: expired(0) },
  },
  refusalDelay: 500,
  leftAligned: [REGISTRATION_ISSUE],
  registrationFailed:
    'We could not complete your MF Registration, we regret the inconvenience caused. Please contact your Relationship Manager or visit your nearest Qorvi Bank branch',
  pan: client => client?.Pan_no,
  eligibleMode: client => (isSingleHolder(client) ? SINGLE_HOLDER : (client?.Holdingpattern ?? '')),
  registeredMode: SINGLE_HOLDER,
};
