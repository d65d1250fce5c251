import { recordReader, someText, wholeReader } from '../../common/reading';
import { sessionRecord } from '../../common/sessionRecord';
import { Underway } from '../../common/underway';
import type { AccountEntry } from '../../shell/startRecord';
import {
  type AvlFeeDayList,
  type KnownPassenger,
  type Option,
  type PassengerRecord,
  readAvailability,
  readTrain,
  type TrainEntry,
} from './records';
import { getInitSearchForm, readSearchForm, type SearchForm } from './searchForm';

export interface RailUser {
  bayUserId: string;
  userId: string;
  /** The customer's login at the rail operator. */
  irctcUserId: string;
  mobile: string;
  email: string;
  /** The host's session token: the password of the rail back end. */
  token: string;
  segmentCode: string;
}

/** The header that every request carries: the server names it and may renew the token. */
export interface TokenInfo {
  tokenName: string;
  prefix: string;
  token: string;
}

export interface Slide {
  url: string;
  title: string;
  caption: string;
}

/** What the customer books: the journey that he has searched for and chosen, and its price. */
export type Booking = Pick<RailSession, 'searchForm' | 'selectedTrain' | 'avlFeeDayList'>;

/** What a payment is for. */
export interface Debit {
  transactionId: string;
  booking: Booking;
}

/** With its number alone the ticket can be had; of the journey shows what can be read. */
const readDebit = wholeReader({
  transactionId: someText,
  booking: recordReader({
    searchForm: readSearchForm,
    selectedTrain: readTrain,
    avlFeeDayList: readAvailability,
  }),
});

/** The lists that the rail back end keeps for every screen. */
export interface MasterData {
  stations: Option[];
  classes: Option[];
  quotas: Option[];
  countries: Option[];
  addressCountries: Option[];
  berthsKV: Record<string, string>;
  questions: Option[];
  languages: Option[];
  occupations: Option[];
  slidesUrls?: Slide[];
}

export interface RailSession extends MasterData {
  accounts?: AccountEntry[];
  accountsLoaded: boolean;
  userDtl: RailUser;
  tokenInfo: TokenInfo;
  isAuthenticated: boolean;

  searchForm: SearchForm;
  selectedTrain?: TrainEntry;
  avlFeeDayList?: AvlFeeDayList;
  /** Travellers of a past booking that is being booked again. */
  quickBookPsgnDtlList: KnownPassenger[];

  clientTransactionId?: string;
  /** The travellers of five years and more who are booked. */
  passengerList: PassengerRecord[];
  /** Money that has left or may have left, until the customer has read how the booking that it pays for has ended. */
  debits: Underway<Debit>;
  /** The transactions of those whose result has come, also while he has yet to read it. */
  endedTransactions: string[];
  /** The bank has said of this one that it is paid. */
  paidTransactionId?: string;
  /** The one for which the customer was last sent to the operator. */
  transactionToSignIn?: string;
  /** Epoch milliseconds until which the customer should have paid. */
  timeoutTime?: number;

  /** Keys of the routes from which the registration at the rail operator goes back. */
  IrctcMKey?: string;
  PassengerDetailsMKey?: string;
}

export const {
  record: RailData,
  restart: restartRailData,
  recalled: railRecalled,
} = sessionRecord<RailSession>(
  () => ({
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
    tokenInfo: { tokenName: '', prefix: '', token: '' },
    isAuthenticated: false,
    stations: [],
    classes: [],
    quotas: [],
    countries: [],
    addressCountries: [{ id: 94, code: 'IN', name: 'India' }],
    berthsKV: {},
    questions: [],
    languages: [],
    occupations: [],
    searchForm: getInitSearchForm(),
    quickBookPsgnDtlList: [],
    passengerList: [],
    debits: new Underway<Debit>(readDebit),
    endedTransactions: [],
  }),
  { name: 'rail 1' },
);
