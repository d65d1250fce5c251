import { type LandlordTenant, partyItem } from './party';
import type { RentSide } from './property';
import { rentStore } from './store';

/**
 * Brings the landlords ("LRD") or tenants ("TNT") of the store in step with a reply. Its list may hold both:
 * it is kept whole, and only the pickers leave the others out.
 */
export function refreshLandlordTenantLists(parties: LandlordTenant[], side: RentSide): void {
  const items = parties.filter(({ type }) => type === side).map(partyItem);
  keep(parties, side);
  rentStore.dispatch({
    type: side === 'LRD' ? 'USER_LANDLORDS_ACC_DD' : 'USER_TENANTS_ACC_DD',
    payload: items,
  });
}

/** The bank has asked a party to share the credit score. */
export function markScoreRequested(landlordTenantId: string, side: RentSide): void {
  const { landLords, tenants } = rentStore.read();
  const parties = side === 'LRD' ? landLords : tenants;
  const asked = parties.find(party => party.landlordTenantId === landlordTenantId);
  const marked = parties.map(party =>
    party === asked ? { ...party, cbilAproveStatus: 'P' } : party,
  );
  keep(marked, side);
}

function keep(payload: LandlordTenant[], side: RentSide) {
  rentStore.dispatch({ type: side === 'LRD' ? 'USER_LANDLORDS' : 'USER_TENANTS', payload });
}
