import {
  type BusinessSession,
  businessSession,
  isHarlune,
  type RetailServiceIds,
  rentServiceCodes,
  retailIds,
} from './hostApp';
import { rentSession } from './session';

/** How the forms look at a UPI address; whether it exists, the bank knows. */
export const upiAddressRules = {
  regexp: /[a-zA-Z0-9.\-_]{2,256}@[a-zA-Z]{3,64}[^.]*$/,
  isRequired: true,
  minLength: 10,
  maxLength: 50,
  keyBoardType: 'email-address',
} as const;

/** Asks for the customer's own UPI addresses. */
export function ownUpiAddressesRequest() {
  if (isHarlune()) {
    const { mobileNo, ...ids } = retailIds(rentServiceCodes.ownUpiAddresses);
    return ids;
  }
  return businessSession(
    'appName',
    'corpID',
    'deviceUuid',
    'mobileNumber',
    'sessionID',
    'tokenID',
    'userID',
    'deviceId',
    'aliasName?',
  );
}

/** Asks whether a UPI address exists. */
export function upiAddressCheck(virtualAddress: string) {
  if (isHarlune()) return { ...retailIds(rentServiceCodes.checkUpiAddress), virtualAddress };
  const session = businessSession(
    'corpID',
    'userID',
    'mobileNumber',
    'tokenID',
    'deviceUuid',
    'appName',
    'deviceId',
  );
  return { virtualAddress, ...session };
}

/** The retail host may add more to an own address behind a "|"; requests carry the address alone. */
export function upiAddressOf(entry: string): string {
  return entry.split('|', 1)[0] ?? '';
}

export interface OwnUpiAddresses {
  /** On the business host. */
  va: string[];
  /** On the retail host. */
  vpasList: string[];
}

/** The business host's code for a customer without any. */
export const hasNoAddress = '147';

export function ownUpiAddressesIn(body: Partial<OwnUpiAddresses>): string[] {
  return body.va?.length ? body.va : (body.vpasList ?? []);
}

/** Between an own address, as the host lists it, and that of a landlord or tenant. */
export interface UpiTransfer {
  own: string;
  other: string;
  /** The landlord or tenant, where the program knows him. */
  landlordTenantId?: string;
  amount: number | string;
  /** The customer's own remarks, as they go out. The record of a payment has them as typed. */
  note?: string;
}

interface RetailUpiRequest extends RetailServiceIds {
  amount: number | string;
  payerName: string;
  payerVirtualAddr: string;
  payeeVirtualAddr: string;
}

/** The UPI services of the business host know the program by a name of its own. */
type RentalSession = BusinessSession<
  'appName' | 'corpID' | 'deviceUuid' | 'mobileNumber' | 'sessionID' | 'userID'
> & { appName: 'RENTAL' };

interface KalvoUpiRequest extends RentalSession {
  amount: number | string;
  payerVPA: string;
  payeeVPA: string;
  note: string;
  accountType: 'CAA';
  accNum: string;
}

export type UpiPayment = RetailUpiRequest | (KalvoUpiRequest & { tokenId?: string });
export type UpiCollection =
  | (RetailUpiRequest & { accountType: 'SBA'; paymentRemarks: string })
  | (KalvoUpiRequest & { tokenID?: string; expireAfter: string });

export function retailUpiPayment({ own, other, amount }: UpiTransfer): UpiPayment {
  return {
    ...retailIds(rentServiceCodes.upiPayment),
    amount,
    payerName: ownName(),
    payerVirtualAddr: upiAddressOf(own),
    payeeVirtualAddr: other,
  };
}

/** `accNum` is the account behind the own address. */
export function kalvoUpiPayment(transfer: UpiTransfer, accNum: string): UpiPayment {
  const { own, other, amount, note = '' } = transfer;
  return {
    ...rentalSession(),
    ...businessSession('aliasName', 'tokenId'),
    payerVPA: own,
    payeeVPA: other,
    amount,
    note,
    accountType: 'CAA',
    accNum,
  };
}

/** Asks the other for money: the payee is the customer, and so is the one who is named as the payer. */
export function retailUpiCollection(
  { own, other, amount }: UpiTransfer,
  paymentRemarks: string,
): UpiCollection {
  return {
    ...retailIds(rentServiceCodes.upiCollect),
    amount,
    accountType: 'SBA',
    paymentRemarks,
    payerName: ownName(),
    payerVirtualAddr: other,
    payeeVirtualAddr: upiAddressOf(own),
  };
}

export function kalvoUpiCollection(transfer: UpiTransfer, accNum: string): UpiCollection {
  const { own, other, amount, note = '' } = transfer;
  return {
    ...rentalSession(),
    ...businessSession('tokenID'),
    payerVPA: other,
    payeeVPA: own,
    amount,
    note,
    accountType: 'CAA',
    accNum,
    expireAfter: '',
  };
}

/** Asks the business host for the accounts behind an own address. */
export function upiAccountsRequest(vpa: string) {
  return { ...rentalSession(), ...businessSession('tokenID'), transferType: 'C', vpa } as const;
}

function rentalSession(): RentalSession {
  const session = businessSession('corpID', 'deviceUuid', 'mobileNumber', 'sessionID', 'userID');
  return { ...session, appName: 'RENTAL' };
}

/** The customer's name as the host knows him. */
export function ownName(): string {
  return rentSession.userIntentData.userDtl?.userName ?? '';
}
