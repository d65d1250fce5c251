import { RentApi } from './api';
import { type LandlordTenant, partyItem } from './party';
import type { RentSide } from './property';
import type { RentAnswer } from './reply';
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

/**
 * Loads the landlords or the tenants. An empty list, like a failure, leaves the store as it was. What was changed
 * meanwhile stays too.
 */
export async function loadPartyList(side: RentSide): Promise<RentAnswer> {
  const former = partiesIn(side);
  const answer = await (side === 'LRD' ? RentApi.getLandLords() : RentApi.getTenants());
  if (answer.ended !== 'done') return answer;
  const { landlords, tenants }: { landlords?: LandlordTenant[]; tenants?: LandlordTenant[] } =
    answer.body;
  const parties = landlords ?? tenants ?? [];
  if (parties.length > 0 && partiesIn(side) === former) refreshLandlordTenantLists(parties, side);
  return answer;
}

/** The bank has asked a party to share the credit score. */
export function markScoreRequested(landlordTenantId: string, side: RentSide): void {
  const parties = partiesIn(side);
  const asked = parties.find(party => party.landlordTenantId === landlordTenantId);
  const marked = parties.map(party =>
    party === asked ? { ...party, cbilAproveStatus: 'P' } : party,
  );
  keep(marked, side);
}

function partiesIn(side: RentSide): LandlordTenant[] {
  const { landLords, tenants } = rentStore.read();
  return side === 'LRD' ? landLords : tenants;
}

function keep(payload: LandlordTenant[], side: RentSide) {
  rentStore.dispatch({ type: side === 'LRD' ? 'USER_LANDLORDS' : 'USER_TENANTS', payload });
}
