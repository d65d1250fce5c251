import { type LandlordTenant, partiesOn } from '../core/party';
import type { RentProperty } from '../core/property';
import { nextSteps, rentStatus } from '../core/rentStatus';

/**
 * The properties that the customer rents, each with its rent and what fits next. Those with a landlord come first; in both
 * groups the latest due date, then the name.
 */
export function listedRents(properties: RentProperty[], landlords: LandlordTenant[]) {
  const listed = [...properties]
    .sort(
      (one, other) => other.dueDt.localeCompare(one.dueDt) || one.name.localeCompare(other.name),
    )
    .map(property => {
      const rent = rentStatus(partiesOn(property.propertyId, landlords));
      return { property, rent, action: nextSteps.tenant[rent] };
    });
  const isLinked = ({ rent }: (typeof listed)[number]) => rent !== 'nobody';
  return [...listed.filter(isLinked), ...listed.filter(one => !isLinked(one))];
}
