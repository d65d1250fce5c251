import { isSet } from '../../common/flags';
import { recordOf, textList, textOf } from '../../common/reading';
import { RailApi } from '../core/api';
import type { ReplyRules } from '../core/replies';
import { nobody } from './passengerTicks';
import { hasDeparted, type Ticket, type TicketPassenger } from './tickets';

/** How the operator cancelled: names and statuses stand by the positions of the passengers. */
export interface CancelResp {
  refundAmount: string;
  name: string[];
  currentStatus: string[];
}

export const cancelRules: ReplyRules<CancelResp> = {
  failed:
    'We do not know whether your ticket was cancelled. Please open "Cancel Ticket" in My Bookings: it shows who still travels.',
  read(data) {
    const record = recordOf(data);
    if (!record || !isSet(record.success)) return undefined;
    return {
      refundAmount: textOf(record.refundAmount),
      name: textList(record.name) ?? [],
      currentStatus: textList(record.currentStatus) ?? [],
    };
  },
};

export const cancel = ({ bookingId, clientTxnId }: Ticket, passengers: string) =>
  RailApi.doCancel({
    reservationId: bookingId,
    agentCanTxnId: clientTxnId,
    psgnToken: passengers,
  });

/** Why nothing of a ticket can be cancelled: as the page says it, and as an answer to the button. */
const closedTickets = {
  TDRFiled: {
    notice: 'TDR filed already, so cancellation is not allowed',
    refusal: 'TDR filed for the PNR, cancellation is not allowed',
  },
  CAN: {
    notice: 'PNR already cancelled, further cancellations are not allowed',
    refusal: 'PNR already cancelled, re-cancellation is not allowed',
  },
  departed: {
    notice: 'Train already departed, cancellation not allowed, please file TDR',
    refusal: 'Cancellation not allowed after train depature, Please file TDR',
  },
};

function closedBy(booking: Ticket) {
  const { ticketStatus } = booking;
  if (ticketStatus === 'TDRFiled' || ticketStatus === 'CAN') return closedTickets[ticketStatus];
  return hasDeparted(booking) ? closedTickets.departed : undefined;
}

export function cancellationNotice(booking: Ticket): string | undefined {
  return closedBy(booking)?.notice;
}

export function cancellationRefusal(booking: Ticket, passengers: string): string | undefined {
  const refusal = closedBy(booking)?.refusal;
  if (refusal) return refusal;
  return passengers === nobody ? 'Select atleast one passenger' : undefined;
}

/** Why a passenger can't be ticked. */
export function tickRefusal(
  booking: Ticket,
  { currentStatus }: TicketPassenger,
): string | undefined {
  if (hasDeparted(booking)) return 'Cancellation not allowed after train depature';
  return currentStatus === 'CAN' ? 'Ticket already cancelled for the passenger' : undefined;
}
