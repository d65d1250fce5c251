import type { StartChoice } from '../../host/choice';
import { findPlaces } from '../maps/places';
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
  if (secondsAgo) rides.unshift(rideUnderWay(now, secondsAgo));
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
  const daysAgo = (days: number, hours: number) => now.getTime() - (24 * days + hours) * 3_600_000;
  return [
    createRide({
      category: 'mini',
      pickup: home,
      drop: office,
      fare: 186,
      bookedAt: daysAgo(3, 2),
    }),
    {
      ...createRide({
        category: 'prime',
        pickup: office,
        drop: station,
        fare: 241,
        bookedAt: daysAgo(9, 5),
      }),
      isCancelled: true,
    },
    createRide({
      category: 'auto',
      pickup: station,
      drop: home,
      fare: 94,
      bookedAt: daysAgo(16, 1),
    }),
  ];
}

/** Who has booked a ride when he opens the program, and how many seconds ago. */
const ridesUnderWay: Record<string, number> = { waiting: 20, passenger: 90 };

function rideUnderWay(now: Date, secondsAgo: number): Ride {
  const bookedAt = now.getTime() - 1000 * secondsAgo;
  return createRide({ category: 'mini', pickup: station, drop: office, fare: 214, bookedAt });
}
