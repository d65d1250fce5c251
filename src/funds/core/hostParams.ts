import {
  figureOf,
  listOf,
  readRecord,
  recordReader,
  recordsOf,
  someText,
  textOf,
} from '../../common/reading';

/** An account of a non-resident customer, one of which is chosen to register with. */
export type NriAccount = ReturnType<typeof readNriAccount>;
const readNriAccount = recordReader({
  AccountNumber: textOf,
  AccountType: someText,
  Accname: someText,
  AccountOpeningDate: someText,
  AcctUnfreezeDate: someText,
  MOP: someText,
});

/** What the host app says about its signed-in customer. It may leave out any part. */
export type HostParams = ReturnType<typeof readHostRecord>;
const readHostRecord = recordReader({
  OberlynxID: someText,
  CustID: someText,
  GAFedId: someText,
  login_status: someText,
  client_id: someText,
  /** The host app: "Harlune" (retail) or "Kalvoret" (business). */
  Platform: someText,
  /** "WM" marks a wealth customer. */
  DelvoraFlag: someText,
  Segment: someText,
  IsNRI: figureOf,
  Geography_Allowed: someText,
  NriAccounts: (value): NriAccount[] | undefined => recordsOf(value, readNriAccount),
  AccountNumbers: (value): string[] | undefined => listOf(value, textOf)?.filter(Boolean),
  PAN: someText,
  NameofRedemptionAcc: someText,
  RedemptionAccountNo: someText,
  AccountOpeningDate: someText,
  AcctUnfreezeDate: someText,
  /** Mode of operation of the account; "SING" is a single holder. */
  MOP: someText,
  ActivationYear: someText,
  MobileNumber: someText,
  DOB: someText,
  Gender: someText,
  DeepLinking: someText,
  /** Milliseconds. */
  sessionTimeout: figureOf,
});

/** The props with which the host starts the program. */
export interface StartProps {
  zelmarquinParams?: string;
}

export const readHostParams = ({ zelmarquinParams }: StartProps): HostParams =>
  readHostRecord(readRecord(zelmarquinParams));

export const isNonResident = (host: HostParams) => String(host.IsNRI) === '1';
