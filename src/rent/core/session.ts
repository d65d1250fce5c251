import { sessionRecord } from '../../common/sessionRecord';
import type { AccountEntry, HostUser } from '../../shell/startRecord';
import type { BankAccount } from './party';
import type { ListedPayment } from './payment';

/** What the server tells of the customer when he signs in. */
export const profileFields = [
  'fullName',
  'rentUserId',
  'tagging',
  'pan',
  'city',
  'state',
  'country',
  'pincode',
  'addressline1',
  'addressline2',
  'dob',
] as const;

const userFields = [
  ...profileFields,
  'custBayId',
  'custId',
  'emailId',
  'harluneToken',
  'mobileNo',
  'authorization',
  'from',
  'corpID',
  'userID',
  'sessionID',
  'deviceUuid',
  'appName',
  'deviceToken',
  'mpinRefNr',
  'deviceId',
  'wlDeviceId',
  'aliasName',
  'tokenId',
] as const;

/** Identity, profile and host session of the customer; a fact that nobody has told is empty or absent. */
export type RentUser = Partial<Record<(typeof userFields)[number], string>>;

export interface RentSession {
  user: RentUser;
  userIntentData: { userDtl?: HostUser; accounts: AccountEntry[] };
  /** The bank account that is being entered for a landlord or tenant, from one form to the next. */
  accountDetailsData: BankAccount;
  /** With these the statements offer their properties, before they have loaded any payment anew. */
  knownPayments: ListedPayment[];
  /** The bank has accepted an enrolment for collections by card that no dashboard has shown yet. */
  awaitsEnrolment: boolean;
  /** Whether the bank has what the customer added last isn't known. */
  mayHaveAdded: boolean;
  /** Money may have moved, and the customer hasn't read yet how that ended. */
  awaitsOutcome: boolean;
  /** The customer has left, or was idle for too long: no outcome is told, and no money moves any more. */
  isOver: boolean;
}

export const { record: rentSession, restart: restartRentSession } = sessionRecord<RentSession>(
  () => ({
    user: Object.fromEntries(userFields.map(field => [field, ''])),
    userIntentData: { accounts: [] },
    accountDetailsData: {},
    knownPayments: [],
    awaitsEnrolment: false,
    mayHaveAdded: false,
    awaitsOutcome: false,
    isOver: false,
  }),
  ['mayHaveAdded'],
);
