import { pdf } from '../pdf';
import type { Booking } from './state';
import { stationNames } from './stations';

export function eTicket(booking: Booking): string {
  return pdf([
    'Electronic Reservation Slip',
    `PNR ${booking.pnrNo}, booking ID ${booking.bookingId}`,
    `${booking.trainNo} ${booking.trainName}, class ${booking.clazz}`,
    `${stationNames[booking.frmStation]} ${booking.depatureTime} - ${stationNames[booking.toStation]} ${booking.arrivalTime}`,
    `Journey date ${booking.journeyDate}`,
    ...booking.passengers.map(({ passengerSerialNumber, passengerName, passengerAge }) =>
      [passengerSerialNumber, passengerName, passengerAge].join(' '),
    ),
  ]);
}
