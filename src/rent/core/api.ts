import { requestJson } from '../../common/request';
import { settings } from '../../shell/settings';
import type { AuthenticationRequest, Profile } from './authentication';
import type { DashboardReply } from './dashboard';
import { type BusinessSession, isHarlune } from './hostApp';
import { restartSessionExpiry } from './keeper';
import type { LandlordTenant, PartyEntry } from './party';
import type {
  DeleteAccountRequestVO,
  HarluneDeletePayeeRequestVO,
  HarlunePayee,
  KalvoPayee,
  VortaAccountVO,
} from './payee';
import type {
  CardPaymentRequest,
  ListedPayment,
  PaymentUpdate,
  RentPayment,
  RentSchedule,
  ScheduleChange,
} from './payment';
import type { PropertyEntry, RentProperty } from './property';
import type { DocumentFile, LockerDocument, MerchantEnrolment, RentReminder } from './records';
import { type RentAnswer, readReply, tokenIn } from './reply';
import { rentSession } from './session';
import type {
  KalvoTransfer,
  QuickTransfer,
  RetailTransfer,
  UpiCollection,
  UpiPayment,
} from './transfers';
import type { OwnUpiAddresses, OwnUpiAddressesRequest, UpiAddressCheck } from './upi';

type AnyRecord = Record<string, unknown>;
type Parties = { landlordTenant: LandlordTenant[]; landlordTenantId: string };
type RemainingParties = { landLoradTenatList: LandlordTenant[] };
type Reminders = { reminderList: RentReminder[] };
type Schedules = { schedulePayment: RentSchedule[] };

/**
 * Every operation of the rent server. Each sends one record and answers with how it ended; paths and
 * keys are spelled as the server spells them.
 */
export const RentApi = {
  authenticate: (request: AuthenticationRequest) =>
    send('sec/V1/authenticate', request, false).then(reply => readReply<Profile>(reply, true)),
  updateProfile: command<{
    rentUserId?: string;
    tagging: string;
    name?: string;
    pan?: string;
    email_id?: string;
  }>('updateProfile'),

  addProperty: query<PropertyEntry, { property: RentProperty[]; propertyId: string }>(
    'addProperty',
  ),
  updateProperty: query<PropertyEntry, { property: RentProperty[]; propertyList: RentProperty[] }>(
    'updateProperties',
  ),
  deleteProperty: query<{ propertyId: string }, { propertyList: RentProperty[] }>('deleteProperty'),
  getProperties: query<void, { properties: RentProperty[] }>('getProperties'),
  getPINDetails: query<
    { pinCode: string },
    { cityName: string; stateName: string; zipCode: string }
  >('getPincodeData'),

  addLandLord: query<PartyEntry & { vortaAccountVO?: VortaAccountVO }, Parties>('addLanlord'),
  updateLandlord: query<PartyEntry & { vortaAccountVO?: VortaAccountVO }, Parties>(
    'updatetLandlord',
  ),
  deleteLandlord: query<
    {
      landlordTenantId: string;
      deleteAccountRequestVO?: DeleteAccountRequestVO;
      harluneDeletePayeeRequestVO?: HarluneDeletePayeeRequestVO;
    },
    RemainingParties
  >('deleteLandLord'),
  deleteLandLordInRent: query<{ accountNo?: string; landlordTenantId: string }, RemainingParties>(
    'deleteLandLordInRent',
  ),
  getLandLords: query<void, { landlords: LandlordTenant[] }>('getLandlords'),
  addTenant: query<PartyEntry, Parties>('addTenant'),
  updateTenant: query<PartyEntry, Parties>('updateTenant'),
  deleteTenant: query<{ landlordTenantId: string }, RemainingParties>('deleteTenant'),
  getTenants: query<void, { tenants: LandlordTenant[] }>('getTenants'),
  /** Asks the other party to share the credit score. */
  getCbillScore: command<{ landlordId: string }>('getCbillScore'),

  /** The payees of the business host. "146": it holds none at all. */
  getPayeeList: query<
    BusinessSession & { payeeType: 'TPA' | 'RTG' },
    { payeeDetails: KalvoPayee[] }
  >('getPayeeList'),
  getHarlunePayeeList: query<void, { payeeList: HarlunePayee[] }>('getHarlunePayeeList'),
  addPayee: command<{ landlordTenantId: string; vortaAccountVO: VortaAccountVO }>(
    'addPayeeDetails',
  ),
  harluneAddPayee: command<{ landlordTenantId: string; vortaAccountVO: VortaAccountVO }>(
    'addPayeeDetailsInHarlune',
  ),
  verifyIFSCCode: (request: { ifscCode: string }) =>
    send('oapi/V1/ifscValidation', request).then(verdict),

  getModDashBoardData: query<void, DashboardReply>('getDashBoardData1'),
  getReminders: query<void, { reminders: RentReminder[] }>('getReminders'),
  addReminder: command<Omit<RentReminder, 'reminderId'>, Reminders>('addReminder'),
  deleteReminder: command<{ reminderId: string }, Reminders>('deleteReminder'),

  getLockerData: query<void, { documentDetaitlsList: LockerDocument[] }>('getDocument'),
  uploadLokerData: query<
    { documentName: string; documentContent: string },
    { documentDetaitlsList: LockerDocument[] }
  >('uploadDocument'),
  getDocumentById: query<{ documentId: string }, { uploadFile: DocumentFile }>('getDocumentById'),
  deleteDocumentById: query<{ documentId: string }, { documentDetailsList: LockerDocument[] }>(
    'deleteDocumentById',
  ),

  generateOtp: query<BusinessSession & { payeeType?: string }, object>('generateOtp'),
  addPayment: query<RentPayment, { paymentId: string }>('addPayment'),
  updatePayment: command<PaymentUpdate>('updatePayment'),
  getPayments: query<
    { txtFromDate?: string; txtToDate?: string; propertyName?: string; txnType?: string },
    { payments: ListedPayment[] }
  >('getPayments'),

  // Once the bank has said "200" the money has moved, also when it says nothing else.
  makeKalvoTransfer: command<KalvoTransfer, { refID: string; txnAmount: number | string }>(
    'makeBrinvoTransfer',
  ),
  quickPay: command<QuickTransfer, { refID: string; message: string }>('quickPay'),
  makeHarluneQorviTransfer: command<RetailTransfer, { refrenceNo: string }>('withInQorvi'),
  makeHarluneImpsTransfer: command<RetailTransfer, { refrenceNo: string }>('impsTransfer'),
  makeHarluneNeftTransfer: command<RetailTransfer, { refrenceNo: string }>('neftTransfer'),
  makeHarluneRtgsTransfer: command<RetailTransfer, { refrenceNo: string }>('rtgsTransfer'),
  makeUpiPayment: command<UpiPayment, { refID: string }>({
    harlune: 'qorviPayRequest',
    kalvo: 'upiPayment',
  }),
  collectRequest: command<UpiCollection>({
    harlune: 'qorviCollectRequest',
    kalvo: 'collectrequest',
  }),

  /** The customer's own UPI addresses. "147": the business host knows none. */
  getUpiList: query<OwnUpiAddressesRequest, OwnUpiAddresses>({
    harlune: 'qorviVpaList',
    kalvo: 'listVirtualAddresses',
  }),
  validateVpa: command<UpiAddressCheck>({ harlune: 'qorviValidateVPA', kalvo: 'validateVPA' }),
  accDetailsByVpa: query<
    BusinessSession & { vpa: string; transferType: 'C' },
    { listCustomerDetails: { account: string }[] }
  >('listcustomeraccounts'),

  paymentInitiationThruCC: query<
    CardPaymentRequest,
    { URL: string; ReferenceNumber: string; landlordAccountNo: string; message: string }
  >('paymentInitiation'),
  intimateLandlordForMerchantRegistration: command<{ mobileNo: string }>(
    'sendMerchantNotification',
  ),
  sorvexMerchantRegistration: command<MerchantEnrolment>('sorvexMerchantRegistration'),

  /** The server wants the authorization itself in place of a record, and two slashes in the path. */
  getSchedulePaymentTransactions: () =>
    send('oapi//V1/getSchedulePaymentTransaction', rentSession.user.authorization ?? '').then(
      reply => readReply<Schedules>(reply, true),
    ),
  getScheduledTransactions: query<AnyRecord, Schedules>('getAllscheduleTranscation'),
  modifySchedulePayment: query<ScheduleChange, object>('modifySchedulePaymentTransaction'),
  deleteSchedulePaymentTransactions: query<{ paymentId: string; propertyId: string }, object>(
    'deleteSchedulePaymentTransaction',
  ),

  // No screen uses these yet.
  addCollectRent: command<AnyRecord>('addCollectRequest'),
  addAccount: command<AnyRecord>('addAccount'),
  getDashBoardData: command<AnyRecord>('getDashBoardData'),
  makeImpsTransfer: command<AnyRecord>('makeImpsPayment'),
  makeRtgsTransfer: command<AnyRecord>('makeRtgsPayment'),
  makeQorviTransfer: command<AnyRecord>('makeAccToAccPayment'),
  validateOtp: command<AnyRecord>('validateOtp'),
  merchantRegistration: (request: AnyRecord, step: string) =>
    send(`oapi/V1/merchantRegistrationService/${step}`, request).then(reply =>
      readReply(reply, false),
    ),

  /** What the downloads of statements and receipts send along. */
  getStatementHeaders: () => ({
    'Content-Type': 'application/json',
    Authorization: rentSession.user.authorization ?? '',
  }),
};

