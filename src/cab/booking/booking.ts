import { Platform } from 'react-native';
import type { AccountEntry } from '../../shell/startRecord';
import { type BookingRequest, OlaApi, OlaBankApi } from '../core/api';
import { followRide } from '../core/currentRide';
import { showAlert, showFailure, whileLoading } from '../core/dialogs';
import { fareOf } from '../core/fare';
import type { RideRecord } from '../core/records';
import { isActive } from '../core/rideStates';
import { OlaUtil } from '../core/session';
import { type CabThunk, change, type DriverSearch, type Offer } from '../core/store';

const mayBeBooked =
  'We do not know whether your ride is booked: a cab may come. Please look at "My Rides" before you book again.';

/** Books the ride that the fare view shows, unless an earlier booking has brought the customer a cab. */
export function confirmBooking(account: AccountEntry): CabThunk<Promise<void>> {
  return (dispatch, read) =>
    dispatch(
      whileLoading(async () => {
        const { offer } = read();
        if (!offer || !(await dispatch(settleEarlierBooking()))) return;
        const answer = await OlaBankApi.bookRide(requestFor(offer, account));
        if (answer.ok) {
          dispatch(followSearch({ ...answer.body, cabType: offer.category.id }));
          dispatch(showSearch());
          return;
        }
        const { isLost, message } = answer;
        dispatch(change({ unansweredOffer: isLost ? offer : undefined }));
        if (!(await dispatch(settleEarlierBooking()))) return;
        if (isLost) dispatch(showAlert('Exception', mayBeBooked));
        else dispatch(showAlert('Booking Failed', message));
      }),
    );
}

function requestFor(offer: Offer, account: AccountEntry): BookingRequest {
  const { category, pickup, drop, estimate, previousCharges } = offer;
  const fare = fareOf(estimate, previousCharges);
  return {
    accountDtl: account.type,
    accountNo: account.accNo,
    accountType: account.accType,
    category: category.id,
    coupon_code: '',
    drop_address: drop.description,
    drop_lat: drop.latitude,
    drop_lng: drop.longitude,
    estimatedMaxFare: fare.total,
    estimatedMinFare: fare.minimum,
    fare_id: fare.fareId,
    pickup_address: pickup.description,
    pickup_lat: pickup.latitude,
    pickup_lng: pickup.longitude,
    pickup_mode: 'now',
    platform: Platform.OS,
    upfrontFare: fare.total,
    upfrontFareFlag: estimate?.upfront !== undefined,
  };
}

/** Sees to it that no second cab comes for an earlier press. Tells whether another ride may be booked now. */
function settleEarlierBooking(): CabThunk<Promise<boolean>> {
  return async dispatch =>
    (await dispatch(withdrawSearch())) &&
    (await dispatch(settleExpiredSearch())) &&
    (await dispatch(settleUnansweredBooking()));
}

/** A driver who was found too late is followed after all. */
function settleExpiredSearch(): CabThunk<Promise<boolean>> {
  return async (dispatch, read) => {
    const { expiredSearch } = read();
    if (!expiredSearch) return true;
    const late = await OlaApi.trackRide(expiredSearch.bookingId);
    if (!late.ok && late.isLost) {
      dispatch(showAlert('Exception', late.message));
      return false;
    }
    dispatch(change({ expiredSearch: undefined }));
    if (!late.ok || !isActive(late.body.status)) return true;
    dispatch(followRide(expiredSearch, late.body));
    return false;
  };
}

/** A booking without an answer is followed when the bank has it, or taken back for another way or cab. */
function settleUnansweredBooking(): CabThunk<Promise<boolean>> {
  return async (dispatch, read) => {
    const { unansweredOffer, offer } = read();
    if (!unansweredOffer) return true;
    const rides = await OlaBankApi.getUserRides();
    if (!rides.ok) {
      dispatch(showAlert('Exception', mayBeBooked));
      return false;
    }
    const booked = rides.body.find(ride => isNew(ride, read().bookedRides));
    if (!booked) return true;
    const { olaBookingId: bookingId, rideId, cabType } = booked;
    dispatch(followSearch({ bookingId, rideId, cabType, bookingTimeout: 60 }));
    if (offer !== unansweredOffer) return dispatch(withdrawSearch());
    dispatch(showSearch());
    return false;
  };
}

/** A ride under way that no answer has told of yet. */
function isNew({ rideId, bookingStatus }: RideRecord, bookedRides: string[]): boolean {
  const known = [...bookedRides, ...(OlaUtil.authObj?.rides ?? []).map(ride => ride.rideId)];
  return (
    !known.includes(rideId) && (bookingStatus === 'ALLOTMENT_PENDING' || isActive(bookingStatus))
  );
}

function followSearch(search: DriverSearch): CabThunk<void> {
  return (dispatch, read) => {
    const bookedRides = [...read().bookedRides, search.rideId];
    dispatch(change({ search, bookedRides, unansweredOffer: undefined }));
  };
}

/** Shows the customer where he is and where he will be picked up, while a driver is looked for. */
function showSearch(): CabThunk<void> {
  return (dispatch, read) => {
    const { offer } = read();
    dispatch(
      change({
        activeModalName: 'SEARCHDRIVER',
        activeField: undefined,
        mapTarget: offer && { place: offer.pickup, zoomFactor: 3 },
        currentLocationPinFlag: true,
        pickupLocationPinFlag: true,
        dropoffLocationPinFlag: false,
      }),
    );
  };
}

/** Takes back the request for a driver; tells whether the bank has accepted that. If not, the search goes on. */
export function withdrawSearch(): CabThunk<Promise<boolean>> {
  return async (dispatch, read) => {
    const { search } = read();
    if (!search) return true;
    const answer = await OlaBankApi.abortRide(search.rideId);
    if (answer.ok) dispatch(endSearch());
    else dispatch(showFailure('Failed', answer));
    return answer.ok;
  };
}

/**
 * Ends the search without a driver and shows the fare again, so that the customer can book anew. Where he follows
 * another ride by now, or has chosen another way or cab, he stays.
 */
export function endSearch(): CabThunk<void> {
  return (dispatch, read) => {
    const { activeModalName, offer, category, pickupLocation, dropoffLocation } = read();
    const isOffered =
      offer?.pickup === pickupLocation &&
      offer?.drop === dropoffLocation &&
      offer?.category.id === category?.id;
    const goesBack = isOffered && activeModalName !== 'DRIVERDTL';
    dispatch(
      change({ search: undefined, activeModalName: goesBack ? 'FAREVIEW' : activeModalName }),
    );
  };
}
