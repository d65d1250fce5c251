import { useWhenOpened } from '../../common/useWhenOpened';
import { Button } from '../../shell/kit/Button';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { collectionDateOf, getPropertiesByRole, type RentProperty } from '../core/property';
import { loadPropertyList, storedProperty } from '../core/propertyLists';
import { knownReminders, reminderDateOf } from '../core/reminders';
import { useRentState } from '../core/store';
import { useChain } from '../core/useChain';
import { RevampHeader } from '../kit/headers';
import { useKnownPress } from '../kit/known';
import { RentPage } from '../kit/pages';
import { RentedPropertyCard } from '../kit/RentedPropertyCard';
import { useReminder } from '../kit/useReminder';
import { PropertyCount } from './PropertyCount';
import { dueCount, listedProperties, rentStatus } from './tenantList';

/** All properties that the customer rents, each with what is to be done next. */
export function TenantPropertiesScreen() {
  const { open, back } = useRentNavigation();
  const { isTenant, properties, landLords, reminders } = useRentState(state => state);
  const rented = getPropertiesByRole(properties, isTenant);
  const reminder = useReminder(useChain(), {
    pressed: rentEventNames.RENTED_PROPERTIES_SET_REMINDER_BUTTON,
  });
  useScreenView(rentScreenNames.RENTED_PROPERTIES_PAGE);
  useWhenOpened(() => {
    loadPropertyList(pickerItem);
    knownReminders.need();
  });

  function openProperty(property: RentProperty) {
    gaRentTrackEvent(rentEventNames.RENTED_PROPERTIES_PROPERTY_CLICK);
    open('PropertyDetailsLrd', { rProperties: property });
  }

  function addProperty() {
    gaRentTrackEvent(rentEventNames.RENTED_PROPERTIES_ADD_PROPERTY_BUTTON);
    open('AddProperty');
  }

  const actions = {
    'Pay Now'(property: RentProperty) {
      gaRentTrackEvent(rentEventNames.RENTED_PROPERTIES_PAY_NOW_BUTTON);
      open('RentCollect', { properties: property, collectionDate: collectionDateOf(property) });
    },
    'Add Landlord'(property: RentProperty) {
      gaRentTrackEvent(rentEventNames.RENTED_PROPERTIES_ADD_LANDLORD_BUTTON);
      open('AddTenantRevamp', { property });
    },
    'Set Reminder': reminder.askFor,
  };

  const press = useKnownPress((property: RentProperty, action: keyof typeof actions) => {
    const isStillSo = rentStatus(property, landLords).action === action;
    if (isStillSo) actions[action](storedProperty(property));
  });

  return (
    <RentPage
      header={<RevampHeader title="Properties" onBackPress={back} />}
      footer={<Button icon="plus" title="Add New Property" onPress={addProperty} />}
    >
      <PropertyCount
        count={dueCount(rented, landLords)}
        all={rented.length}
        what="Payments are Due"
      />
      {listedProperties(rented, landLords).map(property => {
        const { isPaid, action } = rentStatus(property, landLords);
        return (
          <RentedPropertyCard
            key={property.propertyId}
            property={property}
            isPaid={isPaid}
            action={action}
            reminderDate={reminderDateOf(property.propertyId, reminders)}
            onCardClicked={() => openProperty(property)}
            onButtonPressed={() => press(property, action)}
          />
        );
      })}
      {reminder.sheet}
    </RentPage>
  );
}

function pickerItem({ propertyId, name, dueDt, rentAmount, payFrequency }: RentProperty) {
  return { id: propertyId, name, label: name, dueDt, rentAmount, payFrequency };
}
