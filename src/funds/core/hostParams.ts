/** An account of a non-resident customer, one of which is chosen to register with. */
export interface NriAccount {
  AccountNumber: string;
  AccountType?: string;
  Accname?: string;
  AccountOpeningDate?: string;
  AcctUnfreezeDate?: string;
  MOP?: string;
}

/** What the host app says about its signed-in customer. It may leave out any part. */
export interface HostParams {
  OberlynxID?: string;
  CustID?: string;
  GAFedId?: string;
  login_status?: string;
  client_id?: string;
  /** The host app: "Harlune" (retail) or "Kalvoret" (business). */
  Platform?: string;
  /** "WM" marks a wealth customer. */
  DelvoraFlag?: string;
  Segment?: string;
  IsNRI?: string | number;
  Geography_Allowed?: string;
  NriAccounts?: NriAccount[];
  AccountNumbers?: string[];
  PAN?: string;
  NameofRedemptionAcc?: string;
  RedemptionAccountNo?: string;
  AccountOpeningDate?: string;
  AcctUnfreezeDate?: string;
  /** Mode of operation of the account; "SING" is a single holder. */
  MOP?: string;
  ActivationYear?: string;
  MobileNumber?: string;
  DOB?: string;
  Gender?: string;
  DeepLinking?: string;
  sessionTimeout?: number;
}

/** The props with which the host starts the program. */
export interface StartProps {
  zelmarquinParams?: string;
}

export const isNonResident = (host: HostParams) => String(host.IsNRI) === '1';
