import { partiesOn } from '../core/party';
import type { RentProperty } from '../core/property';
import { getPropertiesByRole } from '../core/property';
import type { RentState } from '../core/store';
import type { CardAction } from '../kit/RentedPropertyCard';

export interface PropertyDue {
  property: RentProperty;
  rentStatus: 'Rent Paid' | 'Rent Due';
  /** What fits next. */
  action: CardAction;
}

/** The properties of the side shown with their rent, those with the most tenants or landlords first. */
export function propertyDues({
  properties,
  landLords,
  tenants,
  isTenant,
}: Pick<RentState, 'properties' | 'landLords' | 'tenants' | 'isTenant'>): PropertyDue[] {
  const parties = isTenant ? landLords : tenants;
  return getPropertiesByRole(properties, isTenant)
    .map(property => ({ property, linked: partiesOn(property.propertyId, parties) }))
    .sort((one, other) => other.linked.length - one.linked.length)
    .map(({ property, linked }) => {
      // Each tenant pays his share, but a rent is paid to one landlord.
      const payers = isTenant ? linked.slice(0, 1) : linked;
      const isPaid = linked.length > 0 && payers.every(({ lastPaidFlag }) => lastPaidFlag);
      const action = actionOf(isTenant, linked.length > 0, isPaid);
      return { property, rentStatus: isPaid ? 'Rent Paid' : 'Rent Due', action };
    });
}

/** Ten characters name a property on the dashboard, unless another one begins with them too. */
export function shortName({ name, propertyId }: RentProperty, all: RentProperty[]): string {
  const start = name.slice(0, 10);
  const isAlone = all.every(
    other => other.propertyId === propertyId || !other.name.startsWith(start),
  );
  return name.length > 10 && isAlone ? `${start}...` : name;
}

function actionOf(isTenant: boolean, isLinked: boolean, isPaid: boolean): CardAction {
  if (!isLinked) return isTenant ? 'Add Landlord' : 'Add Tenant';
  if (isPaid) return 'Set Reminder';
  return isTenant ? 'Pay Now' : 'Collect Now';
}
