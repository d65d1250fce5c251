import { textList, textOf, textsOf } from '../../common/reading';
import { hasBroken, requestJson } from '../../common/request';
import { settings } from '../../shell/settings';
import type { AuthenticationRequest } from './authentication';
import { dashboardBody } from './dashboardReply';
import { type BusinessSession, isHarlune } from './hostApp';
import { restartSessionExpiry } from './keeper';
import { type BankAccount, type PartyEntry, readParty } from './party';
import {
  type DeleteAccountRequestVO,
  type HarluneDeletePayeeRequestVO,
  payeeListRequest,
  readHarlunePayee,
  readKalvoPayee,
  type VortaAccountVO,
} from './payee';
import {
  type CardPaymentRequest,
  type PaymentUpdate,
  type RentPayment,
  readPayments,
  readSchedule,
  type ScheduleChange,
} from './payment';
import { type PropertyEntry, readProperty } from './property';
import {
  type MerchantEnrolment,
  type RecordId,
  type ReminderEntry,
  readDocument,
  readDocumentFile,
  readReminder,
} from './records';
import {
  type BodyOf,
  list,
  type MoneyAnswer,
  type Readers,
  type RentAnswer,
  readReply,
  texts,
  tokenIn,
} from './reply';
import { profileFields, rentSession } from './session';
import type { KalvoTransfer, QuickTransfer, RetailTransfer } from './transfers';
import {
  ownUpiAddressesRequest,
  type UpiCollection,
  type UpiPayment,
  upiAccountsRequest,
  upiAddressCheck,
} from './upi';

type AnyRecord = Record<string, unknown>;

interface ProfileChange {
  rentUserId?: string;
  tagging: string;
  name?: string;
  pan?: string;
  email_id?: string;
}

interface LandlordEntry extends PartyEntry {
  vortaAccountVO?: VortaAccountVO;
}

interface LandlordDeletion {
  landlordTenantId: string;
  deleteAccountRequestVO?: DeleteAccountRequestVO;
  harluneDeletePayeeRequestVO?: HarluneDeletePayeeRequestVO;
}

interface NewPayee {
  landlordTenantId: string;
  vortaAccountVO: VortaAccountVO;
}

export interface PaymentSearch {
  txtFromDate?: string;
  txtToDate?: string;
  propertyName?: string;
  txnType?: string;
}

const parties = { landlordTenant: list(readParty), landlordTenantId: textOf };
const remainingParties = { landLoradTenatList: list(readParty) };
const reminders = { reminderList: list(readReminder) };
const documents = { documentDetaitlsList: list(readDocument) };
const schedules = { schedulePayment: list(readSchedule) };
const reference = texts('refrenceNo');

/**
 * Every operation of the rent server. Each sends one record and answers with how it ended, and with what
 * it takes from the reply; paths and keys are spelled as the server spells them.
 */
