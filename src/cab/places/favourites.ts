import { OlaBankApi } from '../core/api';
import { showAlert } from '../core/dialogs';
import type { Place } from '../core/geography';
import { pairOf } from '../core/mapPlatform';
import { type CabThunk, change } from '../core/store';

/** What the customer reads for a place: its name or address, or else where it lies. */
export function placeText(place: Place): string {
  return place.description || pairOf(place);
}

/** Keeps a place under a name. From then on the search offers it. */
export function saveFavourite(place: Place, name: string): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const address = placeText(place);
    const [lat, lng] = [place.latitude.toFixed(6), place.longitude.toFixed(6)];
    const answer = await OlaBankApi.addFavourite({
      name,
      address_type: name,
      address_line1: address,
      lat,
      lng,
    });
    if (!answer.ok) {
      const text = answer.isLost ? 'Something went wrong please try again.' : answer.message;
      dispatch(showAlert('Failed', text));
      return;
    }
    const favourite = {
      latitude: Number(lat),
      longitude: Number(lng),
      description: name,
      formatted_address: address,
    };
    dispatch(change({ favLocations: [...read().favLocations, favourite] }));
    dispatch(showAlert('Location Saved', 'Favourite location saved successfully.'));
  };
}
