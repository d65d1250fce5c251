import { someText, textList, wholeReader } from '../../common/reading';
import { sessionRecord } from '../../common/sessionRecord';
import { Underway } from '../../common/underway';
import { palette } from '../kit/palette';
import { type HostParams, isNonResident } from './hostParams';
import { mobileOf } from './records';

/** Milliseconds without server traffic after which the program ends, unless the host says otherwise. */
const SESSION_TIMEOUT = 3_000_000;

interface SessionFacts {
  primaryColor: string;
  OberlynxID: string;
  DelvoraFlag: 'wealth' | 'retail' | '';
  Platform: string;
  sessionTimeout: number;
  MobileNumber: string;
  /** The mobile number that all folios of the client share. */
  FolioMobileNo: string;
  user_id: string;
  login_status: string;
  client_id: string;
  /** The segment code as the host gives it. */
  Segment: string;
  DOB: string;
  riskProfile: string;
  isNriClient: boolean;
  DeepLinking?: string;
  MOP?: string;
  /** The client codes for which something was ordered, until the customer has read how that ended. */
  orders: Underway<string>;
  /** Those with an order of which he has read that nobody knows how it ended. */
  openOrders: Underway<string>;
  /** Those whose plans may have stopped, though the answer didn't say so. */
  openStops: Underway<string>;
  /** A client code may be registered by now, though the answer didn't say so. */
  mayHaveRegistered: boolean;
  /**
   * What was ordered or stopped of the adviser's plans, or may have been, by `adviceKey`, and what was bought by hand. It is
   * not offered again.
   */
  followedAdvice: Underway<{ clientCode: string; keys: string[] }>;
}

const freshFacts = (): SessionFacts => ({
  primaryColor: palette.brownRed,
  OberlynxID: '',
  DelvoraFlag: '',
  Platform: 'BrenoxaMOBILE',
  sessionTimeout: SESSION_TIMEOUT,
  MobileNumber: '',
  FolioMobileNo: '',
  user_id: '',
  login_status: '',
  client_id: '',
  Segment: '',
  DOB: '',
  riskProfile: '',
  isNriClient: false,
  orders: new Underway(someText),
  openOrders: new Underway(someText),
  openStops: new Underway(someText),
  mayHaveRegistered: false,
  followedAdvice: new Underway(wholeReader({ clientCode: someText, keys: textList })),
});

const { record, restart, recalled } = sessionRecord(freshFacts, { name: 'funds 1' });

/** The facts of this customer's session. Writing one notifies nobody. */
export const Globals = record;
export const restartSession = restart;
export const sessionRecalled = recalled;

/**
 * Whether there is an order of which nobody knows how it ended. The bank may list it at any moment, and set units aside
 * for it: pages that show either read it again at each visit.
 */
export const awaitsOrder = () => Globals.openOrders.all().length + Globals.orders.all().length > 0;

export const isBusinessHost = () => Globals.Platform === 'Kalvoret';
export const isRetailCustomer = () => Globals.DelvoraFlag === 'retail';

/** What the host's start record says about the session. */
export function sessionFacts(host: HostParams): Partial<SessionFacts> {
  return {
    Platform: host.Platform || 'Harlune',
    OberlynxID: host.OberlynxID ?? '',
    DelvoraFlag: host.DelvoraFlag === 'WM' ? 'wealth' : 'retail',
    sessionTimeout: sessionTimeout(host.sessionTimeout),
    MobileNumber: mobileOf(host.MobileNumber),
    user_id: host.GAFedId || '',
    login_status: host.login_status || 'li',
    client_id: host.client_id || '',
    Segment: host.Segment ?? '',
    DOB: host.DOB ?? '',
    isNriClient: isNonResident(host),
    DeepLinking: host.DeepLinking,
    MOP: host.MOP,
  };
}

function sessionTimeout(given: unknown): number {
  const milliseconds = Number(given);
  return milliseconds > 0 && Number.isFinite(milliseconds) ? milliseconds : SESSION_TIMEOUT;
}
