import { type JsonRecord, recordOf, textsOf } from '../../common/reading';
import { isOlderThanCurrentTime, isOlderThanCurrentTimeForTdr } from '../core/journeyTimes';
import { type PastBooking, readPastBooking } from '../core/records';

/** A booking of the list. A TDR sends its record back with everything that came. */
export interface Ticket extends PastBooking {
  received: JsonRecord;
}

export function readTicket(value: unknown): Ticket {
  return { ...readPastBooking(value), received: recordOf(value) ?? {} };
}

export interface TicketPassenger {
  passengerName: string;
  passengerAge: string;
  /** "CAN" for who travels no more. */
  currentStatus: string;
  received: JsonRecord;
}

export function readTicketPassenger(value: unknown): TicketPassenger {
  return {
    ...textsOf(value, 'passengerName', 'passengerAge', 'currentStatus'),
    received: recordOf(value) ?? {},
  };
}

export function hasDeparted({ journeyDate, depatureTime }: Ticket): boolean {
  return isOlderThanCurrentTime(journeyDate, depatureTime);
}

/** Why no TDR can be filed for a ticket now; nothing when one can. */
export function tdrRefusal({
  ticketStatus,
  journeyDate,
  depatureTime,
}: Ticket): string | undefined {
  if (ticketStatus === 'TDRFiled') return 'TDR already filed, Re-filing TDR is not allowed ';
  if (ticketStatus === 'CAN') return 'Ticket already cancelled, Filing TDR is not allowed ';
  if (isOlderThanCurrentTimeForTdr(journeyDate, depatureTime)) return undefined;
  return 'File TDR is allowed only from four hours before the scheduled departure of the train';
}
