import type { RideEstimate } from './records';

/** What the customer is asked to pay, in rupees. */
export interface Fare {
  /** The least and the most that the ride may cost; both the same when the fare is fixed. */
  minimum: number;
  ride: number;
  /** What earlier cancellations have cost. */
  charges: number;
  total: number;
  /** Names a fare that is fixed before the ride; empty without one. */
  fareId: string;
}

/**
 * The one rule for what a ride costs: shown, booked and explained. It counts in whole rupees, halves up,
 * unless asked for the exact figures.
 */
export function fareOf(
  offer: { estimate: RideEstimate | undefined; previousCharges: number },
  exact = false,
): Fare {
  const counted = exact ? (rupees: number) => rupees : Math.round;
  const { previousCharges: charges } = offer;
  const { upfront, amount_min, amount_max = 0 } = offer.estimate ?? {};
  const most = upfront?.fare ?? amount_max;
  const least = upfront ? most : Math.min(amount_min ?? most, most);
  return {
    minimum: counted(least),
    ride: counted(most),
    charges,
    total: counted(counted(most) + charges),
    fareId: upfront?.fare_id ?? '',
  };
}
