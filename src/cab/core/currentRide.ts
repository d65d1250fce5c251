import { OlaApi } from './api';
import type { RideRecord, RideTrack } from './records';
import { type CabThunk, type CurrentRide, change, type OlaState } from './store';

type RideIds = Pick<CurrentRide, 'bookingId' | 'rideId' | 'cabType'>;

/** Makes this the ride that the customer follows, and shows it at the foot of the home. It has a driver. */
export function followRide(ids: RideIds, track: RideTrack): CabThunk<void> {
  const { bookingId, rideId, cabType } = ids;
  const ride = { bookingId, rideId, cabType, trackDtl: track, track };
  return (dispatch, read) => {
    const { search } = read();
    const otherSearch = search?.bookingId === bookingId ? undefined : search;
    dispatch(change({ ride, search: otherSearch, activeModalName: 'DRIVERDTL' }));
  };
}

/** Follows a ride of the bank's list that is under way; tells whether the operator still knows it. */
export function openRide(record: RideRecord): CabThunk<Promise<boolean>> {
  return async dispatch => {
    const { olaBookingId: bookingId, rideId, cabType } = record;
    const answer = await OlaApi.trackRide(bookingId);
    if (answer.ok) dispatch(followRide({ bookingId, rideId, cabType }, answer.body));
    return answer.ok;
  };
}

/** Shows where the ride stands now. Once it is over, the operator no longer tells who drove: that stays. */
export function updateRide(latest: RideTrack): CabThunk<void> {
  return (dispatch, read) => {
    const { ride } = read();
    if (!ride) return;
    const { car, driverName, driverRating, driverNumber } = latest.driverName ? latest : ride.track;
    const track = { ...latest, car, driverName, driverRating, driverNumber };
    dispatch(change({ ride: { ...ride, track } }));
  };
}

export function tellTimeAway(secondsAway?: number): CabThunk<void> {
  return (dispatch, read) => {
    const { ride } = read();
    if (ride) dispatch(change({ ride: { ...ride, secondsAway } }));
  };
}

/** "Mini, 4min away" while the cab comes, and what is known of that. */
export function rideTitle({ ride, products }: OlaState): string {
  if (!ride) return '';
  const { cabType, track, secondsAway } = ride;
  const category = products?.categories.find(({ id }) => id === cabType);
  const name = category?.display_name || cabType;
  if (track.status !== 'CALL_DRIVER' || secondsAway === undefined) return name;
  return `${name}, ${Math.max(Math.ceil(secondsAway / 60), 1)}min away`;
}

/**
 * Asks the operator again and again where a ride stands, until the function that comes back is called. An
 * answer that a later one has overtaken tells nothing, nor does one that comes after the end.
 */
export function pollRide(
  bookingId: string,
  seconds: number,
  onTrack: (track: RideTrack) => void,
): () => void {
  let [asked, told] = [0, 0];
  const timer = setInterval(async () => {
    asked += 1;
    const place = asked;
    const answer = await OlaApi.trackRide(bookingId);
    if (!answer.ok || place < told) return;
    told = place;
    onTrack(answer.body);
  }, 1000 * seconds);
  return () => {
    clearInterval(timer);
    told = Number.POSITIVE_INFINITY;
  };
}
