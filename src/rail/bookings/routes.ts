import type { StackScreenProps } from '@react-navigation/stack';
import type { CancelResp } from './cancellation';
import type { Ticket, TicketPassenger } from './tickets';

interface TicketParams {
  booking: Ticket;
  psgnDtlList: TicketPassenger[];
}

/** The screens inside the tab "My Bookings". */
export type MyBookingsRoutes = {
  MyBookings: undefined;
  CancelTicketEntry: TicketParams;
  CancelTicketDetails: TicketParams & { passengers: string };
  CancelTicketConfirm: { booking: Ticket; passengers: string; cancelResp: CancelResp };
  TDREntry: TicketParams;
  TDRPassengers: TicketParams & { reason: string };
  TDRConfirm: undefined;
};

export type BookingsScreenProps<Name extends keyof MyBookingsRoutes> = StackScreenProps<
  MyBookingsRoutes,
  Name
>;
