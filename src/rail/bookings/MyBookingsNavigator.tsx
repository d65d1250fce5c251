import { useState } from 'react';
import { ScreenStack } from '../core/ScreenStack';
import { bookingsScreens } from './screens';
import { TicketList } from './useTicketChange';

/** The screens of the tab "My Bookings", which has a way of its own inside the rail home. */
export function MyBookingsNavigator() {
  const [list] = useState({ isStale: true });

  return (
    <TicketList value={list}>
      <ScreenStack screens={bookingsScreens} />
    </TicketList>
  );
}
