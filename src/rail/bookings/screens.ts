import type { ComponentType } from 'react';
import { onDemand } from '../../common/onDemand';
import { MyBookings } from './MyBookings';
import type { BookingsScreenProps, MyBookingsRoutes } from './routes';

type Screens = { [Name in keyof MyBookingsRoutes]: ComponentType<BookingsScreenProps<Name>> };

export const bookingsScreens: Screens = {
  MyBookings,
  CancelTicketEntry: onDemand(() => import('./CancelTicketEntry'), 'CancelTicketEntry'),
  CancelTicketDetails: onDemand(() => import('./CancelTicketDetails'), 'CancelTicketDetails'),
  CancelTicketConfirm: onDemand(() => import('./CancelTicketConfirm'), 'CancelTicketConfirm'),
  TDREntry: onDemand(() => import('./TDREntry'), 'TDREntry'),
  TDRPassengers: onDemand(() => import('./TDRPassengers'), 'TDRPassengers'),
  TDRConfirm: onDemand(() => import('./TDRConfirm'), 'TDRConfirm'),
};
