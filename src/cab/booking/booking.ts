import { Platform } from 'react-native';
import { groupIndian } from '../../common/amounts';
import type { AccountEntry } from '../../shell/startRecord';
import { type BookingRequest, OlaApi, OlaBankApi } from '../core/api';
import { wordsOf } from '../core/client';
import {
  addLiveRides,
  endRide,
  followLiveRide,
  followRide,
  forgetBookings,
  forgetRide,
  seekDriver,
} from '../core/currentRide';
import { showAlert, showFailure, whileLoading } from '../core/dialogs';
import { fareOf } from '../core/fare';
import { renewFare } from '../core/journey';
import { isPinAhead, showsWayOf } from '../core/panels';
import type { RideIds } from '../core/records';
import { isActive, isLive } from '../core/rideStates';
import { OlaUtil } from '../core/session';
import { type CabThunk, change, type Offer } from '../core/store';
import { placeText } from '../places/favourites';

const mayBeBooked =
  'We do not know whether your ride is booked: a cab may come. Please look at "My Rides" before you book again.';

const tellRideUnderWay = showAlert(
  'Ride Under Way',
  'You have this ride already, so no other was booked.',
);

const mayStillCome =
  'We could not find out whether an earlier cab is still coming, so no other was booked. Please try again.';

export const tellMayBeBooked = (said = '') => showAlert('Exception', said + mayBeBooked);

/** Whether a cab may come for a booking without an answer. For one of an hour ago none does. */
export function mayHaveBooked(): boolean {
  const isRecent = (bookedAt: number) => Date.now() - bookedAt < 60 * 60_000;
  return OlaUtil.bookings.find(isRecent) !== undefined;
}

/** Books the ride that the fare view shows, unless another one may still bring the customer a cab. */
export function confirmBooking(account: AccountEntry): CabThunk<Promise<void>> {
  return (dispatch, read) =>
    dispatch(
      whileLoading(async () => {
        const { offer, search } = read();
        if (!offer || !(await dispatch(settleLiveRides())) || read().hasLeft) return;
        // The answer may come when the host has begun the next customer's start.
        const { bookings, unlisted } = OlaUtil;
        const strikeOut = bookings.note(Date.now());
        const answer = await OlaBankApi.bookRide(requestFor(offer, account));
        if (!answer.ok && answer.isLost) return dispatch(lookForBooking(wordsOf(answer)));
        strikeOut();
        if (answer.ok) {
          const ride = { ...answer.body, cabType: offer.category.id };
          unlisted.note(ride);
          dispatch(seekDriver({ ...ride, offer }, offer.pickup));
        } else {
          const former = search ? '\n\nNo cab is coming for your earlier request either.' : '';
          const { total } = fareOf(await dispatch(renewFare(offer)));
          const isNew = total !== fareOf(offer).total;
          const news = isNew ? `\n\nThe fare is now ₹ ${groupIndian(total)}.` : '';
          dispatch(showAlert('Booking Failed', answer.message + former + news));
        }
      }),
    );
}

function requestFor(offer: Offer, account: AccountEntry): BookingRequest {
  const { category, pickup, drop, estimate } = offer;
  const fare = fareOf(offer);
  return {
    accountDtl: account.type,
    accountNo: account.accNo,
    accountType: account.accType,
    category: category.id,
    coupon_code: '',
    drop_address: placeText(drop),
    drop_lat: drop.latitude,
    drop_lng: drop.longitude,
    estimatedMaxFare: fare.total,
    estimatedMinFare: fare.minimum,
    fare_id: fare.fareId,
    pickup_address: placeText(pickup),
    pickup_lat: pickup.latitude,
    pickup_lng: pickup.longitude,
    pickup_mode: 'now',
    platform: Platform.OS,
    upfrontFare: fare.total,
    upfrontFareFlag: estimate.upfront !== undefined,
  };
}

