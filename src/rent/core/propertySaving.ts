import { addOnce, relisted } from './addOnce';
import { RentApi } from './api';
import { type AnyRequest, type Next, next } from './chain';
import { dashboard } from './dashboard';
import { dayIn } from './dates';
import { type Ending, tell } from './endings';
import { sumInRupees } from './money';
import { type PropertyEntry, type RentProperty, rentDue } from './property';
import { refreshPropertyLists } from './propertyLists';
import { withRole } from './role';
import { trackSideEvent } from './sideEvents';
import { rentStore } from './store';

interface Saving {
  entry: PropertyEntry;
  unanswered: () => Ending;
}

/** Adds a property, and tells which it is, if the bank says so. */
export function propertyAddition({
  entry,
  added,
  unanswered,
}: Saving & { added: (property?: RentProperty) => Next }): AnyRequest {
  const addition = next({
    send: () =>
      addOnce([`property ${entry.user_role} ${entry.name}`], {
        send: () => RentApi.addProperty(entry),
        stored: () => storedLike(entry),
      }),
    done({ property, propertyId }) {
      trackSideEvent('RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_SUCCESS');
      const keep = (all: RentProperty[]) => refreshPropertyLists(all, all);
      const find = () => rentStore.read().properties.find(one => one.propertyId === propertyId);
      return relisted(property, keep, () => added(find()));
    },
    refused({ text }) {
      trackSideEvent('RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_FAILURE');
      return tell('Failure', text || 'Please try again after sometime. Failed to add property.');
    },
    unanswered,
  });
  return withRole(addition);
}

/** Changes a property. */
export function propertyChange({
  entry,
  changed,
  unanswered,
}: Saving & { changed: () => Next }): AnyRequest {
  function failure(ending: Ending) {
    trackSideEvent('RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_FAILURE');
    return ending;
  }
  /** The bank may have changed it all the same: then the screens show it. */
  function lost() {
    dashboard.changed();
    return failure(unanswered());
  }
  return next({
    send: () => RentApi.updateProperty(entry),
    done({ property, propertyList = [] }) {
      if (!property) return lost();
      trackSideEvent('RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_SUCCESS');
      const keep = (all: RentProperty[]) => refreshPropertyLists(all, propertyList);
      return relisted(property, keep, changed);
    },
    codes: { 200: lost },
    refused: ({ text }) => failure(tell('Failure', text || 'Please try again after sometime')),
    unanswered: lost,
  });
}

/** What the bank would have answered, if it has stored the property already. */
function storedLike(entry: PropertyEntry) {
  const { properties: property } = rentStore.read();
  const stored = property.find(one => isStored(entry, one));
  return stored && { property, propertyId: stored.propertyId };
}

function isStored(entry: PropertyEntry, property: RentProperty): boolean {
  return (
    property.userRole === entry.user_role &&
    rentDue(property) === sumInRupees(entry.rentAmount, entry.amount) &&
    (['name', 'address', 'pin'] as const).every(field => property[field] === entry[field]) &&
    (['dueDt', 'aggrementEndDt'] as const).every(
      field => dayIn(property[field]) === dayIn(entry[field]),
    )
  );
}
