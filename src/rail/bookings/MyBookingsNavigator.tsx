import { useCallback, useMemo, useState } from 'react';
import { ScreenStack } from '../core/ScreenStack';
import { bookingsScreens } from './screens';
import { TicketChanges } from './useTicketChange';

/** The screens of the tab "My Bookings", which has a way of its own inside the rail home. */
export function MyBookingsNavigator() {
  const [count, setCount] = useState(0);
  const add = useCallback(() => setCount(before => before + 1), []);
  const changes = useMemo(() => ({ count, add }), [count, add]);

  return (
    <TicketChanges value={changes}>
      <ScreenStack screens={bookingsScreens} />
    </TicketChanges>
  );
}
