import type { ComponentType } from 'react';
import { onDemand } from '../../common/onDemand';
import { MyBookings } from './MyBookings';
import type { BookingsScreenProps, MyBookingsRoutes } from './routes';

type Screens = { [Name in keyof MyBookingsRoutes]: ComponentType<BookingsScreenProps<Name>> };

export const bookingsScreens: Screens = {
  MyBookings,
  CancelTicketEntry: onDemand(() =>
    import('./CancelTicketEntry').then(file => file.CancelTicketEntry),
  ),
  CancelTicketDetails: onDemand(() =>
    import('./CancelTicketDetails').then(file => file.CancelTicketDetails),
  ),
  CancelTicketConfirm: onDemand(() =>
    import('./CancelTicketConfirm').then(file => file.CancelTicketConfirm),
  ),
  TDREntry: onDemand(() => import('./TDREntry').then(file => file.TDREntry)),
  TDRPassengers: onDemand(() => import('./TDRPassengers').then(file => file.TDRPassengers)),
  TDRConfirm: onDemand(() => import('./TDRConfirm').then(file => file.TDRConfirm)),
};
