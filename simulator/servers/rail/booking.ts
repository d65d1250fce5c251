import { instantOf, readDay } from '../../../src/common/kolkata';
import { type Answer, type Call, json, page } from '../backEnd';
import { availabilityFrom, ticketStatus } from './availability';
import { amountsOf, type Traveller } from './fares';
import { berthsOf } from './masterData';
import { nothingToBookPage, signInPage } from './operatorPage';
import type { Booking, Passenger, RailState } from './state';
import { stationNames } from './stations';
import { type Ride, rideOf, ridesBetween } from './trains';

export type RailCall = Call<RailState>;

export const data = (content: unknown): Answer =>
  json({ status: { code: '000', desc: 'Success' }, data: content });
export const code = (value: string): Answer => json({ status: { code: value, desc: 'None' } });
export const refusal = (errorMessage: string): Answer => data({ errorMessage });

/** A pair that the operator refuses while Tatkal tickets are sold. */
const closedPair = ['NDLS', 'SVDK'];

export function findTrains({ body }: RailCall): Answer {
  const { frmStation, toStation } = body as Record<string, string>;
  const asked = [frmStation, toStation];
  if (closedPair.every(station => asked.includes(station))) {
    return refusal('50036 - Action not allowed');
  }
  const rides = ridesBetween(frmStation ?? '', toStation ?? '');
  const codes = rides.flatMap(({ from, to }) => [from, to]);
  return data({
    trainBtwnStnsList: rides.map(ride => ({
      trainNumber: ride.number,
      trainName: ride.name,
      fromStnCode: ride.from,
      toStnCode: ride.to,
      departureTime: ride.departure,
      arrivalTime: ride.arrival,
      duration: ride.duration,
      avlClasses: ride.classes,
    })),
    stationNames: Object.fromEntries(codes.map(station => [station, stationNames[station]])),
  });
}

interface Enquiry {
  trainNo: string;
  frmStation: string;
  toStation: string;
  date: string;
  clazz: string;
  quota: string;
  pmtEnqFlag: 'Y' | 'N';
  enquiryRequestDTO: {
    wsUserLogin?: string;
    travelInsuranceOpted?: boolean;
    passengerList?: (Passenger & { childBerthFlag?: boolean; saveFlag?: boolean })[];
  };
}

/** Availability and fare; with the payment flag also the booking that can then be paid. */
export function enquire(call: RailCall): Answer {
  const enquiry = call.body as Enquiry;
  const { clazz, frmStation, toStation } = enquiry;
  const ride = rideOf(enquiry.trainNo, frmStation, toStation);
  const day = readDay(enquiry.date, 'DD-MM-YYYY');
  if (!ride || !day || !ride.classes.includes(clazz)) return refusal('No such train on this day');
  const { passengerList = [], travelInsuranceOpted = false } = enquiry.enquiryRequestDTO;
  const travellers: Traveller[] = passengerList.map(({ passengerAge, childBerthFlag }) => ({
    age: Number(passengerAge),
    withBerth: childBerthFlag !== false,
  }));
  const paid = enquiry.pmtEnqFlag === 'Y';
  const party = paid ? travellers : [{ age: 30, withBerth: true }];
  const amounts = amountsOf(ride, clazz, party, travelInsuranceOpted);
  const departure = instantOf(day, ride.departure);
  return data({
    ...amounts,
    avlDayList: availabilityFrom(day, departure, call.now, clazz),
    bkgCfg: bookingConfig(ride, clazz),
    fromStationName: stationNames[ride.from],
    toStationName: stationNames[ride.to],
    ...(paid && { clientTransactionId: priced(call.state, enquiry, ride, amounts.totalAmount) }),
  });
}

function bookingConfig(ride: Ride, clazz: string) {
  return {
    applicableBerthTypes: berthsOf[clazz],
    seniorCitizenApplicable: true,
    // Bhopal asks its visitors where they will stay.
    captureAddress: ride.to === 'BPL' ? '1' : '0',
    travelInsuranceEnabled: true,
    foodChoiceEnabled: /RAJDHANI|SHATABDI/.test(ride.name),
    foodDetails: ['V', 'N', 'D'],
    gstDetailInputFlag: true,
    gstinPattern: '[0-9]{2}[A-Z]{5}[0-9]{4}[A-Z][1-9A-Z]Z[0-9A-Z]',
  };
}

