import { type LandlordTenant, partiesOn } from './party';
import type { RentSchedule } from './payment';

/**
 * Who gets a scheduled payment, or who is to pay a scheduled collection: whom the schedule names. When it names nobody who is
 * linked, the only tenant of its property is meant: he may have been added anew since.
 */
export function counterpartOf(
  { propertyId, landlordTenantId }: RentSchedule,
  { isTenant, landLords, tenants }: Parties,
): LandlordTenant | undefined {
  const isNamed = (party: LandlordTenant) => party.landlordTenantId === landlordTenantId;
  if (isTenant) return landLords.find(isNamed);
  const ofProperty = partiesOn(propertyId, tenants);
  return tenants.find(isNamed) ?? (ofProperty.length === 1 ? ofProperty[0] : undefined);
}

interface Parties {
  isTenant: boolean;
  landLords: LandlordTenant[];
  tenants: LandlordTenant[];
}