type Path = string | { harlune: string; kalvo: string };

/** An operation that asks for something: without a body in the reply it has failed. */
function query<Request, Body>(path: Path) {
  return async (request: Request) => readReply<Body>(await send(pathOn(path), request), true);
}

/** An operation whose code alone says whether it was done. */
function command<Request, Body = object>(path: Path) {
  return async (request: Request) => readReply<Body>(await send(pathOn(path), request), false);
}

function pathOn(path: Path): string {
  if (typeof path === 'string') return `oapi/V1/${path}`;
  return `oapi/V1/${isHarlune() ? path.harlune : path.kalvo}`;
}

export function rentAddress(path: string): string {
  return `${settings.rentBaseUrl}/rentapp/${path}`;
}

/** The reply as it came; nothing when none came or nobody can read it. */
async function send(path: string, request: unknown, signedIn = true): Promise<unknown> {
  restartSessionExpiry();
  const { user } = rentSession;
  const outcome = await requestJson({
    method: 'POST',
    url: rentAddress(`rent/${path}`),
    headers: signedIn ? { Authorization: user.authorization ?? '' } : {},
    body: typeof request === 'string' ? JSON.stringify(request) : (request ?? {}),
  });
  // The host has started the program for another customer meanwhile: whoever waits goes no further.
  if (user !== rentSession.user) return new Promise(() => {});
  if (!outcome.ok) return undefined;
  if (!isHarlune()) user.tokenId = tokenIn(outcome.body) ?? user.tokenId;
  return outcome.body;
}

/** The IFSC check answers with a bare value in place of the envelope. */
function verdict(reply: unknown): RentAnswer<{ valid: boolean }> {
  if (reply === undefined) return { ended: 'unanswered' };
  return { ended: 'done', body: { valid: reply === true || reply === 1 || reply === '1' } };
}
