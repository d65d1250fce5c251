import {
  type JsonRecord,
  numberOf,
  recordOf,
  recordsOf,
  textList,
  textOf,
  textsOf,
} from '../../common/reading';
import type { Place, Point } from './geography';

/** What the bank says of the customer: his account at the cab operator, the tokens, his rides. */
export interface CabAccount {
  /** The account is linked, and its token can be used. */
  olaTokenAvailable: boolean;
  /** What the operator knows the program and the customer by. */
  olaXappToken: string;
  olaCustAuthToken: string;
  /** What the bank knows the customer by. */
  authToken: string;
  olaUserId: string;
  /** The operator's page for linking an account, and the address on which it ends. */
  oauthUrl: string;
  returnURI: string;
  /** The latest first. */
  rides: RideRecord[];
}

export function readCabAccount(value: unknown): CabAccount | undefined {
  const body = recordOf(value);
  if (!body) return undefined;
  return {
    ...textsOf(
      body,
      'olaXappToken',
      'olaCustAuthToken',
      'authToken',
      'olaUserId',
      'oauthUrl',
      'returnURI',
    ),
    olaTokenAvailable: body.olaTokenAvailable === true,
    rides: readRides(body.userRidesResponseVO) ?? [],
  };
}

const rideTexts = [
  'olaBookingId',
  'rideId',
  'cabType',
  'cabCategory',
  'bookingStatus',
  'bookingCreationTime',
  'pickupLocationAddress',
  'dropLocationAddress',
  'tripActualAmount',
  'driverName',
  'driverRating',
] as const;

/** A ride as the bank lists it. Its booking time is "YYYY-MM-DDTHH:mm:ss". */
export interface RideRecord extends Record<(typeof rideTexts)[number], string> {
  pickup?: Point;
}

/** What a ride is known by: to the operator, and to the bank. */
export interface RideIds {
  bookingId: string;
  rideId: string;
  cabType: string;
}

export function idsOf({ olaBookingId: bookingId, rideId, cabType }: RideRecord): RideIds {
  return { bookingId, rideId, cabType };
}

/** Nothing without a body; a body without bookings has none. */
export function readRides(value: unknown): RideRecord[] | undefined {
  const body = recordOf(value);
  if (!body) return undefined;
  const read = (ride: JsonRecord): RideRecord => ({
    ...textsOf(ride, ...rideTexts),
    pickup: pointOf(ride.pickupLatitude, ride.pickupLongitute),
  });
  return recordsOf(body.bookings, read) ?? [];
}

/** A booking that the bank has accepted, and that the operator seeks a driver for. */
export interface Booking extends Omit<RideIds, 'cabType'> {
  /** Seconds that the operator looks for a driver. */
  bookingTimeout?: number;
}

/** Without its numbers a ride could be neither followed nor taken back. */
export function readBooking(value: unknown): Booking | undefined {
  const { bookingId, rideId } = textsOf(value, 'bookingId', 'rideId');
  if (!bookingId || !rideId) return undefined;
  return { bookingId, rideId, bookingTimeout: numberOf(recordOf(value)?.bookingTimeout) };
}

/** One kind of cab. */
export interface Category {
  id: string;
  display_name: string;
  /** Until a cab comes; negative when the operator doesn't know yet. */
  eta: number;
  time_unit: string;
  ride_now_allowed: boolean;
}

/** What a ride in one category costs, in rupees. */
export interface RideEstimate {
  category: string;
  /** A fare that is fixed before the ride. */
  upfront?: { fare: number; fare_id: string };
  amount_min?: number;
  amount_max?: number;
  booking_fee?: number;
}

export interface Products {
  categories: Category[];
  /** By category; of several for one the last counts. Empty as long as there is no drop. */
  rideEstimates: Record<string, RideEstimate>;
  /** Rupees that earlier cancellations have cost and the next ride pays. */
  previousCharges: number;
}

export function readProducts(value: unknown): Products | undefined {
  const reply = recordOf(value) ?? {};
  const categories = recordsOf(reply.categories, readCategory);
  if (!categories) return undefined;
  const estimates = (recordsOf(reply.ride_estimate, readEstimate) ?? []).filter(isPriced);
  const charges = recordsOf(reply.previous_cancellation_charges, ({ amount }) => numberOf(amount));
  return {
    categories,
    rideEstimates: Object.fromEntries(estimates.map(estimate => [estimate.category, estimate])),
    previousCharges: (charges ?? []).reduce<number>((sum, charge = 0) => sum + charge, 0),
  };
}

