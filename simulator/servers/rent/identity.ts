import { startRecord } from '../../host/starts/QorviIrt';
import type { RentCall, Request } from './replies';

/** What a request must say about who asks. */
interface Identity {
  /** The host whose service it is; a service of both hosts asks the business host's customers only. */
  host: 'business' | 'retail';
  names: string[];
  /** How the program names itself, where that isn't the host's own name. */
  appName?: 'RENTAL';
  /** Where in the request it stands. */
  within?: 'vortaAccountVO' | 'deleteAccountRequestVO';
  serviceCode?: string;
}

const session = ['corpID', 'userID', 'mobileNumber', 'deviceUuid', 'sessionID'];
const device = ['deviceId', 'deviceToken', 'wlDeviceId'];
const whole: Identity = { host: 'business', names: [...session, ...device, 'mpinRefNr'] };
const upi: Identity = { host: 'business', names: session, appName: 'RENTAL' };

function retail(serviceCode: string, ...more: string[]): Identity {
  return { host: 'retail', names: ['userId', 'bayUserId', ...more], serviceCode };
}

const identities: Record<string, Identity> = {
  generateOtp: whole,
  getPayeeList: whole,
  quickPay: whole,
  addPayeeDetails: { ...whole, within: 'vortaAccountVO' },
  addLanlord: { ...whole, within: 'vortaAccountVO' },
  updatetLandlord: { ...whole, within: 'vortaAccountVO' },
  deleteLandLord: { ...whole, within: 'deleteAccountRequestVO' },
  makeBrinvoTransfer: { ...upi, names: [...session, ...device] },
  upiPayment: upi,
  collectrequest: upi,
  listcustomeraccounts: upi,
  listVirtualAddresses: { host: 'business', names: session },
  validateVPA: { host: 'business', names: session.filter(name => name !== 'sessionID') },

  qorviVpaList: retail('QOVRENTVPALIST'),
  qorviValidateVPA: retail('QOVRENTUPIVALVPA', 'mobileNo'),
  qorviPayRequest: retail('QOVRENTUPIPAYREQ', 'mobileNo'),
  qorviCollectRequest: retail('QOVRENTUPICOLLREQ', 'mobileNo'),
  withInQorvi: retail('QOVRENTWITHIN', 'mobileNo', 'userType'),
  /** Names the landlord's mobile number. */
  impsTransfer: retail('QOVRENTIMPS', 'userType'),
  neftTransfer: retail('QOVRENTNEFT', 'mobileNo', 'userType'),
  rtgsTransfer: retail('QOVRENTRTGS', 'mobileNo', 'userType'),
};

const sharedWithRetail = ['generateOtp', 'addLanlord', 'updatetLandlord', 'deleteLandLord'];

/** The first thing that is missing or wrong about who asks; nothing when the bank may go on. */
export function identityFault(
  call: RentCall,
  operation: string,
  request: Request,
): string | undefined {
  const identity = identities[operation];
  const isRetail = call.start.from === 'Harlune';
  if (!identity || (isRetail && sharedWithRetail.includes(operation))) return undefined;
  const { within, names, host, serviceCode } = identity;
  const said = within ? request.inner(within) : request;
  const known = host === 'retail' ? retailFacts(call, serviceCode) : businessFacts(call, identity);
  const wanted = host === 'retail' ? ['operationId', 'transId', ...names] : ['appName', ...names];
  const wrong = wanted.find(name => said.fields[name] !== known[name]);
  return wrong && `${within ? `${within}.` : ''}${wrong} is missing or wrong`;
}

function businessFacts({ start }: RentCall, { appName }: Identity): Record<string, unknown> {
  const record = startRecord(start);
  return {
    ...record,
    appName: appName ?? record.appName,
    userID: record.userId,
    mobileNumber: record.mobileNo,
    sessionID: record.sessionKey,
  };
}

function retailFacts({ start }: RentCall, serviceCode = ''): Record<string, unknown> {
  const codes = { operationId: serviceCode, transId: serviceCode, userType: 'QOVRET' };
  return { ...startRecord(start), ...codes };
}
