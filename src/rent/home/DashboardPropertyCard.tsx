import { useRentNavigation } from '../core/navigation';
import type { RentProperty } from '../core/property';
import { reminderDateOf } from '../core/reminders';
import { trackSideEvent } from '../core/sideEvents';
import { useRentState } from '../core/store';
import { type CardAction, RentedPropertyCard } from '../kit/RentedPropertyCard';
import { shortName } from './propertyDues';

/** A property on the dashboard. A press on its upper half opens it, the button runs `onSelected`. */
export function DashboardPropertyCard({
  property,
  isPaid,
  buttonName,
  onSelected,
}: {
  property: RentProperty;
  isPaid: boolean;
  buttonName: CardAction;
  onSelected: () => void;
}) {
  const { open } = useRentNavigation();
  const properties = useRentState(state => state.properties);
  const reminders = useRentState(state => state.reminders);

  function openProperty() {
    trackSideEvent('DASHBOARD_RENTED_PROPERTIES_CARD_CLICK');
    open('PropertyDetailsLrd', { rProperties: property });
  }

  return (
    <RentedPropertyCard
      property={property}
      name={shortName(property, properties)}
      isPaid={isPaid}
      action={buttonName}
      reminderDate={reminderDateOf(property.propertyId, reminders)}
      onCardClicked={openProperty}
      onButtonPressed={onSelected}
    />
  );
}
