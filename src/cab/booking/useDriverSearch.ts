import { useEffect } from 'react';
import { followRide, pollRide } from '../core/currentRide';
import { showAlert } from '../core/dialogs';
import { isActive } from '../core/rideStates';
import { change, useCabDispatch, useCabState } from '../core/store';
import { endSearch } from './booking';

/** Looks for a driver as long as the operator does, on whatever screen the customer is meanwhile. */
export function useDriverSearch() {
  const dispatch = useCabDispatch();
  const search = useCabState(state => state.search);

  useEffect(() => {
    if (!search) return;
    const stopAsking = pollRide(search.bookingId, 5, track => {
      if (isActive(track.status)) dispatch(followRide(search, track));
    });
    const timer = setTimeout(
      () => {
        dispatch(endSearch());
        dispatch(change({ expiredSearch: search }));
        dispatch(showAlert('Driver Not Found', 'Please try after sometime'));
      },
      1000 * (search.bookingTimeout + 3),
    );
    return () => {
      stopAsking();
      clearTimeout(timer);
    };
  }, [search, dispatch]);
}