export const RentApi = {
  authenticate: async (request: AuthenticationRequest) => {
    const reply = await send('sec/V1/authenticate', request, false);
    return readReply(reply, texts(...profileFields, 'authToken'), true);
  },
  updateProfile: (change: ProfileChange) => command('updateProfile', change),

  addProperty: (property: PropertyEntry) =>
    deed(query('addProperty', property, { property: list(readProperty), propertyId: textOf })),
  updateProperty: (property: PropertyEntry) =>
    deed(
      query('updateProperties', property, {
        property: list(readProperty),
        propertyList: list(readProperty),
      }),
    ),
  deleteProperty: (request: { propertyId: string }) =>
    query('deleteProperty', request, { propertyList: list(readProperty) }),
  getProperties: () => query('getProperties', {}, { properties: list(readProperty) }),
  getPINDetails: (request: { pinCode: string }) =>
    query('getPincodeData', request, texts('cityName', 'stateName', 'zipCode')),

  addLandLord: (landlord: LandlordEntry) => deed(query('addLanlord', landlord, parties)),
  updateLandlord: (landlord: LandlordEntry) => deed(query('updatetLandlord', landlord, parties)),
  deleteLandlord: (request: LandlordDeletion) => query('deleteLandLord', request, remainingParties),
  deleteLandLordInRent: (request: { accountNo?: string; landlordTenantId: string }) =>
    query('deleteLandLordInRent', request, remainingParties),
  getLandLords: () => query('getLandlords', {}, { landlords: list(readParty) }),
  addTenant: (tenant: PartyEntry) => deed(query('addTenant', tenant, parties)),
  updateTenant: (tenant: PartyEntry) => deed(query('updateTenant', tenant, parties)),
  /** Whether a name belongs to a PAN. */
  validatePAN: (request: { name: string; pan: string }) =>
    command('validatePAN', { ...request, product: 'rentapp' }),
  deleteTenant: (request: { landlordTenantId: string }) =>
    query('deleteTenant', request, remainingParties),
  getTenants: () => query('getTenants', {}, { tenants: list(readParty) }),
  /** Asks the other party to share the credit score. */
  getCbillScore: (request: { landlordId: string }) => deed(command('getCbillScore', request)),

  /** The payees of the business host. "146": it holds none at all. */
  getPayeeList: (account?: BankAccount) =>
    query('getPayeeList', payeeListRequest(account), { payeeDetails: list(readKalvoPayee) }),
  /** Any refusal says that the retail host holds none. A server that broke has said nothing. */
  getHarlunePayeeList: () =>
    deed(query('getHarlunePayeeList', {}, { payeeList: list(readHarlunePayee) })),
  addPayee: (payee: NewPayee) => deed(command('addPayeeDetails', payee)),
  harluneAddPayee: (payee: NewPayee) => deed(command('addPayeeDetailsInHarlune', payee)),
  verifyIFSCCode: async (request: { ifscCode: string }) =>
    verdict(await send('oapi/V1/ifscValidation', request)),

  getModDashBoardData: () => query('getDashBoardData1', {}, dashboardBody),
  getReminders: () => query('getReminders', {}, { reminders: list(readReminder) }),
  addReminder: (reminder: ReminderEntry) => deed(command('addReminder', reminder, reminders)),
  deleteReminder: (request: { reminderId: RecordId }) =>
    command('deleteReminder', request, reminders),

  getLockerData: () => query('getDocument', {}, documents),
  uploadLokerData: (document: { documentName: string; documentContent: string }) =>
    deed(query('uploadDocument', document, documents)),
  getDocumentById: (request: { documentId: RecordId }) =>
    query('getDocumentById', request, { uploadFile: readDocumentFile }),
  deleteDocumentById: (request: { documentId: RecordId }) =>
    query('deleteDocumentById', request, { documentDetailsList: list(readDocument) }),

  generateOtp: (session: BusinessSession & { payeeType?: 'TPA' }) =>
    query('generateOtp', session, {}),
  /** A series of payments has no mode. */
  addPayment: (payment: RentPayment | Omit<RentPayment, 'paymentMode'>) =>
    deed(query('addPayment', payment, texts('paymentId'))),
  updatePayment: (update: PaymentUpdate) =>
    deed(command('updatePayment', { ...update, paymentStatus: 'S' })),
  getPayments: (search: PaymentSearch = {}) =>
    query('getPayments', search, { payments: readPayments }),

  makeKalvoTransfer: (transfer: KalvoTransfer) =>
    moveMoney('makeBrinvoTransfer', transfer, texts('refID', 'txnAmount')),
  quickPay: (transfer: QuickTransfer) => moveMoney('quickPay', transfer, texts('refID', 'message')),
  makeHarluneQorviTransfer: (transfer: RetailTransfer<'within qorvi'>) =>
    moveMoney('withInQorvi', transfer, reference),
  makeHarluneImpsTransfer: (transfer: RetailTransfer<'imps'>) =>
    moveMoney('impsTransfer', transfer, reference),
  makeHarluneNeftTransfer: (transfer: RetailTransfer<'neft'>) =>
    moveMoney('neftTransfer', transfer, reference),
  makeHarluneRtgsTransfer: (transfer: RetailTransfer<'rtgs'>) =>
    moveMoney('rtgsTransfer', transfer, reference),
  makeUpiPayment: (payment: UpiPayment) =>
    moveMoney({ harlune: 'qorviPayRequest', kalvo: 'upiPayment' }, payment, texts('refID')),
  collectRequest: (request: UpiCollection) =>
    moveMoney({ harlune: 'qorviCollectRequest', kalvo: 'collectrequest' }, request),

  /** The customer's own UPI addresses. */
  getUpiList: () =>
    query({ harlune: 'qorviVpaList', kalvo: 'listVirtualAddresses' }, ownUpiAddressesRequest(), {
      va: textList,
      vpasList: textList,
    }),
  validateVpa: (address: string) =>
    command({ harlune: 'qorviValidateVPA', kalvo: 'validateVPA' }, upiAddressCheck(address)),
  accDetailsByVpa: (address: string) =>
    query('listcustomeraccounts', upiAccountsRequest(address), {
      listCustomerDetails: list(record => textsOf(record, 'account')),
    }),

  /** Asks for the page on which a card pays. */
  paymentInitiationThruCC: (request: CardPaymentRequest) =>
    query('paymentInitiation', request, texts('URL')),
  /** The same operation asks a tenant to pay by card or net banking. */
  collectByCard: (request: CardPaymentRequest) =>
    moveMoney('paymentInitiation', request, texts('ReferenceNumber')),
  intimateLandlordForMerchantRegistration: (request: { mobileNo: string }) =>
    command('sendMerchantNotification', request),
  sorvexMerchantRegistration: (enrolment: MerchantEnrolment) =>
    deed(command('sorvexMerchantRegistration', enrolment)),

  /** The server wants the authorization itself in place of a record, and two slashes in the path. */
  getSchedulePaymentTransactions: async () => {
    const { authorization = '' } = rentSession.user;
    const reply = await send('oapi//V1/getSchedulePaymentTransaction', authorization);
    return readReply(reply, schedules, true);
  },
  getScheduledTransactions: (request: AnyRecord) =>
    query('getAllscheduleTranscation', request, schedules),
  modifySchedulePayment: (change: ScheduleChange) =>
    deed(query('modifySchedulePaymentTransaction', change, {})),
  deleteSchedulePaymentTransactions: (request: { paymentId: string; propertyId: string }) =>
    query('deleteSchedulePaymentTransaction', request, {}),

  // No screen uses these yet.
  addCollectRent: (request: AnyRecord) => command('addCollectRequest', request),
  addAccount: (request: AnyRecord) => command('addAccount', request),
  getDashBoardData: (request: AnyRecord) => command('getDashBoardData', request),
  makeImpsTransfer: (request: AnyRecord) => moveMoney('makeImpsPayment', request),
  makeRtgsTransfer: (request: AnyRecord) => moveMoney('makeRtgsPayment', request),
  makeQorviTransfer: (request: AnyRecord) => moveMoney('makeAccToAccPayment', request),
  validateOtp: (request: AnyRecord) => command('validateOtp', request),
  merchantRegistration: (request: AnyRecord, step: string) =>
    command(`merchantRegistrationService/${step}`, request),

  /** What the downloads of statements and receipts send along. */
  getStatementHeaders: () => ({
    'Content-Type': 'application/json',
    Authorization: rentSession.user.authorization ?? '',
  }),
};

