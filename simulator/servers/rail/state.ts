import { addDays, dayOf, formatDay } from '../../../src/common/kolkata';
import type { StartChoice } from '../../host/choice';
import { stationNames } from './stations';
import { rideOf } from './trains';

export interface Passenger {
  passengerSerialNumber: number;
  passengerName: string;
  passengerAge: string | number;
  passengerGender: string;
  passengerBerthChoice?: string;
  passengerNationality?: string;
}

/** A booking from its enquiry on: priced, debited, booked or cancelled. */
export interface Booking {
  clientTxnId: string;
  state: 'priced' | 'debited' | 'booked' | 'cancelled';
  debits: { accountNumber: string; amount: number }[];
  trainNo: string;
  trainName: string;
  journeyDate: string;
  depatureTime: string;
  arrivalTime: string;
  frmStation: string;
  toStation: string;
  clazz: string;
  quota: string;
  totalAmount: number;
  passengers: Passenger[];
  userLogin: string;
  pnrNo: string;
  bookingId: string;
}

export interface RailState {
  tokens: Set<string>;
  bookings: Booking[];
  savedPassengers: Omit<Passenger, 'passengerSerialNumber'>[];
  userLogin?: string;
}

/** This customer comes for the first time: no login at the operator, no bookings, nobody saved. */
const newcomer = 'newTraveller';

export function createState(start: StartChoice, now: Date): RailState {
  if (start.customer === newcomer) return { tokens: new Set(), bookings: [], savedPassengers: [] };
  return {
    tokens: new Set(),
    userLogin: 'asha_verma',
    savedPassengers: family.map(({ passengerSerialNumber, ...passenger }) => passenger),
    bookings: [
      pastBooking('12952', 'NDLS', 'MMCT', '3A', addDays(dayOf(now), -24), family.slice(0, 2)),
      pastBooking('12123', 'CSMT', 'PUNE', 'CC', addDays(dayOf(now), -11), family.slice(0, 1)),
      pastBooking('12926', 'NDLS', 'BDTS', 'SL', addDays(dayOf(now), -58), family.slice(0, 3)),
    ],
  };
}

const family: Passenger[] = [
  ['Asha Verma', 34, 'F', 'LB'],
  ['Rohan Verma', 36, 'M', 'UB'],
  ['Kamla Verma', 63, 'F', 'LB'],
  ['Mira Verma', 3, 'F', 'NC'],
].map(([name, age, gender, berth], index) => ({
  passengerSerialNumber: index + 1,
  passengerName: String(name),
  passengerAge: Number(age),
  passengerGender: String(gender),
  passengerBerthChoice: String(berth),
  passengerNationality: 'IN',
}));

function pastBooking(
  trainNo: string,
  from: string,
  to: string,
  clazz: string,
  day: string,
  passengers: Passenger[],
): Booking {
  const ride = rideOf(trainNo, from, to);
  if (!ride) throw new Error(`Train ${trainNo} doesn't run from ${from} to ${to}`);
  const number = `${trainNo}${formatDay(day, 'DDMM')}`;
  return {
    clientTxnId: `QRV${number}`,
    state: 'booked',
    debits: [],
    trainNo,
    trainName: ride.name,
    journeyDate: formatDay(day, 'DD-MM-YYYY'),
    depatureTime: ride.departure,
    arrivalTime: ride.arrival,
    frmStation: from,
    toStation: to,
    clazz,
    quota: 'GN',
    totalAmount: 1840 * passengers.length,
    passengers,
    userLogin: 'asha_verma',
    pnrNo: `2${number}`,
    bookingId: `1000${number}`,
  };
}

/** A booking as the history lists it. */
export function historyEntry(booking: Booking) {
  const { passengers, debits, state, userLogin, totalAmount, ...rest } = booking;
  return {
    ...rest,
    frmStationName: stationNames[booking.frmStation],
    toStationName: stationNames[booking.toStation],
    totalAmt: totalAmount,
    amount: totalAmount,
    noOfPassengers: passengers.length,
    ticketStatus: 'BOOKED',
    psgnDtlList: passengers,
  };
}
