import {
  type BusinessSession,
  businessSession,
  isHarlune,
  type RetailServiceIds,
  rentServiceCodes,
  retailIds,
} from './hostApp';

export type OwnUpiAddressesRequest = RetailServiceIds | BusinessSession;
export type UpiAddressCheck = (RetailServiceIds | BusinessSession) & { virtualAddress: string };

/** Asks for the customer's own UPI addresses. */
export function ownUpiAddressesRequest(): OwnUpiAddressesRequest {
  if (isHarlune()) return retailIds(rentServiceCodes.ownUpiAddresses);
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
export function upiAddressCheck(virtualAddress: string): UpiAddressCheck {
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

export function ownUpiAddressesIn(body: Partial<OwnUpiAddresses>): string[] {
  return body.va?.length ? body.va : (body.vpasList ?? []);
}