function readCategory(record: JsonRecord): Category {
  return {
    ...textsOf(record, 'id', 'display_name', 'time_unit'),
    eta: numberOf(record.eta) ?? -1,
    ride_now_allowed: record.ride_now_allowed === true,
  };
}

/** Where one has no figure, another may: only a cab with a meter has none at all. */
function isPriced({ upfront, amount_max }: RideEstimate): boolean {
  return Boolean(upfront || amount_max);
}

/** An upfront fare of nothing is none. */
function readEstimate(record: JsonRecord): RideEstimate {
  const upfront = recordOf(record.upfront);
  const fare = numberOf(upfront?.fare);
  return {
    category: textOf(record.category),
    ...(fare && { upfront: { fare, fare_id: textOf(upfront?.fare_id) } }),
    amount_min: numberOf(record.amount_min),
    amount_max: numberOf(record.amount_max),
    booking_fee: numberOf(record.booking_fee),
  };
}

/** Where a ride stands, as the operator tells it. */
export interface RideTrack {
  status: string;
  pickup?: Point;
  drop?: Point;
  driver?: Point;
  /** The car's heading, in degrees from north. */
  bearing?: number;
  car: Record<'car_color' | 'car_model' | 'cab_number', string>;
  /** What the customer tells the driver, so that the ride begins. */
  startCode: string;
  driverName: string;
  driverRating?: number;
  driverNumber: string;
  /** The whole reply as it came: the bank wants it with a cancellation. */
  reply: JsonRecord;
}

export function readTrack(value: unknown): RideTrack | undefined {
  const reply = recordOf(value);
  if (reply?.status !== 'SUCCESS') return undefined;
  const { driver_name, driver_number } = textsOf(reply, 'driver_name', 'driver_number');
  return {
    status: textOf(reply.booking_status),
    pickup: pointOf(reply.pickup_lat, reply.pickup_lng),
    drop: pointOf(reply.drop_lat, reply.drop_lng),
    driver: pointOf(reply.driver_lat, reply.driver_lng),
    bearing: numberOf(reply.bearing),
    car: textsOf(reply.cab_details, 'car_color', 'car_model', 'cab_number'),
    startCode: textOf(recordOf(recordOf(reply.otp)?.start_trip)?.value),
    driverName: driver_name,
    driverRating: numberOf(reply.driver_rating),
    driverNumber: driver_number,
    reply,
  };
}

/** Why a ride can be cancelled, by category. */
export type CancelReasons = Partial<Record<string, string[]>>;

export function readReasons(value: unknown): CancelReasons {
  const reasons = recordOf(recordOf(value)?.cancel_reasons) ?? {};
  const lists = Object.entries(reasons).map(([category, list]) => [category, textList(list)]);
  return Object.fromEntries(lists);
}

/** What can be said about a driver; nothing unless the operator offers a list. */
export function readFeedbackOptions(value: unknown): { driver_feedback_options?: string[] } {
  const reply = recordOf(value);
  if (reply?.status !== 'SUCCESS') return {};
  return { driver_feedback_options: textList(reply.driver_feedback_options) };
}

/** A place that the customer has named, like his home. */
export interface Favourite extends Place {
  /** Its name. */
  description: string;
  formatted_address: string;
}

/** Who has saved no place may get no list either. */
export function readFavourites(value: unknown): Favourite[] {
  const places = recordsOf(recordOf(value)?.locations, readFavourite) ?? [];
  return places.filter(place => place !== undefined);
}

/** Nothing without a name, an address and a place, all written as texts. */
function readFavourite(record: JsonRecord): Favourite | undefined {
  const { address_type, address_line1, city, state, country } = textsOf(
    record,
    'address_type',
    'address_line1',
    'city',
    'state',
    'country',
  );
  const needed = [record.address_type, record.address_line1, record.lat, record.lng];
  const point = pointOf(record.lat, record.lng);
  if (!point || !needed.every(text => typeof text === 'string' && text !== '')) return undefined;
  const address = [address_line1, city, state, country].filter(part => part !== '');
  return { ...point, description: address_type, formatted_address: address.join(' ') };
}

export function pointOf(latitude: unknown, longitude: unknown): Point | undefined {
  const point = { latitude: numberOf(latitude), longitude: numberOf(longitude) };
  return point.latitude !== undefined && point.longitude !== undefined
    ? (point as Point)
    : undefined;
}
