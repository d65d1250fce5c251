import { askBank, askOperator, storeAtBank, unlessBroken } from './client';
import type { Point } from './geography';
import {
  readBooking,
  readCabAccount,
  readFavourites,
  readFeedbackOptions,
  readProducts,
  readReasons,
  readRides,
  readTrack,
} from './records';

/** For operations that only say whether they were done. */
const nothing = () => ({});

/** What a booking is sent with. Fares are whole rupees. */
export interface BookingRequest {
  /** The kind of the account, as the host names it; most accounts have none. */
  accountDtl?: string;
  accountNo: string;
  accountType: string;
  category: string;
  coupon_code: '';
  pickup_address: string;
  pickup_lat: number;
  pickup_lng: number;
  drop_address: string;
  drop_lat: number;
  drop_lng: number;
  estimatedMinFare: number;
  estimatedMaxFare: number;
  upfrontFare: number;
  upfrontFareFlag: boolean;
  fare_id: string;
  pickup_mode: 'now';
  platform: string;
}

interface NewFavourite {
  name: string;
  address_type: string;
  address_line1: string;
  lat: string;
  lng: string;
}

interface Cancellation {
  rideId: string;
  reason: string;
  /** The operator's track reply as the ride was opened, whole. */
  trackDetails: object;
}

/** The bank's cab back end: everything that signs in, books, cancels or calls for help. */
export const OlaBankApi = {
  authenticate: (customer: object) => askBank('/ola/sec/V1/authenticate', customer, readCabAccount),
  /** Takes what the operator's page for linking an account has granted. */
  updateOlaToken: (granted: Record<string, string>) =>
    storeAtBank('/ola/oapi/V1/updateUserToken', granted, readCabAccount),
  bookRide: (ride: BookingRequest) => storeAtBank('/ola/oapi/V1/bookRide', ride, readBooking),
  /** Withdraws a booking that has no driver yet. */
  abortRide: (rideId: string) => askBank('/ola/oapi/V1/abortRide', { rideId }, nothing),
  cancelTrip: (ride: Cancellation) => askBank('/ola/oapi/V1/cancelRide', ride, nothing),
  sendSosSignal: (rideId: string) => askBank('/ola/oapi/V1/sendSosSignal', { rideId }, nothing),
  getUserRides: () => askBank('/ola/oapi/V1/getUserRides', { pageNo: '0' }, readRides),
  getFavouritesLocs: () =>
    unlessBroken(askBank('/ola/oapi/V1/getFavouritesLocs', {}, readFavourites)),
  addFavourite: (place: NewFavourite) => storeAtBank('/ola/oapi/V1/addFavourite', place, nothing),
};

interface Journey {
  pickup?: Point;
  drop?: Point;
  category?: string;
}

/** The cab operator's own back end, which the program only reads from. */
export const OlaApi = {
  /** The cabs near the pickup; with a drop also what each costs. */
  getProducts: (journey: Journey, timeout?: number) =>
    askOperator('/products', { ...placesIn(journey), pickup_mode: 'now' }, readProducts, timeout),
  /** What the ride costs in its category. */
  getEstimates: (journey: Required<Journey>, timeout?: number) =>
    askOperator('/products', placesIn(journey), readProducts, timeout),
  trackRide: (booking_id: string) =>
    unlessBroken(askOperator('/bookings/track_ride', { booking_id }, readTrack)),
  /** The customer waits for them, and others serve as well: they come soon or not at all. */
  getCancelReasons: (category: string, pickup?: Point) =>
    askOperator(
      '/bookings/cancel/reasons',
      { category, pickup_lat: pickup?.latitude, pickup_lng: pickup?.longitude },
      readReasons,
      10_000,
    ),
  /** The operator answers nothing but these two categories. */
  getFeedbackOptions: () =>
    askOperator(
      '/bookings/feedback/options?category=rental&sub_category=micro',
      {},
      readFeedbackOptions,
    ),
};

function placesIn({ pickup, drop, category }: Journey) {
  return {
    pickup_lat: pickup?.latitude,
    pickup_lng: pickup?.longitude,
    drop_lat: drop?.latitude,
    drop_lng: drop?.longitude,
    category,
    service_type: 'p2p',
  };
}
