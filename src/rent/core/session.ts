import {
  figureOf,
  numberOf,
  recordReader,
  someText,
  textList,
  wholeReader,
  wordOf,
} from '../../common/reading';
import { sessionRecord } from '../../common/sessionRecord';
import { Underway } from '../../common/underway';
import type { AccountEntry, HostUser } from '../../shell/startRecord';
import { dayIn } from './dates';
import type { NotedDoubt } from './doubts';
import type { BankAccount } from './party';
import type { ListedPayment, PaymentUpdate } from './payment';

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
  /** Another record with every start. */
  user: RentUser;
  /** The same record for as long as the host starts the program for the same customer. */
  customer: object;
  userIntentData: { userDtl?: HostUser; accounts: AccountEntry[] };
  /** The bank account that is being entered for a landlord or tenant, from one form to the next. */
  accountDetailsData: BankAccount;
  /** With these the statements offer their properties, before they have loaded any payment anew. */
  knownPayments: ListedPayment[];
  /** An account that the bank has enrolled for collections by card, and no dashboard has shown yet. */
  awaitedEnrolment: string;
  /** Records of which nobody knows whether the bank has added them, each by what names it. */
  mayHaveAdded: Underway<string[]>;
  /** What the customer may do again by mistake. */
  doubts: Underway<NotedDoubt>;
  /** Those in spite of which he has chosen to go on. They are open again at home, and in a new start. */
  decided: NotedDoubt[];
  /** Payments that have been made, while the bank hasn't confirmed that their records are complete. */
  unrecorded: Underway<PaymentUpdate>;
  /** What the customer is to know of money that has gone out, until he has read how that ended. */
  awaitsOutcome: string;
  /** The customer has left, or was idle for too long: no outcome is told, and no money moves any more. */
  isOver: boolean;
}

/** What can reach a landlord or a tenant. */
export const deedNames = ['payment', 'series', 'collection'] as const;

const readNeeded = wholeReader({
  deed: value => wordOf(value, ...deedNames),
  party: textList,
  due: textList,
});
/** The question is asked without these, too. */
const readDetails = recordReader({ amount: numberOf, day: value => dayIn(someText(value)) });
const readDoubt = (value: unknown): NotedDoubt | undefined => readNeeded(readDetails(value));

const readPaymentUpdate = wholeReader({
  paymentId: someText,
  paymentRefNo: someText,
  paymentRemarks: someText,
  amount: figureOf,
  fromAccNo: someText,
});

export const {
  record: rentSession,
  restart: restartRentSession,
  recalled: rentRecalled,
} = sessionRecord<RentSession>(
  () => ({
    customer: {},
    user: Object.fromEntries(userFields.map(field => [field, ''])),
    userIntentData: { accounts: [] },
    accountDetailsData: {},
    knownPayments: [],
    awaitedEnrolment: '',
    mayHaveAdded: new Underway(textList),
    doubts: new Underway(readDoubt),
    decided: [],
    unrecorded: new Underway(readPaymentUpdate),
    awaitsOutcome: '',
    isOver: false,
  }),
  // The rent of the next month is asked for again by then.
  { name: 'rent 2', days: 25 },
  ['customer', 'awaitedEnrolment'],
);
