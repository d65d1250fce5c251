import { useEffect } from 'react';
import { followRide, pollRide } from '../core/currentRide';
import { showAlert } from '../core/dialogs';
import { hasFoundDriver } from '../core/rideStates';
import { useCabDispatch, useCabState } from '../core/store';
import { endSearch } from './booking';

/** Looks for a driver as long as the operator does, on whatever screen the customer is meanwhile. */
export function useDriverSearch() {
  const dispatch = useCabDispatch();
  const search = useCabState(state => state.search);

  useEffect(() => {
    if (!search) return;
    const { bookingId, bookingTimeout } = search;
    const end = Date.now() + 1000 * ((bookingTimeout ?? 60) + 3);
    const { ask, stop } = pollRide(bookingId, 5, (answer, askedAt) => {
      const status = answer.ok ? answer.body.status : '';
      if (answer.ok && hasFoundDriver(status)) return dispatch(followRide(search, answer.body));
      // Where nobody knows how long the operator looks, he says himself that he still does.
      const isOver = bookingTimeout !== undefined || status !== 'ALLOTMENT_PENDING';
      if (askedAt >= end && isOver && (answer.ok || !answer.isLost)) {
        dispatch(endSearch());
        dispatch(showAlert('Driver Not Found', 'Please try after sometime'));
      }
    });
    // The phone may have slept until now: only what the operator says after the end counts.
    const timer = setTimeout(ask, end - Date.now());
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [search, dispatch]);
}
