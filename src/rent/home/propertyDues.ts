import { partiesOn } from '../core/party';
import type { RentProperty } from '../core/property';
import { getPropertiesByRole } from '../core/property';
import { nextSteps, type RentStatus, rentStatus } from '../core/rentStatus';
import type { RentState } from '../core/store';
import type { CardAction } from '../kit/RentedPropertyCard';

export interface PropertyDue {
  property: RentProperty;
  rent: RentStatus;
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
  const steps = nextSteps[isTenant ? 'tenant' : 'owner'];
  return getPropertiesByRole(properties, isTenant)
    .map(property => ({ property, linked: partiesOn(property.propertyId, parties) }))
    .sort((one, other) => other.linked.length - one.linked.length)
    .map(({ property, linked }) => {
      const rent = rentStatus(linked);
      return { property, rent, action: steps[rent] };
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
