import { BankCopy } from '../../common/bankCopy';
import { OlaBankApi } from '../core/api';
import { showAlert } from '../core/dialogs';
import type { Place } from '../core/geography';
import { pairOf } from '../core/mapPlatform';
import type { Favourite } from '../core/records';
import { OlaUtil } from '../core/session';
import type { CabThunk } from '../core/store';

/** What the customer reads for a place: its name or address, or else where it lies. */
export function placeText(place: Place): string {
  return place.description || pairOf(place);
}

/** What the customer has saved. Without it he still finds every place by its name. */
export const savedPlaces = new BankCopy({
  owner: () => OlaUtil.userIntentData,
  ask: async (): Promise<{ ended: 'lost' } | { ended: 'done'; places: Favourite[] }> => {
    const answer = await OlaBankApi.getFavouritesLocs();
    if (!answer.ok && answer.isLost) return { ended: 'lost' };
    // The bank may refuse the list to who has saved no place yet.
    return { ended: 'done', places: answer.ok ? answer.body : OlaUtil.places };
  },
  keep({ places }) {
    OlaUtil.places = places;
  },
  read: () => OlaUtil.places,
});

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

/** Tells one saved place from another. */
const idOf = (place: Favourite) => `${place.description}, ${pairOf(place)}`;

function saveOnce(place: Place, name: string): CabThunk<Promise<void>> {
  return async dispatch => {
    const address = placeText(place);
    const [lat, lng] = [place.latitude.toFixed(6), place.longitude.toFixed(6)];
    const favourite = {
      latitude: Number(lat),
      longitude: Number(lng),
      description: name,
      formatted_address: address,
    };
    const id = idOf(favourite);
    const isSaved = () => OlaUtil.places.some(other => idOf(other) === id);
    const { userIntentData, unclearPlaces } = OlaUtil;

    // An earlier try may have saved it, though its answer got lost: the bank's list tells.
    const isClear = !unclearPlaces.all().includes(id) || (await savedPlaces.need());
    if (isClear && !isSaved()) {
      const strikeOut = unclearPlaces.note(id);
      const request = { name, address_type: name, address_line1: address, lat, lng };
      const answer = await OlaBankApi.addFavourite(request);
      if (userIntentData !== OlaUtil.userIntentData) return;
      if (!answer.ok && !answer.isLost) {
        strikeOut();
        return void dispatch(showAlert('Failed', answer.message));
      }
      if (answer.ok) {
        savedPlaces.changed(() => {
          OlaUtil.places = [...OlaUtil.places, favourite];
        });
      } else await savedPlaces.changed();
    }
    if (isSaved()) {
      unclearPlaces.strikeOut(one => one === id);
      dispatch(showAlert('Location Saved', 'Favourite location saved successfully.'));
    } else dispatch(showAlert('Failed', 'Something went wrong please try again.'));
  };
}
