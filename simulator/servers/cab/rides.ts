import { dayOf, timeOf } from '../../../src/common/kolkata';
import type { Point } from '../maps/city';
import { placesAround } from '../maps/places';
import { lengthOf, metresPerSecond, placeAlong, routeBetween } from '../maps/routes';

export interface Place extends Point {
  address: string;
}

/** One ride, as the bank and the operator both see it. What has become of it follows from the clock. */
export interface Ride {
  /** The operator's number, and the bank's. */
  bookingId: string;
  rideId: string;
  category: string;
  pickup: Place;
  drop: Place;
  fare: number;
  bookedAt: number;
  /** Absent when nobody takes the ride. */
  driver?: Driver;
  /** The customer has withdrawn or cancelled it. */
  isCancelled: boolean;
}

interface Driver {
  name: string;
  rating: number;
  number: string;
  car: { car_color: string; cab_number: string };
}

const drivers: Driver[] = [
  {
    name: 'Suresh Patil',
    rating: 4.7,
    number: '9820066001',
    car: { car_color: 'White', cab_number: 'MP 04 TA 4821' },
  },
  {
    name: 'Imran Sheikh',
    rating: 4,
    number: '9820066002',
    car: { car_color: 'Silver', cab_number: 'MP 04 TB 1093' },
  },
];

/** What comes for each category. */
const models: Record<string, string> = {
  auto: 'Auto rickshaw',
  mini: 'WagonR',
  prime: 'Swift Dzire',
  suv: 'Six-seater',
  lux: 'Limousine',
};

/** Seconds that the operator looks for a driver. */
export const bookingTimeout = 90;
/** Seconds until a driver is found, until he has come, and that he then waits. */
const [findingTime, comingTime, waitingTime] = [12, 40, 20];

let bookings = 0;

export function createRide(booked: Omit<Ride, 'bookingId' | 'rideId' | 'driver' | 'isCancelled'>) {
  bookings += 1;
  const ride: Ride = {
    ...booked,
    bookingId: `CRN${4_100_200 + bookings}`,
    rideId: `QR${7000 + bookings}`,
    isCancelled: false,
  };
  // Bikes are all taken.
  if (booked.category !== 'bike') ride.driver = drivers[bookings % drivers.length];
  return ride;
}

/** What state the ride is in, and how much of its stretch (0 to 1) the car has driven. */
export function progressOf(ride: Ride, now: Date): { status: string; part: number } {
  const seconds = (now.getTime() - ride.bookedAt) / 1000;
  if (ride.isCancelled) return { status: 'BOOKING_CANCELLED', part: 0 };
  if (!ride.driver) {
    return { status: seconds < bookingTimeout ? 'ALLOTMENT_PENDING' : 'ALLOTMENT_FAILED', part: 0 };
  }
  const ridingTime = Math.max(lengthOf(routeBetween(ride.pickup, ride.drop)) / metresPerSecond, 60);
  const stretches = [
    { status: 'ALLOTMENT_PENDING', time: findingTime },
    { status: 'CALL_DRIVER', time: comingTime },
    { status: 'CLIENT_LOCATED', time: waitingTime },
    { status: 'IN_PROGRESS', time: ridingTime },
  ];
  let since = seconds;
  for (const { status, time } of stretches) {
    if (since < time) return { status, part: since / time };
    since -= time;
  }
  return { status: 'COMPLETED', part: 1 };
}

/** No cab comes or drives for it any more. */
export function isOver(ride: Ride, now: Date): boolean {
  const { status } = progressOf(ride, now);
  return ['COMPLETED', 'BOOKING_CANCELLED', 'ALLOTMENT_FAILED'].includes(status);
}

/** The operator's answer to who follows the ride. */
export function trackReply(ride: Ride, now: Date): object {
  const { pickup, drop, driver, category } = ride;
  const { status, part } = progressOf(ride, now);
  const reply = {
    status: 'SUCCESS',
    request_type: 'TRACK_RIDE',
    booking_status: status,
    pickup_lat: pickup.latitude,
    pickup_lng: pickup.longitude,
    drop_lat: drop.latitude,
    drop_lng: drop.longitude,
  };
  if (!driver || status === 'ALLOTMENT_PENDING') return reply;
  const car = placeAlong(stretchOf(ride, status), status === 'CLIENT_LOCATED' ? 1 : part);
  const place = { driver_lat: car.latitude, driver_lng: car.longitude, bearing: car.bearing };
  if (status === 'COMPLETED' || status === 'BOOKING_CANCELLED') return { ...reply, ...place };
  return {
    ...reply,
    ...place,
    cab_details: { ...driver.car, car_model: models[category], cab_type: category },
    otp: { start_trip: { value: '4821' } },
    driver_name: driver.name,
    driver_rating: driver.rating,
    driver_number: driver.number,
  };
}

/** The driver comes from a place nearby. */
function stretchOf({ pickup, drop }: Ride, status: string): Point[] {
  if (status === 'IN_PROGRESS' || status === 'COMPLETED') return routeBetween(pickup, drop);
  return routeBetween(placesAround(pickup, 1500).at(-1) ?? drop, pickup);
}

/** The ride as the bank lists it. */
export function listedRide(ride: Ride, now: Date): object {
  const { pickup, drop, driver, fare } = ride;
  const { status } = progressOf(ride, now);
  const booked = new Date(ride.bookedAt);
  return {
    olaBookingId: ride.bookingId,
    rideId: ride.rideId,
    cabType: ride.category,
    cabCategory: ride.category,
    bookingStatus: status,
    bookingCreationTime: `${dayOf(booked)}T${timeOf(booked)}`,
    pickupLocationAddress: pickup.address,
    pickupLatitude: pickup.latitude,
    pickupLongitute: pickup.longitude,
    dropLocationAddress: drop.address,
    tripActualAmount: status === 'COMPLETED' ? fare : 0,
    driverName: driver?.name,
    driverRating: driver?.rating,
  };
}
