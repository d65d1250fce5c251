import { type JsonRecord, readRecord, recordsOf, textOf, textsOf } from '../common/reading';

/** One of the customer's accounts at the bank, as the host hands it over. */
export interface AccountEntry {
  accNo: string;
  accType: string;
  accountName?: string;
  fsId?: string;
  /** What the host calls the kind of the account. Most have none. */
  type?: string;
}

const factNames = [
  'targetType',
  'from',
  'versionNo',
  'userId',
  'bayUserId',
  'token',
  'userName',
  'email',
  'mobileNo',
  'customerSegment',
  'fcmId',
  'corpID',
  'sessionKey',
  'deviceUuid',
  'appName',
  'deviceToken',
  'mpinRefNr',
  'deviceId',
  'wlDeviceId',
  'tokenId',
  'aliasName',
] as const;

/** What the host app says about the customer and the feature to show. A fact may be absent. */
export interface StartRecord extends Partial<Record<(typeof factNames)[number], string>> {
  accounts?: AccountEntry[];
  accTypeLabels?: Record<string, string>;
}

/** Nothing when the host has sent no record. A fact of a kind that can't be read is empty. */
export function readStart(data: unknown): StartRecord | undefined {
  const record = readRecord(data);
  if (!record) return undefined;
  const told = factNames.filter(name => record[name] !== undefined && record[name] !== null);
  return { ...record, ...textsOf(record, ...told), accounts: readAccounts(record.accounts) };
}

/** An account without a number is none. */
export function readAccounts(value: unknown): AccountEntry[] {
  return recordsOf(value, readAccount)?.filter(({ accNo }) => accNo !== '') ?? [];
}

function readAccount(record: JsonRecord): AccountEntry {
  const { accountName, fsId, type } = record;
  return {
    ...record,
    ...textsOf(record, 'accNo', 'accType'),
    accountName: textOf(accountName) || undefined,
    fsId: textOf(fsId) || undefined,
    type: textOf(type) || undefined,
  };
}

/** The customer as the cab and rent features know him. A fact that the host leaves out is absent. */
export interface HostUser {
  userId?: string;
  bayUserId?: string;
  token?: string;
  userName?: string;
  email?: string;
  mobile?: string;
  fcmId?: string;
  pan: string;
  city: string;
  state: string;
  country: string;
  pincode: string;
  addressline1: string;
  addressline2: string;
  dob: string;
  userType?: string;
}
