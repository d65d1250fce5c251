import { useWhenOpened } from '../../common/useWhenOpened';
import { Button } from '../../shell/kit/Button';
import { rentEventNames, rentScreenNames } from '../../shell/rentAnalytics';
import { gaRentTrackEvent } from '../core/analytics';
import { useRentNavigation } from '../core/navigation';
import { useScreenView } from '../core/opening';
import { collectionDateOf, getPropertiesByRole, type RentProperty } from '../core/property';
import { loadPropertyList } from '../core/propertyLists';
import { knownReminders, reminderDateOf } from '../core/reminders';
import { useRentState } from '../core/store';
import { useChain } from '../core/useChain';
import { RevampHeader } from '../kit/headers';
import { useKnownPress } from '../kit/known';
import { RentPage } from '../kit/pages';
import { RentedPropertyCard } from '../kit/RentedPropertyCard';
import { useReminder } from '../kit/useReminder';
import { PropertyCount } from './PropertyCount';
import { listedRents } from './tenantList';

/** All properties that the customer rents, each with what is to be done next. */
export function TenantPropertiesScreen() {
  const { open, back } = useRentNavigation();
  const { isTenant, properties, landLords, reminders } = useRentState(state => state);
  const rents = listedRents(getPropertiesByRole(properties, isTenant), landLords);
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

  const press = useKnownPress((seen: (typeof rents)[number]) => {
    const now = rents.find(({ property }) => property.propertyId === seen.property.propertyId);
    if (now?.action === seen.action) actions[now.action](now.property);
  });

  return (
    <RentPage
      header={<RevampHeader title="Properties" onBackPress={back} />}
      footer={<Button icon="plus" title="Add New Property" onPress={addProperty} />}
    >
      <PropertyCount
        count={rents.filter(({ rent }) => rent === 'due').length}
        all={rents.length}
        what="Payments are Due"
      />
      {rents.map(one => (
        <RentedPropertyCard
          key={one.property.propertyId}
          property={one.property}
          isPaid={one.rent === 'paid'}
          action={one.action}
          reminderDate={reminderDateOf(one.property.propertyId, reminders)}
          onCardClicked={() => openProperty(one.property)}
          onButtonPressed={() => press(one)}
        />
      ))}
      {reminder.sheet}
    </RentPage>
  );
}

function pickerItem({ propertyId, name, dueDt, rentAmount, payFrequency }: RentProperty) {
  return { id: propertyId, name, label: name, dueDt, rentAmount, payFrequency };
}
