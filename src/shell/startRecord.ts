/** One of the customer's accounts at the bank, as the host hands it over. */
export interface AccountEntry {
  accNo: string;
  accType: string;
  accountName?: string;
  fsId?: string;
}

/** What the host app says about the customer and the feature to show. */
export interface StartRecord {
  targetType?: string;
  from?: string;
  accounts?: AccountEntry[];
  accTypeLabels?: Record<string, string>;
  versionNo?: string;
  userId?: string;
  bayUserId?: string;
  token?: string;
  userName?: string;
  email?: string;
  mobileNo?: string;
  customerSegment?: string;
  fcmId?: string;
  corpID?: string;
  sessionKey?: string;
  deviceUuid?: string;
  appName?: string;
  deviceToken?: string;
  mpinRefNr?: string;
  deviceId?: string;
  wlDeviceId?: string;
  tokenId?: string;
  aliasName?: string;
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
