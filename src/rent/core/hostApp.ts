import { rentSession } from './session';

/** The retail host. Every other value means the business host, the empty text included. */
export function isHarlune(): boolean {
  return rentSession.user.from === 'Harlune';
}

/** Some steps of the business host run only when it has named itself. */
export function isKalvo(): boolean {
  return rentSession.user.from === 'KALVO';
}

const sessionFields = {
  appName: 'appName',
  corpID: 'corpID',
  deviceId: 'deviceId',
  deviceToken: 'deviceToken',
  deviceUuid: 'deviceUuid',
  mobileNumber: 'mobileNo',
  mpinRefNr: 'mpinRefNr',
  sessionID: 'sessionID',
  tokenID: 'tokenId',
  /** The same token under the key that a few requests use. */
  tokenId: 'tokenId',
  userID: 'userID',
  wlDeviceId: 'wlDeviceId',
  aliasName: 'aliasName',
} as const;

type SessionField = keyof typeof sessionFields;

/** Who asks, as every request on the business host says it. */
export type BusinessSession = Partial<Record<SessionField, string>>;

const wholeSession: (SessionField | 'aliasName?')[] = [
  'appName',
  'corpID',
  'deviceId',
  'deviceToken',
  'deviceUuid',
  'mobileNumber',
  'mpinRefNr',
  'sessionID',
  'tokenID',
  'userID',
  'wlDeviceId',
  'aliasName?',
];

/**
 * The session fields that a request wants, in its order; without names, all of them. "aliasName?" goes
 * along only when the customer has an alias, "aliasName" always. Ask anew for every request: the token
 * rolls on with each reply.
 */
export function businessSession(...wanted: (SessionField | 'aliasName?')[]): BusinessSession {
  const { user } = rentSession;
  const names = wanted.length > 0 ? wanted : wholeSession;
  const fields = names
    .filter(name => name !== 'aliasName?' || user.aliasName)
    .map(name => (name === 'aliasName?' ? 'aliasName' : name))
    .map(name => [name, user[sessionFields[name]] ?? '']);
  return Object.fromEntries(fields);
}

/** The services of the retail host. */
export const rentServiceCodes = {
  ownUpiAddresses: 'QOVRENTVPALIST',
  checkUpiAddress: 'QOVRENTUPIVALVPA',
  upiCollect: 'QOVRENTUPICOLLREQ',
  upiPayment: 'QOVRENTUPIPAYREQ',
  transferWithinBank: 'QOVRENTWITHIN',
  imps: 'QOVRENTIMPS',
  neft: 'QOVRENTNEFT',
  rtgs: 'QOVRENTRTGS',
} as const;

type ServiceCode = (typeof rentServiceCodes)[keyof typeof rentServiceCodes];

export interface RetailServiceIds {
  operationId: ServiceCode;
  transId: ServiceCode;
  bayUserId?: string;
  userId?: string;
  mobileNo?: string;
}

/** Which service of the retail host is meant, and for whom. */
export function retailIds(code: ServiceCode): RetailServiceIds {
  const { bayUserId, userId, mobile } = rentSession.userIntentData.userDtl ?? {};
  const ids = { operationId: code, transId: code, bayUserId, userId };
  return code === rentServiceCodes.ownUpiAddresses ? ids : { ...ids, mobileNo: mobile };
}
