import { addDays, dayOf, instantOf } from '../../../src/common/kolkata';
import type { StartChoice } from '../../host/choice';
import { findPlaces } from '../maps/places';
import { productsFor } from './fares';
import { createRide, type Place, type Ride } from './rides';

export interface Favourite {
  address_type: string;
  address_line1: string;
  lat: string;
  lng: string;
}

export interface CabState {
  /** The customer's account at the operator is linked to the bank. */
  isLinked: boolean;
  /** What the bank and the operator know the customer by; empty until he has signed in. */
  bankToken: string;
  operatorToken: string;
  /** The latest first. */
  rides: Ride[];
  favourites: Favourite[];
  /** Rupees that earlier cancellations cost; the next ride pays them. */
  charges: number[];
}

/** These have no account at the operator. */
const newRiders = ['newRider', 'newcomer'];

export function createState({ customer }: StartChoice, now: Date): CabState {
  const isNew = newRiders.includes(customer);
  const rides = isNew ? [] : pastRides(now);
  const secondsAgo = ridesUnderWay[customer];
  if (secondsAgo) {
    rides.unshift(rideOf('mini', station, office, now.getTime() - 1000 * secondsAgo));
  }
  return {
    isLinked: !isNew,
    bankToken: '',
    operatorToken: '',
    rides,
    favourites: isNew ? [] : [favourite('Home', home), favourite('Work', office)],
    charges: [],
  };
}

const home = placeNamed('Hill View Apartments');
const office = placeNamed('Tech Park');
const station = placeNamed('Central Station');

function placeNamed(name: string): Place {
  const [place] = findPlaces(name);
  if (!place) throw new Error(`The city has no ${name}`);
  const { latitude, longitude, address } = place;
  return { latitude, longitude, address: `${name}, ${address}` };
}

function favourite(name: string, { address, latitude, longitude }: Place): Favourite {
  const [lat, lng] = [latitude, longitude].map(String) as [string, string];
  return { address_type: name, address_line1: address, lat, lng };
}

function pastRides(now: Date): Ride[] {
  const at = (daysAgo: number, time: string) =>
    instantOf(addDays(dayOf(now), -daysAgo), time).getTime();
  const rides = [
    rideOf('auto', station, home, at(16, '21:10')),
    { ...rideOf('prime', office, station, at(9, '18:40')), isCancelled: true },
    rideOf('mini', home, office, at(3, '09:05')),
  ];
  return rides.reverse();
}

/** For the fare that the operator would ask today. */
function rideOf(category: string, pickup: Place, drop: Place, bookedAt: number): Ride {
  const [estimate] = productsFor(pickup, drop, category).ride_estimate;
  const fare = Math.round(estimate?.upfront?.fare ?? estimate?.amount_max ?? 0);
  return createRide({ category, pickup, drop, fare, bookedAt });
}

/** Who has booked a ride when he opens the program, and how many seconds ago. */
const ridesUnderWay: Record<string, number> = { waiting: 20, passenger: 90 };