type Path = string | { harlune: string; kalvo: string };

/** An operation that asks for something: without a body in the reply it has failed. */
async function query<Wanted extends Readers>(path: Path, request: object, wanted: Wanted) {
  return readReply(await send(pathOn(path), request), wanted, true);
}

/** An operation whose code alone says whether it was done. */
async function command<Wanted extends Readers = Record<never, never>>(
  path: Path,
  request: object,
  wanted: Wanted = {} as Wanted,
) {
  return readReply(await send(pathOn(path), request), wanted, false);
}

/**
 * Around what records or stores something, or asks somebody for it. When the server broke on its way, nobody knows whether
 * it has done so.
 */
async function deed<Body>(asked: Promise<RentAnswer<Body>>): Promise<RentAnswer<Body>> {
  const answer = await asked;
  if (answer.ended !== 'refused' || !hasBroken(answer.code)) return answer;
  return { ended: 'unanswered', words: answer.bodyText || answer.text };
}

/**
 * Moves money, or asks for it. When the bank has said "200" it has done so, also when it says nothing else. A "200"
 * that isn't the usual text is no success, but no refusal either. Its answer counts also after a new start.
 */
async function moveMoney<Wanted extends Readers = Record<never, never>>(
  path: Path,
  request: object,
  wanted: Wanted = {} as Wanted,
): Promise<MoneyAnswer<BodyOf<Wanted>>> {
  const reading = exchange(pathOn(path), request).then(reply => readReply(reply, wanted, false));
  const answer = await deed(reading);
  if (answer.ended === 'unanswered') return { ...answer, ended: 'unconfirmed' };
  const isHalf = answer.ended === 'refused' && answer.code === '200';
  return isHalf ? { ended: 'unconfirmed' } : answer;
}

function pathOn(path: Path): string {
  if (typeof path === 'string') return `oapi/V1/${path}`;
  return `oapi/V1/${isHarlune() ? path.harlune : path.kalvo}`;
}

export function rentAddress(path: string): string {
  return `${settings.rentBaseUrl}/rentapp/${path}`;
}

/** So long at most the customer waits for an answer, in milliseconds. A request that moves money goes on without him. */
export const patience = 60_000;

/** Whole documents take their time on a slow network. For the record of a payment nobody waits so long. */
const unhurried = ['uploadDocument', 'getDocumentById', 'updatePayment'];

/**
 * Once the host has started the program anew, what was asked before concerns nobody any more: whoever waits goes no
 * further.
 */
async function send(path: string, request: unknown, signedIn = true): Promise<unknown> {
  const { user } = rentSession;
  const timeout = unhurried.some(operation => path.endsWith(operation)) ? undefined : patience;
  const reply = await exchange(path, request, { signedIn, timeout });
  return user === rentSession.user ? reply : new Promise(() => {});
}

/** The reply as it came; nothing when none came or nobody can read it. */
async function exchange(
  path: string,
  request: unknown,
  { signedIn = true, timeout }: { signedIn?: boolean; timeout?: number } = {},
): Promise<unknown> {
  restartSessionExpiry();
  const { user } = rentSession;
  const outcome = await requestJson({
    method: 'POST',
    url: rentAddress(`rent/${path}`),
    headers: signedIn ? { Authorization: user.authorization ?? '' } : {},
    body: typeof request === 'string' ? JSON.stringify(request) : request,
    timeout,
  });
  if (!outcome.ok) return undefined;
  if (!isHarlune()) user.tokenId = tokenIn(outcome.body) ?? user.tokenId;
  return outcome.body;
}

/** The IFSC check answers with a bare value in place of the envelope. */
function verdict(reply: unknown): RentAnswer<{ valid: boolean }> {
  if (reply === undefined) return { ended: 'unanswered' };
  return { ended: 'done', body: { valid: reply === true || reply === 1 || reply === '1' } };
}
