import { OlaApi } from './api';
import type { CabAnswer } from './client';
import { getRegionFromCoordinates, type Point } from './geography';
import { idsOf, type RideIds, type RideRecord, type RideTrack } from './records';
import { isLive } from './rideStates';
import { OlaUtil } from './session';
import { type CabThunk, change, type DriverSearch, type OlaState } from './store';

/** Adds those of the bank's list that may still bring a cab. What was booked last may not be listed yet. */
export function addLiveRides(rides: RideRecord[]): CabThunk<void> {
  return (dispatch, read) => {
    const { unlisted } = OlaUtil;
    unlisted.strikeOut(one => rides.some(({ rideId }) => rideId === one.rideId));
    const listed = rides.filter(({ bookingStatus }) => isLive(bookingStatus)).map(idsOf);
    const known = [...listed, ...unlisted.all().reverse()];
    dispatch(change({ liveRides: [...known, ...known.reduce(without, read().liveRides)] }));
  };
}

/** A ride that has come to light is taken for the one that was booked without an answer. */
export const forgetBookings = () => OlaUtil.bookings.strikeOut(() => true);

/** Shows the ride that the customer follows at the foot of the home: its driver, or the search for one. */
export function followRide(ids: RideIds, track: RideTrack): CabThunk<void> {
  const { bookingId, rideId, cabType } = ids;
  return (dispatch, read) => {
    forgetBookings();
    const { search, mapRegion, liveRides } = read();
    // At the start nobody knows where the phone is, and perhaps never will.
    dispatch(change({ mapRegion: mapRegion ?? regionOf(track) }));
    if (track.status === 'ALLOTMENT_PENDING') {
      const isSought = search?.rideId === rideId;
      dispatch(seekDriver(isSought ? search : { bookingId, rideId, cabType }, track.pickup));
      return;
    }
    dispatch(
      change({
        ride: { bookingId, rideId, cabType, trackDtl: track, track },
        liveRides: [...without(liveRides, ids), ids],
        search: search?.rideId === rideId ? undefined : search,
        activeModalName: 'DRIVERDTL',
      }),
    );
  };
}

function regionOf({ driver, pickup, drop }: RideTrack) {
  return driver || pickup || drop ? getRegionFromCoordinates([driver, pickup, drop]) : undefined;
}

/** Looks for a driver, and shows the customer where he is and where he will be picked up meanwhile. */
export function seekDriver(search: DriverSearch, pickup?: Point): CabThunk<void> {
  return (dispatch, read) => {
    dispatch(
      change({
        search,
        liveRides: [...without(read().liveRides, search), search],
        activeModalName: 'SEARCHDRIVER',
        activeField: undefined,
        mapTarget: pickup && { place: pickup, zoomFactor: 3 },
      }),
    );
  };
}

function without(rides: RideIds[], { rideId }: RideIds): RideIds[] {
  return rides.filter(ride => ride.rideId !== rideId);
}

/** No cab comes for this ride any more. */
export function forgetRide(ids: RideIds): CabThunk<void> {
  return (dispatch, read) => {
    OlaUtil.unlisted.strikeOut(({ rideId }) => rideId === ids.rideId);
    const { liveRides, search } = read();
    const otherSearch = search?.rideId === ids.rideId ? undefined : search;
    dispatch(change({ liveRides: without(liveRides, ids), search: otherSearch }));
  };
}

/**
 * Waits for the bank to end a ride. Where it doesn't say "done", the ride itself tells: an earlier request may have
 * ended it, whose answer was lost.
 */
export function endRide(
  ids: RideIds,
  request: Promise<CabAnswer<object>>,
): CabThunk<Promise<CabAnswer<object>>> {
  return async dispatch => {
    const answer = await request;
    const latest = answer.ok ? undefined : await OlaApi.trackRide(ids.bookingId);
    const isEnded = latest?.ok && latest.body.status === 'BOOKING_CANCELLED';
    if (answer.ok || isEnded) dispatch(forgetRide(ids));
    return isEnded ? { ok: true, body: {}, message: 'Your ride has been cancelled.' } : answer;
  };
}

/**
 * Follows the ride, or else the customer's latest one, when it may still bring a cab. Tells whether it does; nothing
 * when no answer came.
 */
export function followLiveRide(ids?: RideIds): CabThunk<Promise<boolean | undefined>> {
  return async (dispatch, read) => {
    const ride = ids ?? read().liveRides[0];
    if (!ride) return false;
    const latest = await OlaApi.trackRide(ride.bookingId);
    if (!latest.ok) return latest.isLost ? undefined : false;
    if (!isLive(latest.body.status) || read().hasLeft) return false;
    dispatch(followRide(ride, latest.body));
    return true;
  };
}

/** Follows a ride of the bank's list; tells whether the operator still knows it. */
export function openRide(record: RideRecord): CabThunk<Promise<boolean>> {
  return async dispatch => {
    const answer = await OlaApi.trackRide(record.olaBookingId);
    if (answer.ok) dispatch(followRide(idsOf(record), answer.body));
    return answer.ok;
  };
}

/** Shows where the ride stands now. Once it is over, the operator no longer tells who drove: that stays. */
export function updateRide(latest: RideTrack): CabThunk<void> {
  return (dispatch, read) => {
    const { ride } = read();
    if (!ride) return;
    // The driver has given it back, and another one is sought.
    if (latest.status === 'ALLOTMENT_PENDING') return dispatch(followRide(ride, latest));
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
 * Asks the operator again and again where a ride stands, until `stop` is called, and at each call of `ask`. An
 * answer that a later one has overtaken tells nothing, nor does one that comes after the end.
 */
export function pollRide(
  bookingId: string,
  seconds: number,
  onAnswer: (answer: CabAnswer<RideTrack>, askedAt: number) => void,
) {
  let [asked, told] = [0, 0];
  async function ask() {
    asked += 1;
    const [place, askedAt] = [asked, Date.now()];
    const answer = await OlaApi.trackRide(bookingId);
    if (place < told) return;
    if (answer.ok) told = place;
    onAnswer(answer, askedAt);
  }
  const timer = setInterval(ask, 1000 * seconds);
  return {
    ask,
    stop() {
      clearInterval(timer);
      told = Number.POSITIVE_INFINITY;
    },
  };
}
