import type { LandlordTenant } from '../../../src/rent/core/party';
import type { ListedPayment, RentSchedule } from '../../../src/rent/core/payment';
import type { RentProperty } from '../../../src/rent/core/property';
import type { LockerDocument, RentReminder } from '../../../src/rent/core/records';

export interface Account {
  accNo: string;
  balance: number;
}

/** Somebody whom the customer's host bank may pay. */
export interface Payee {
  payeeId: string;
  name: string;
  accNo: string;
  /** Empty for an account at the bank itself. */
  ifscCode: string;
  addedAt: number;
}

export interface StoredDocument extends LockerDocument {
  content: string;
}

export interface Profile {
  fullName: string;
  rentUserId: string;
  tagging: string;
  pan: string;
  emailId: string;
  city: string;
  state: string;
  country: string;
  pincode: string;
  addressline1: string;
  addressline2: string;
  dob: string;
}

/** What the server keeps of one customer. */
export interface RentServerState {
  profile: Profile;
  authToken: string;
  /** The tokens that the business host gave in this session. Older ones stay valid. */
  tokens: string[];
  otp?: string;
  lastId: number;
  accounts: Account[];
  properties: RentProperty[];
  parties: LandlordTenant[];
  payees: Payee[];
  /** Recorded payments; money has moved once `paymentStauts` is "S". */
  payments: ListedPayment[];
  schedules: RentSchedule[];
  reminders: RentReminder[];
  documents: StoredDocument[];
  upiAddresses: string[];
  merchantAccount?: string;
  /** Asked consents to share a credit score, with their time. */
  scoreRequests: Map<string, number>;
  /** Card pages that are open: what they pay. */
  cardPayments: Map<string, ListedPayment>;
}

export function nextId(state: RentServerState): string {
  state.lastId += 1;
  return String(state.lastId);
}
