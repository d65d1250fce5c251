import { OlaBankApi } from '../core/api';
import { showAlert } from '../core/dialogs';
import type { Place } from '../core/geography';
import { pairOf } from '../core/mapPlatform';
import { OlaUtil } from '../core/session';
import { type CabThunk, change } from '../core/store';

/** What the customer reads for a place: its name or address, or else where it lies. */
export function placeText(place: Place): string {
  return place.description || pairOf(place);
}

/** Asks the bank for the saved places. Without them the customer still finds every place by its name. */
export function loadFavourites(): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const answer = await OlaBankApi.getFavouritesLocs();
    if (!answer.ok && answer.isLost) return;
    // The bank may refuse the list to who has saved no place yet.
    const loaded = answer.ok ? answer.body : [];
    dispatch(change({ favLocations: read().favLocations ?? loaded }));
  };
}

/**
 * Keeps a place under a name. Each save waits for the former, and then knows whether the bank has the place already. What
 * still waits when the host starts the program anew is dropped: it may be another customer's turn.
 */
export function saveFavourite(place: Place, name: string): CabThunk<void> {
  return dispatch => {
    const { userIntentData, lastSave } = OlaUtil;
    const isHis = () => userIntentData === OlaUtil.userIntentData;
    OlaUtil.lastSave = lastSave.then(() => (isHis() ? dispatch(saveOnce(place, name)) : undefined));
  };
}

function saveOnce(place: Place, name: string): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const address = placeText(place);
    const [lat, lng] = [place.latitude.toFixed(6), place.longitude.toFixed(6)];
    const favourite = {
      latitude: Number(lat),
      longitude: Number(lng),
      description: name,
      formatted_address: address,
    };
    const isSaved = () =>
      read().favLocations?.some(
        other => other.description === name && pairOf(other) === pairOf(favourite),
      );

    // An earlier try may have saved it, though its answer got lost: the bank's list tells.
    if (!read().favLocations) await dispatch(loadFavourites());
    const { favLocations } = read();
    if (favLocations && !isSaved()) {
      const request = { name, address_type: name, address_line1: address, lat, lng };
      const answer = await OlaBankApi.addFavourite(request);
      if (!answer.ok && !answer.isLost) return void dispatch(showAlert('Failed', answer.message));
      dispatch(change({ favLocations: answer.ok ? [...favLocations, favourite] : undefined }));
      if (!answer.ok) await dispatch(loadFavourites());
    }
    if (isSaved()) {
      dispatch(showAlert('Location Saved', 'Favourite location saved successfully.'));
    } else dispatch(showAlert('Failed', 'Something went wrong please try again.'));
  };
}
