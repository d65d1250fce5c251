import { numberOf, someText, textOf, wholeReader } from '../../common/reading';
import { sessionRecord } from '../../common/sessionRecord';
import { Underway } from '../../common/underway';
import type { HostUser, StartRecord } from '../../shell/startRecord';
import type { Point } from './geography';
import type { CabAccount, Favourite, RideIds } from './records';

export interface CabSession {
  /** When the host showed the feature. */
  startedAt: number;
  /** The whole start record and the customer; absent until the host brings accounts. */
  userIntentData?: StartRecord & { userDtl: HostUser };
  /** What the bank says of the customer and of his account at the cab operator, with the tokens for both. */
  authObj?: CabAccount;
  /** Where the phone is, which it looks up while the customer is signed in. */
  position?: Promise<Point | undefined>;
  /** When each ride was booked of which nobody knows whether the bank has it, in epoch milliseconds. */
  bookings: Underway<number>;
  /** What was booked, until the bank lists it or no cab comes for it any more. */
  unlisted: Underway<RideIds>;
  /** What the customer has saved, as far as it is known. */
  places: Favourite[];
}

export const {
  record: OlaUtil,
  restart: restartOlaUtil,
  recalled: cabRecalled,
} = sessionRecord<CabSession>(
  () => ({
    startedAt: Date.now(),
    bookings: new Underway(numberOf),
    unlisted: new Underway(wholeReader({ bookingId: someText, rideId: someText, cabType: textOf })),
    places: [],
  }),
  { name: 'cab 1' },
);