function priced(state: RailState, enquiry: Enquiry, ride: Ride, totalAmount: number): string {
  const { passengerList = [], wsUserLogin = '' } = enquiry.enquiryRequestDTO;
  const day = readDay(enquiry.date, 'DD-MM-YYYY') ?? '';
  const number = String(state.nextNumber).padStart(4, '0');
  state.nextNumber += 1;
  const booking: Booking = {
    clientTxnId: `QRV${ride.number}${number}`,
    state: 'priced',
    debits: [],
    trainNo: ride.number,
    trainName: ride.name,
    journeyDate: enquiry.date,
    depatureTime: ride.departure,
    arrivalTime: ride.arrival,
    frmStation: ride.from,
    toStation: ride.to,
    clazz: enquiry.clazz,
    quota: enquiry.quota,
    totalAmount,
    ticketStatus: 'BOOKED',
    passengers: passengerList.map((passenger, index) => ({
      ...passenger,
      ...ticketStatus(day, enquiry.clazz, index),
    })),
    userLogin: wsUserLogin,
    pnrNo: `24${ride.number}${number.slice(1)}`,
    bookingId: `10000${ride.number}${number}`,
  };
  state.bookings.push(booking);
  const remembered = passengerList.filter(passenger => passenger.saveFlag);
  state.savedPassengers.push(...remembered);
  return booking.clientTxnId;
}

/** An account from which nothing can be paid. */
const emptyAccount = '50100000000000';

/** Takes the money each time it is asked: paying once is the program's part. */
export function debit({ state, body, tell }: RailCall): Answer {
  const { orderId, accountNumber, amountToBeDebited } = body as Record<string, string | number>;
  const booking = state.bookings.find(one => one.clientTxnId === orderId);
  if (!booking || Number(amountToBeDebited) !== booking.totalAmount) return code('204');
  if (accountNumber === emptyAccount) {
    return data({ status: false, message: 'Insufficient balance in the account' });
  }
  booking.debits.push({ accountNumber: String(accountNumber), amount: booking.totalAmount });
  if (booking.state === 'priced') booking.state = 'debited';
  tell(`₹ ${booking.totalAmount} debited from ${accountNumber} for ${orderId}`);
  return data({ status: 'SUCCESS', statusCode: '000', message: 'Debited' });
}

const bookingOf = ({ state, params }: RailCall) =>
  state.bookings.find(booking => booking.clientTxnId === params.id);

/** Where the bank sends the customer after the debit. */
export function operatorPage(call: RailCall): Answer {
  const booking = bookingOf(call);
  if (booking?.state !== 'debited') return page(nothingToBookPage());
  return page(signInPage(booking, `${call.address}${call.path}`));
}

/** Ends the booking with a result link, which the page posts to the program. */
export function book(call: RailCall): Answer {
  const booking = bookingOf(call);
  if (booking?.state !== 'debited') return json({ fault: 'There is nothing to book' });
  const { password } = JSON.parse(call.text);
  if (!password || password === 'wrong') return json({ fault: 'Invalid password' });
  booking.state = 'booked';
  const names = booking.passengers.map(({ passengerName }) => passengerName);
  const { trainNo, clazz, journeyDate } = booking;
  call.tell(`Ticket made: ${trainNo}, ${clazz}, ${journeyDate}, ${names.join(', ')}`);
  const result = Buffer.from(JSON.stringify(bookingResult(booking))).toString('base64');
  return json({ link: resultLink(result) });
}

export function giveUp(call: RailCall): Answer {
  const booking = bookingOf(call);
  if (booking) booking.state = 'cancelled';
  call.tell(`Booking given up: ${booking?.clientTxnId}`);
  return json({ link: resultLink('CB') });
}

function resultLink(result: string): string {
  return `harlune://rail/success/booking/irctc/v2/${result}`;
}

function bookingResult(booking: Booking) {
  return {
    pnrNumber: booking.pnrNo,
    reservationId: booking.bookingId,
    clientTransactionId: booking.clientTxnId,
    statusCode: '000',
    numberOfAdults: booking.passengers.length,
    psgnDtlList: booking.passengers.map(({ passengerName, ...passenger }, index) => {
      const [status, sold = 17 + index] = passenger.bookingStatus?.split('/') ?? [];
      const [, now = sold] = passenger.currentStatus?.split('/') ?? [];
      const coach = { SL: 'S4', '3A': 'B2', '2A': 'A1', '1A': 'H1' }[booking.clazz] ?? 'C3';
      return {
        passengerName,
        currentStatus: status,
        currentCoachId: status === 'GNWL' ? 'WL' : coach,
        currentBerthNo: now,
        bookingBerthNo: sold,
      };
    }),
  };
}
