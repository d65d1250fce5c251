import { addOnce } from './addOnce';
import { RentApi } from './api';
import { type AnyRequest, type Next, next } from './chain';
import { dashboard } from './dashboard';
import { dayIn } from './dates';
import { type Ending, tell } from './endings';
import { sumInRupees } from './money';
import { type PropertyEntry, type RentProperty, rentDue } from './property';
import { refreshPropertyLists } from './propertyLists';
import { saveChosenRole } from './role';
import { trackSideEvent } from './sideEvents';
import { rentStore } from './store';

interface Saving {
  /** What keeps the form from being sent. */
  check: () => Ending | undefined;
  entry: PropertyEntry;
  unanswered: () => Ending;
}

/** Adds a property, and tells which it is, if the bank says so. */
export function propertyAddition({
  check,
  entry,
  added,
  unanswered,
}: Saving & { added: (property?: RentProperty) => Next }): AnyRequest {
  const addition = next({
    send: () =>
      addOnce('property', {
        send: () => RentApi.addProperty(entry),
        needed: 'property',
        stored: () => storedLike(entry),
        resembles: () => rentStore.read().properties.some(one => isNamesake(entry, one)),
      }),
    done({ property = [], propertyId }) {
      trackSideEvent('RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_SUCCESS');
      refreshPropertyLists(property, property);
      return added(property.find(one => one.propertyId === propertyId));
    },
    refused({ text }) {
      trackSideEvent('RENTED_PROPERTIES_MANAGE_SAVE_PROPERTY_FAILURE');
      return tell('Failure', text || 'Please try again after sometime. Failed to add property.');
    },
    unanswered,
  });
  return next({
    check,
    // A new customer would find no property at his next start if the bank didn't know his role. The side stays, since
    // the form for the other party, which follows, is for that side.
    send: () => saveChosenRole(() => false),
    done: () => addition,
    unanswered: () => tell('Failure', 'Registration Failed try again.'),
  });
}

/** Changes a property. */
export function propertyChange({
  check,
  entry,
  changed,
  unanswered,
}: Saving & { changed: (all: RentProperty[]) => Next }): AnyRequest {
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
    check,
    send: () => RentApi.updateProperty(entry),
    done({ property, propertyList = [] }) {
      if (!property) return lost();
      refreshPropertyLists(property, propertyList);
      trackSideEvent('RENTED_PROPERTIES_MANAGE_EDIT_PROPERTY_SUCCESS');
      return changed(property);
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

function isNamesake({ name, user_role }: PropertyEntry, property: RentProperty): boolean {
  return property.userRole === user_role && property.name.trim() === name?.trim();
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
