import { returnTo } from '../../common/navigation';
import type { Place } from '../core/geography';
import { getCurrentLocation, showOnMap, takePlace } from '../core/journey';
import { panelRules } from '../core/panels';
import type { CabNavigation } from '../core/routes';
import { type CabThunk, change, type LocationField } from '../core/store';

/**
 * Opens the search for a field that may be edited now. From then on a pan of the map moves this field, whose pin
 * stands in the middle of the map; the other place is marked where it lies.
 */
export function openPlacePicker(navigation: CabNavigation, field: LocationField): CabThunk<void> {
  return (dispatch, read) => {
    if (!panelRules[read().activeModalName].edits.includes(field)) return;
    dispatch(change({ editMode: field, activeField: field }));
    dispatch(showOnMap(field));
    navigation.navigate('PlacePicker', { field });
  };
}

/** Takes the place that the customer has chosen and shows it on the map. After a pickup he is asked where to. */
export function choosePlace(
  navigation: CabNavigation,
  field: LocationField,
  place: Place,
): CabThunk<void> {
  return (dispatch, read) => {
    returnTo(navigation, 'OlaHome');
    const { edits } = panelRules[read().activeModalName];
    // A driver may have been found while the customer was looking.
    if (edits.length === 0) return;
    dispatch(change({ activeField: field, mapTarget: { place, zoomFactor: 5 } }));
    dispatch(takePlace(field, place));
    // The search for one may have ended in the fare view, whose drop he has chosen before.
    if (field === 'pickup' && edits.includes(field))
      dispatch(openPlacePicker(navigation, 'dropoff'));
  };
}

/** Asks the phone where it is now, for the pickup, and meanwhile the customer where to. */
export function choosePickupHere(navigation: CabNavigation): CabThunk<void> {
  return dispatch => {
    dispatch(getCurrentLocation());
    dispatch(openPlacePicker(navigation, 'dropoff'));
  };
}
