import { instantOf, readDay } from '../../../src/common/kolkata';
import type { Answer } from '../backEnd';
import { data, type RailCall, refusal } from './booking';
import type { Booking } from './state';
import { stationNames } from './stations';

/** The bookings that have become tickets. */
export const ticketsOf = ({ state }: RailCall) =>
  state.bookings.filter(booking => booking.state === 'booked');

function departureOf({ journeyDate, depatureTime }: Booking): Date {
  return instantOf(readDay(journeyDate, 'DD-MM-YYYY') ?? '', depatureTime);
}

export function pnrStatus(call: RailCall): Answer {
  const ticket = ticketsOf(call).find(({ pnrNo }) => pnrNo === call.params.pnr);
  if (!ticket) return refusal('PNR No. is not valid');
  const departure = departureOf(ticket);
  const hoursLeft = (departure.getTime() - call.now.getTime()) / 3_600_000;
  return data({
    pnrNumber: ticket.pnrNo,
    trainNumber: ticket.trainNo,
    trainName: ticket.trainName,
    sourceStation: stationNames[ticket.frmStation],
    destinationStation: stationNames[ticket.toStation],
    dateOfJourney: `${readDay(ticket.journeyDate, 'DD-MM-YYYY')}T00:00:00`,
    journeyClass: ticket.clazz,
    chartStatus: hoursLeft < 4 ? 'CHART PREPARED' : 'CHART NOT PREPARED',
    passengerList: ticket.passengers,
  });
}

/** The letters of the token stand for the travellers: "YNYNNN" cancels the first and the third. */
export function cancelTicket(call: RailCall): Answer {
  const { reservationId, agentCanTxnId, psgnToken = '' } = call.body as Record<string, string>;
  const ticket = ticketsOf(call).find(one => one.clientTxnId === agentCanTxnId);
  if (!ticket || ticket.bookingId !== reservationId) return refusal('No such reservation');
  if (departureOf(ticket) < call.now) return refusal('The train has departed');
  const { passengers, totalAmount } = ticket;
  const leaving = passengers.filter((_, index) => psgnToken[index] === 'Y');
  if (leaving.length === 0 || leaving.some(({ currentStatus }) => currentStatus === 'CAN')) {
    return refusal('Passenger is already cancelled');
  }
  for (const passenger of leaving) passenger.currentStatus = 'CAN';
  if (passengers.every(({ currentStatus }) => currentStatus === 'CAN')) ticket.ticketStatus = 'CAN';
  const refundAmount = Math.max(
    Math.round((totalAmount / passengers.length - 120) * leaving.length),
    0,
  );
  const names = leaving.map(({ passengerName }) => passengerName).join(', ');
  call.tell(`₹ ${refundAmount} will be refunded for ${agentCanTxnId}: ${names}`);
  return data({
    success: true,
    refundAmount,
    name: passengers.map(({ passengerName }) => passengerName),
    currentStatus: passengers.map(({ currentStatus }) => currentStatus),
  });
}

export function fileTdr(call: RailCall): Answer {
  const { clientTxnId, reason, passengerDetailDTO } = call.body as Record<string, unknown>;
  const ticket = ticketsOf(call).find(one => one.clientTxnId === clientTxnId);
  if (!ticket || !reason || !Array.isArray(passengerDetailDTO)) return refusal('Invalid request');
  if (ticket.ticketStatus !== 'BOOKED') return refusal('TDR cannot be filed for this ticket');
  ticket.ticketStatus = 'TDRFiled';
  call.tell(`TDR filed for ${clientTxnId}: ${reason}, ${passengerDetailDTO.length} passengers`);
  return data({});
}
