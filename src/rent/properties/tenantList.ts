import type { LandlordTenant } from '../core/party';
import { partiesOn } from '../core/party';
import type { RentProperty } from '../core/property';

/** Properties with a landlord first; in both groups the latest due date, then the name. */
export function listedProperties(
  properties: RentProperty[],
  landlords: LandlordTenant[],
): RentProperty[] {
  const isLinked = ({ propertyId }: RentProperty) => partiesOn(propertyId, landlords).length > 0;
  const sorted = [...properties].sort(
    (one, other) => other.dueDt.localeCompare(one.dueDt) || one.name.localeCompare(other.name),
  );
  return [...sorted.filter(isLinked), ...sorted.filter(property => !isLinked(property))];
}

/** The properties that somebody still waits for the rent of. */
export function dueCount(properties: RentProperty[], landlords: LandlordTenant[]): number {
  const unpaid = landlords.filter(({ type, lastPaidFlag }) => type === 'LRD' && !lastPaidFlag);
  return properties.filter(({ propertyId }) => partiesOn(propertyId, unpaid).length > 0).length;
}

/** What a property's card shows: once one landlord has his rent, it counts as paid. */
export function rentStatus({ propertyId }: RentProperty, landlords: LandlordTenant[]) {
  const linked = partiesOn(propertyId, landlords);
  if (linked.some(landlord => landlord.lastPaidFlag))
    return { isPaid: true, action: 'Set Reminder' } as const;
  const action = linked.length > 0 ? 'Pay Now' : 'Add Landlord';
  return { isPaid: false, action } as const;
}
