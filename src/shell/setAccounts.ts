import { OlaUtil, restartOlaUtil } from '../cab/core/session';
import { endAlerts } from '../common/phoneAlert';
import { restartWebProfile } from '../common/webProfile';
import { RailData, restartRailData } from '../rail/core/session';
import { endSessionTimer } from '../rent/core/keeper';
import { rentSession, restartRentSession } from '../rent/core/session';
import { type HostUser, readStart, type StartRecord } from './startRecord';

/** What the host starts the program with: JSON text on Android, a record on iOS. */
export interface StartProps {
  intentData?: unknown;
}

/**
 * Fills the session records of all three features from the start record. They begin anew: the host may
 * have kept the program loaded since another customer used it.
 */
export function setAccounts(props: StartProps): void {
  const start = readStart(props.intentData) ?? {};
  const customer = customerOf(start);
  restartRailData(customer);
  restartOlaUtil(customer);
  restartRentSession(customer);
  endSessionTimer();
  // The former screen, with which they end too, may go only once the customer is back from another app.
  endAlerts();
  restartWebProfile(customer);
  if (!start.accounts) console.warn('The host sent no start record that can be read.');
  if (start.accounts?.length) {
    const userDtl = hostUser(start);
    OlaUtil.userIntentData = { ...start, userDtl };
    Object.assign(rentSession.userIntentData, { userDtl, accounts: start.accounts });
    Object.assign(rentSession.user, rentUser(start));
    if (start.from === 'KALVO') Object.assign(rentSession.user, businessHostFacts(start));
    Object.assign(RailData, { accounts: start.accounts, accountsLoaded: true });
  }
  Object.assign(RailData.userDtl, {
    userId: start.userId || '',
    bayUserId: start.bayUserId || start.userId || '',
    token: start.token || '',
    segmentCode: start.customerSegment || 'DF',
  });
}

/** Whose start it is. At the business host a user is known only within his company. */
function customerOf({ userId, from, corpID }: StartRecord): string | undefined {
  return userId ? JSON.stringify([from, corpID, userId]) : undefined;
}

function hostUser(start: StartRecord): HostUser {
  return {
    userId: start.userId,
    bayUserId: start.bayUserId,
    token: start.token,
    userName: start.userName,
    email: start.email,
    mobile: start.mobileNo,
    fcmId: start.fcmId,
    pan: '',
    city: '',
    state: '',
    country: '',
    pincode: '',
    addressline1: '',
    addressline2: '',
    dob: '',
    userType: start.customerSegment,
  };
}

function rentUser(start: StartRecord) {
  return {
    custBayId: start.bayUserId,
    custId: start.userId,
    emailId: start.email,
    fullName: start.userName,
    harluneToken: start.token,
    mobileNo: start.mobileNo,
    from: start.from,
  };
}

function businessHostFacts(start: StartRecord) {
  return {
    corpID: start.corpID,
    userID: start.userId,
    sessionID: start.sessionKey,
    deviceUuid: start.deviceUuid,
    appName: start.appName,
    deviceToken: start.deviceToken,
    mpinRefNr: start.mpinRefNr,
    deviceId: start.deviceId,
    wlDeviceId: start.wlDeviceId,
    tokenId: start.tokenId,
    aliasName: start.aliasName,
  };
}