/** Sees to it that no second cab comes. Tells whether a ride may be booked now. */
function settleLiveRides(): CabThunk<Promise<boolean>> {
  return async (dispatch, read) => {
    if (mayHaveBooked() && !(await dispatch(readLiveRides()))) {
      dispatch(tellMayBeBooked());
      return false;
    }
    for (const ride of read().liveRides) {
      if (!(await dispatch(settleRide(ride)))) return false;
    }
    return true;
  };
}

/** A ride with a driver is followed, and one that still waits for him is taken back. Tells whether it is over. */
function settleRide(ride: RideIds): CabThunk<Promise<boolean>> {
  return async (dispatch, read) => {
    const ask = () => OlaApi.trackRide(ride.bookingId);
    let latest = await ask();
    // An operator who has known the ride under way hasn't forgotten it: he is busy, perhaps only for a moment. To take it back
    // now could call off a driver on his way.
    const { ride: shown } = read();
    const isKnown = shown?.rideId === ride.rideId && isLive(shown.track.status);
    if (isKnown && !latest.ok && !latest.isLost) latest = await ask();
    if (!latest.ok && (latest.isLost || isKnown)) {
      dispatch(showAlert('Failed', mayStillCome));
      return false;
    }
    if (latest.ok && isActive(latest.body.status)) {
      dispatch(followRide(ride, latest.body));
      dispatch(tellRideUnderWay);
      return false;
    }
    if (latest.ok && latest.body.status !== 'ALLOTMENT_PENDING') {
      dispatch(forgetRide(ride));
      return true;
    }
    const answer = await dispatch(endRide(ride, OlaBankApi.abortRide(ride.rideId)));
    if (answer.ok) {
      forgetBookings();
      return true;
    }
    if (latest.ok || answer.isLost) {
      dispatch(showFailure('Failed', answer));
      return false;
    }
    // What the operator no longer knows must not keep the customer from booking. But it may only have been busy.
    const isFollowed = await dispatch(followLiveRide(ride));
    if (isFollowed) dispatch(tellRideUnderWay);
    if (isFollowed === undefined) dispatch(showAlert('Failed', mayStillCome));
    return isFollowed === false;
  };
}

/** The bank's list of rides tells what has become of a booking without an answer. Tells whether it could be read. */
function readLiveRides(): CabThunk<Promise<boolean>> {
  return async dispatch => {
    const rides = await OlaBankApi.getUserRides();
    if (rides.ok) dispatch(addLiveRides(rides.body));
    return rides.ok;
  };
}

/** Follows a booking whose answer was lost, when the bank has it. */
function lookForBooking(said: string): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    if (read().hasLeft) return;
    const isRead = await dispatch(readLiveRides());
    if (!isRead || !(await dispatch(followLiveRide()))) dispatch(tellMayBeBooked(said));
  };
}

/** Takes back the request for a driver. If the bank doesn't accept that, the search goes on. */
export function withdrawSearch(): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const { search } = read();
    if (!search) return;
    const answer = await dispatch(endRide(search, OlaBankApi.abortRide(search.rideId)));
    if (answer.ok) dispatch(endSearch());
    else dispatch(showFailure('Failed', answer));
  };
}

/**
 * Ends the search without a driver and shows the fare again, so that the customer can book anew. Where he follows
 * another ride by now, or has chosen another way or cab, he stays.
 */
export function endSearch(): CabThunk<void> {
  return (dispatch, read) => {
    const { activeModalName, offer, category } = read();
    const isOffered = showsWayOf(offer, read()) && offer.category.id === category?.id;
    const goesBack = isOffered && !isPinAhead(read()) && activeModalName !== 'DRIVERDTL';
    const otherPanel = activeModalName === 'SEARCHDRIVER' ? 'TAXILIST' : activeModalName;
    dispatch(change({ search: undefined, activeModalName: goesBack ? 'FAREVIEW' : otherPanel }));
  };
}
