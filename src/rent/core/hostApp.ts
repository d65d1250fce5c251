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

const wholeSession = [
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
] as const;

type WholeSession = (typeof wholeSession)[number];

/**
 * Who asks, as a request on the business host says it: with the fields that it names, or with all. What the host hasn't
 * told is absent.
 */
export type BusinessSession<Wanted extends SessionField | 'aliasName?' = WholeSession> = Partial<
  Record<Exclude<Wanted, 'aliasName?'> | 'aliasName', string>
>;

/**
 * The session fields that a request wants, in its order; without names, all of them. "aliasName?" goes
 * along only when the customer has an alias, "aliasName" always. Ask anew for every request: the token
 * rolls on with each reply.
 */
export function businessSession<Wanted extends SessionField | 'aliasName?' = WholeSession>(
  ...wanted: Wanted[]
): BusinessSession<Wanted> {
  const { user } = rentSession;
  const names: readonly (SessionField | 'aliasName?')[] = wanted.length > 0 ? wanted : wholeSession;
  const fields = names
    .filter(name => name !== 'aliasName?' || user.aliasName)
    .map(name => (name === 'aliasName?' ? 'aliasName' : name))
    .map(name => [name, user[sessionFields[name]] ?? (name === 'aliasName' ? '' : undefined)]);
  return Object.fromEntries(fields) as BusinessSession<Wanted>;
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

/** Which service of the retail host is meant, and who asks. */
export interface RetailServiceIds {
  operationId: ServiceCode;
  transId: ServiceCode;
  bayUserId?: string;
  userId?: string;
  mobileNo?: string;
}

export function retailIds(code: ServiceCode): RetailServiceIds {
  const { bayUserId, userId, mobile } = rentSession.userIntentData.userDtl ?? {};
  return { operationId: code, transId: code, bayUserId, userId, mobileNo: mobile };
}
