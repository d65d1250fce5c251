import { type LandlordTenant, partiesOn } from '../../core/party';
import type { RentSchedule } from '../../core/payment';

/**
 * Who gets a scheduled payment, or who is to pay a scheduled collection. The only tenant of a property is
 * meant whomever the schedule names: he may have been added anew since.
 */
export function counterpartOf(
  { propertyId, landlordTenantId }: RentSchedule,
  { isTenant, landLords, tenants }: Parties,
): LandlordTenant | undefined {
  const parties = partiesOn(propertyId, isTenant ? landLords : tenants);
  if (!isTenant && parties.length === 1) return parties[0];
  return parties.find(party => party.landlordTenantId === landlordTenantId);
}

interface Parties {
  isTenant: boolean;
  landLords: LandlordTenant[];
  tenants: LandlordTenant[];
}
