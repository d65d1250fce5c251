import { BankCopy } from '../../common/bankCopy';
import { OlaBankApi } from '../core/api';
import { wordsOf } from '../core/client';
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

/** Keeps a place under a name. */
export function saveFavourite(place: Place, name: string): CabThunk<Promise<void>> {
  return async dispatch => {
    const { userIntentData } = OlaUtil;
    const address = placeText(place);
    const [lat, lng] = [place.latitude.toFixed(6), place.longitude.toFixed(6)];
    const request = { name, address_type: name, address_line1: address, lat, lng };
    const answer = await OlaBankApi.addFavourite(request);
    if (userIntentData !== OlaUtil.userIntentData) return;
    if (!answer.ok) {
      // The bank may have saved it all the same: then the list shows it.
      if (answer.isLost) savedPlaces.changed();
      const lost = `${wordsOf(answer)}Something went wrong please try again.`;
      return void dispatch(showAlert('Failed', answer.isLost ? lost : answer.message));
    }
    const favourite = {
      latitude: Number(lat),
      longitude: Number(lng),
      description: name,
      formatted_address: address,
    };
    savedPlaces.changed(() => {
      OlaUtil.places = [...OlaUtil.places, favourite];
    });
    dispatch(showAlert('Location Saved', 'Favourite location saved successfully.'));
  };
}
