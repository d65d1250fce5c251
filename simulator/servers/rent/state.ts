// The records here are as they go over the wire; how the program reads them is its own affair.

export type Side = 'TNT' | 'LRD';

export interface Charge {
  propertyChargeId: string;
  propertyId: string;
  amount: number;
  name: string;
  displayOrder: number;
  status: string;
  dueDt: string;
  payFrequency: string;
  isDueDateReq: string;
  isFrequenceReq: string;
}

export interface Property {
  propertyId: string;
  rentUserId: string;
  name: string;
  type: string;
  address: string;
  city: string;
  state: string;
  stateCode: string;
  pin: string;
  aggrementStartDt: string;
  aggrementEndDt: string;
  rentAmount: number;
  dueDt: string;
  payFrequency: string;
  status: string;
  userRole: Side;
  propertyCharge: Charge[];
  lastPaymentDt: string | null;
}

/** A landlord or tenant. The account is kept as it was sent. */
export interface Party {
  landlordTenantId: string;
  type: Side;
  name: string;
  mobileNo: string;
  emailId: string;
  pan: string;
  dob: string;
  aadhar: string;
  vpa: string;
  propertyId: string;
  payeeId: string;
  qoid?: string;
  lastPaidFlag: 0 | 1;
  cbilAproveStatus: string | null;
  cbilScore?: number;
  cbilRange?: string;
  account: Record<string, unknown>;
}

/** A recorded payment: what was sent, and what the server adds. */
export interface Payment {
  paymentId: string;
  rentUserId: string;
  txnType: 'P' | 'C';
  payeeName: string;
  payerName: string;
  amount: number;
  paymentDt: string;
  /** Null for a quick payment. */
  propertyId: string | null;
  propertyName: string | null;
  landlordTenantId: string;
  remarks: string;
  userRole: Side;
  status: string;
  refNo: string;
  /** "S" once money has moved, "I" before. */
  paymentStauts: 'S' | 'I';
  updatedAt: string;
  [sent: string]: unknown;
}

export interface Schedule {
  paymentId: string;
  propertyId: string;
  propertyName: string;
  landlordTenantId: string;
  amount: number;
  scheduledDt: string;
  paymentDt: string;
  payOrColl: 'P' | 'C';
  paymentType: 'O' | 'R';
  installmentAmount: string;
  userRole: Side;
  remarks: string;
  updatedAt: string;
}

export interface Reminder {
  reminderId: number;
  name: string;
  propertyId: string;
  reminderType: unknown;
  reminderDt: string;
}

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

export interface StoredDocument {
  documentId: number;
  documentName: string;
  updatedAt: string;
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
  properties: Property[];
  parties: Party[];
  payees: Payee[];
  payments: Payment[];
  schedules: Schedule[];
  reminders: Reminder[];
  documents: StoredDocument[];
  upiAddresses: string[];
  merchantAccount?: string;
  /** Asked consents to share a credit score, with their time. */
  scoreRequests: Map<string, number>;
  /** Card pages that are open: what they pay. */
  cardPayments: Map<string, Payment>;
}

export function nextId(state: RentServerState): string {
  state.lastId += 1;
  return String(state.lastId);
}
