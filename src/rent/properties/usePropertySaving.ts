import { addOnce } from '../core/addOnce';
import { RentApi } from '../core/api';
import { next } from '../core/chain';
import { type Ending, go, tell } from '../core/endings';
import { useRentNavigation } from '../core/navigation';
import type { PropertyEntry, RentProperty, RentSide } from '../core/property';
import { changedProperty, newProperty, type PropertyForm } from '../core/propertyEntry';
import { refreshPropertyLists } from '../core/propertyLists';
import { trackSideEvent } from '../core/sideEvents';
import { rentStore } from '../core/store';
import { isStored } from './propertyRules';

interface Saving {
  /** What keeps the form from being sent. */
  check: () => Ending | undefined;
  /** Read when it is sent: until then the bank may still name the place of its PIN code. */
  read: () => PropertyForm;
  saved: (property: RentProperty) => void;
}

/** The requests that add a property and that change one. */
export function usePropertySaving() {
  const { open, back } = useRentNavigation();

  function adding(side: RentSide, { check, read, saved }: Saving) {
    const unanswered = () => go(() => open('Error', { text: 'Failed to save property' }));
    return next({
      check,
      send() {
        const entry = newProperty(read(), side);
        return addOnce(
          () => RentApi.addProperty(entry),
          () => storedLike(entry),
        );
      },
      done({ property = [], propertyId }) {
        trackSideEvent('RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_SUCCESS');
        if (property.length === 0) {
          const text = 'Please try again after sometime. Failed to add property';
          return tell('Failure', text, back, 'Ok');
        }
        refreshPropertyLists(property, property);
        const added = property.find(one => one.propertyId === propertyId);
        return go(() => (added ? saved(added) : open('userDashboard')));
      },
      codes: { 200: unanswered },
      refused({ text }) {
        trackSideEvent('RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_FAILURE');
        return tell('Failure', text || 'Please try again after sometime. Failed to add property.');
      },
      unanswered,
    });
  }

  function changing(stored: RentProperty, { check, read, saved }: Saving) {
    function failure(ending: Ending) {
      trackSideEvent('RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_FAILURE');
      return ending;
    }
    const unanswered = () =>
      failure(go(() => open('Error', { text: 'Failed to update property details.' })));
    return next({
      check,
      send: () => RentApi.updateProperty(changedProperty(read(), stored)),
      done({ property, propertyList = [] }) {
        if (!property) {
          const text = 'Failed to update property Details. Please try after sometime.';
          return failure(tell('Failure', text));
        }
        refreshPropertyLists(property, propertyList);
        trackSideEvent('RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_SUCCESS');
        const changed = property.find(one => one.propertyId === stored.propertyId);
        return go(() => saved(changed ?? stored));
      },
      codes: { 200: unanswered },
      refused: ({ text }) => failure(tell('Failure', text || 'Please try again after sometime')),
      unanswered,
    });
  }

  return { adding, changing };
}

/** What the bank would have answered, if it has stored the property already. */
function storedLike(entry: PropertyEntry) {
  const { properties: property } = rentStore.read();
  const stored = property.find(one => isStored(entry, one));
  return stored && { property, propertyId: stored.propertyId };
}
