import { addDays, dayOf, formatDay } from '../../../src/common/kolkata';
import type { StartChoice } from '../../host/choice';
import { startRecord } from '../../host/starts/QorviIrt';
import { amountsOf } from './fares';
import { stationNames } from './stations';
import { rideOf } from './trains';

export interface Passenger {
  passengerSerialNumber: number;
  passengerName: string;
  passengerAge: string | number;
  passengerGender: string;
  passengerBerthChoice?: string;
  passengerNationality?: string;
  /** How the ticket was sold and how it stands now, like "GNWL/38" and "CNF"; "CAN" is cancelled. */
  bookingStatus?: string;
  currentStatus?: string;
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
  /** The bank knows only what the tickets cost. */
  withoutTotal?: boolean;
  ticketStatus: 'BOOKED' | 'CAN' | 'TDRFiled';
  passengers: Passenger[];
  userLogin: string;
  pnrNo: string;
  bookingId: string;
}

export interface RailState {
  tokens: Set<string>;
  bookings: Booking[];
  /** Numbers the bookings that are made from here on. */
  nextNumber: number;
  savedPassengers: Omit<Passenger, 'passengerSerialNumber'>[];
  /** The customer's login at the operator, as far as the bank knows it. */
  userLogin?: string;
  /** Whom the operator knows, by login, mobile number and e-mail address. */
  registered: Set<string>;
  /** The letters of the last captcha picture. */
  captcha: string;
}

/** This customer comes for the first time: no login at the operator, no bookings, nobody saved. */
const newcomer = 'newTraveller';

export function createState(start: StartChoice, now: Date): RailState {
  const empty = {
    tokens: new Set<string>(),
    nextNumber: 4,
    savedPassengers: [],
    bookings: [],
    registered: new Set(customersOfOperator),
    captcha: '',
  };
  if (start.customer === newcomer) return empty;
  const { userName, email } = startRecord(start);
  const userLogin = String(email).replace(/@.*/, '').replace('.', '_');
  const family = familyOf(String(userName));
  const booked = (journey: string, days: number, statuses: string[]) =>
    earlierBooking(journey, addDays(dayOf(now), days), statuses, family);
  return {
    ...empty,
    userLogin,
    registered: empty.registered.add(userLogin),
    savedPassengers: family.map(({ passengerSerialNumber, ...passenger }) => passenger),
    bookings: [
      booked('12952 NDLS MMCT 3A', -24, ['CNF', 'CNF']),
      booked('12123 CSMT PUNE CC', -11, ['CNF']),
      booked('12926 NDLS BDTS SL', -58, ['CNF', 'CNF', 'CNF']),
      {
        ...booked('12302 NDLS HWH 3A', 0, ['GNWL/12', 'GNWL/13', 'RAC/4']),
        withoutTotal: true,
      },
      booked('12904 NZM MMCT SL', 9, ['CNF', 'CAN', 'CNF']),
    ],
  };
}

const customersOfOperator = [
  'asha_verma',
  '9820012345',
  'asha.verma@example.com',
  'rohan_v',
  '9820054321',
  'rohan.verma@example.com',
];

const familyOf = (userName: string): Passenger[] =>
  [
    ['Asha', 34, 'F', 'LB'],
    ['Rohan', 36, 'M', 'UB'],
    ['Kamla', 63, 'F', 'LB'],
    ['Mira', 3, 'F', 'NC'],
  ].map(([name, age, gender, berth], index) => ({
    passengerSerialNumber: index + 1,
    passengerName: `${name} ${userName.split(' ').at(-1)}`,
    passengerAge: Number(age),
    passengerGender: String(gender),
    passengerBerthChoice: String(berth),
    passengerNationality: 'IN',
  }));

/** A booking of the family: one of it travels for each status. */
function earlierBooking(
  journey: string,
  day: string,
  statuses: string[],
  family: Passenger[],
): Booking {
  const [trainNo = '', from = '', to = '', clazz = ''] = journey.split(' ');
  const ride = rideOf(trainNo, from, to);
  if (!ride) throw new Error(`Train ${trainNo} doesn't run from ${from} to ${to}`);
  const number = `${trainNo}${formatDay(day, 'DDMM')}`;
  const party = statuses.map(() => ({ age: 30, withBerth: true }));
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
    totalAmount: amountsOf(ride, clazz, party, false).totalAmount,
    ticketStatus: 'BOOKED',
    passengers: family.slice(0, statuses.length).map((passenger, index) => ({
      ...passenger,
      bookingStatus: statuses[index]?.replace('CAN', 'CNF'),
      currentStatus: statuses[index],
    })),
    userLogin: '',
    pnrNo: `2${number}`,
    bookingId: `1000${number}`,
  };
}

/** A booking as the history lists it. */
export function historyEntry(booking: Booking) {
  const { passengers, debits, state, userLogin, totalAmount, withoutTotal, ...rest } = booking;
  return {
    ...rest,
    frmStationName: stationNames[booking.frmStation],
    toStationName: stationNames[booking.toStation],
    totalAmt: withoutTotal ? 0 : totalAmount,
    amount: totalAmount,
    noOfPassengers: passengers.length,
    psgnDtlList: passengers,
  };
}
