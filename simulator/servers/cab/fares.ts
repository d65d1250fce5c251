import type { Point } from '../maps/city';
import { lengthOf, routeBetween } from '../maps/routes';

interface Category {
  id: string;
  display_name: string;
  /** Minutes until a cab comes; negative when the operator doesn't know. */
  eta: number;
  ride_now_allowed: boolean;
  /** Rupees: to get in, and for each kilometre. */
  base: number;
  perKilometre: number;
  /** The fare is fixed before the ride. */
  isUpfront?: boolean;
}

const categories: Category[] = [
  { id: 'auto', display_name: 'Auto', eta: 2, base: 25, perKilometre: 13, ride_now_allowed: true },
  {
    ...{ id: 'mini', display_name: 'Mini', eta: 4, base: 45, perKilometre: 14.4 },
    ...{ ride_now_allowed: true, isUpfront: true },
  },
  {
    ...{ id: 'prime', display_name: 'Prime Sedan', eta: 6, base: 60, perKilometre: 17.2 },
    ...{ ride_now_allowed: true, isUpfront: true },
  },
  { id: 'suv', display_name: 'SUV', eta: 9, base: 90, perKilometre: 22, ride_now_allowed: true },
  { id: 'bike', display_name: 'Bike', eta: 3, base: 15, perKilometre: 7, ride_now_allowed: true },
  { id: 'lux', display_name: 'Lux', eta: -1, base: 150, perKilometre: 35, ride_now_allowed: true },
  {
    ...{ id: 'outstation', display_name: 'Outstation', eta: 25, base: 400, perKilometre: 12 },
    ride_now_allowed: false,
  },
];

/** The cabs near a place; with a drop also what each costs. `wanted` asks for one of them. */
export function productsFor(pickup: Point, drop: Point | undefined, wanted: string | null) {
  const offered = categories.filter(({ id }) => !wanted || id === wanted);
  const kilometres = drop && Math.max(lengthOf(routeBetween(pickup, drop)) / 1000, 1);
  return {
    categories: offered.map(({ base, perKilometre, isUpfront, ...category }) => ({
      ...category,
      time_unit: 'minute',
      currency: 'INR',
    })),
    ride_estimate: kilometres ? offered.map(category => estimate(category, kilometres)) : [],
  };
}

function estimate({ id, base, perKilometre, isUpfront }: Category, kilometres: number) {
  const fare = Number((base + perKilometre * kilometres).toFixed(2));
  return {
    category: id,
    distance: Number(kilometres.toFixed(1)),
    booking_fee: 12,
    amount_min: Math.round(0.95 * fare),
    amount_max: Math.round(1.1 * fare),
    ...(isUpfront && { upfront: { fare, fare_id: `fare-${id}-${Math.round(100 * fare)}` } }),
  };
}

const reasons = [
  'Driver asked me to cancel',
  'Expected a shorter wait time',
  'Unable to contact driver',
  'I changed my plans',
  'My reason is not listed',
];

/** Why a ride can be cancelled, and what that costs once the driver waits. */
export const cancellationCharge = 50;
export function cancelReasons(category: string) {
  return {
    cancel_reasons: { [category]: reasons },
    cancellation_policies: {
      [category]: {
        cancellation_charge: cancellationCharge,
        currency: 'INR',
        cancellation_charge_applies_after_time: 1,
        time_unit: 'minute',
      },
    },
  };
}
