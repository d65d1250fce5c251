import { RentApi } from './api';
import { dashboard } from './dashboard';
import { type LandlordTenant, partyItem } from './party';
import type { RentSide } from './property';
import type { RentAnswer } from './reply';
import { rentStore } from './store';

/** The landlords ("LRD") or tenants ("TNT") that the store has. */
export function partiesOf(side: RentSide): LandlordTenant[] {
  const { landLords, tenants } = rentStore.read();
  return side === 'LRD' ? landLords : tenants;
}

/**
 * Brings the landlords or tenants of the store in step with a reply. Its list may hold both: it is kept whole, and only
 * the pickers leave the others out.
 */
export function refreshLandlordTenantLists(parties: LandlordTenant[], side: RentSide): void {
  dashboard.changed(() => keepAll(parties, side));
}

/** Loads the landlords or the tenants. An empty list, like a failure, leaves the store as it was. */
export function loadPartyList(side: RentSide): Promise<RentAnswer> {
  function keepAny(parties: LandlordTenant[] = []) {
    if (parties.length > 0) keepAll(parties, side);
  }
  return side === 'LRD'
    ? dashboard.loadPart(RentApi.getLandLords, ({ body }) => keepAny(body.landlords))
    : dashboard.loadPart(RentApi.getTenants, ({ body }) => keepAny(body.tenants));
}

/** The bank has asked a party to share the credit score, who may have agreed to an earlier request. */
export function markScoreRequested(landlordTenantId: string, side: RentSide): void {
  const marked = partiesOf(side).map(party =>
    party.landlordTenantId === landlordTenantId && party.cbilAproveStatus !== 'S'
      ? { ...party, cbilAproveStatus: 'P' }
      : party,
  );
  dashboard.changed(() => keep(marked, side));
}

function keepAll(parties: LandlordTenant[], side: RentSide) {
  const items = parties.filter(({ type }) => type === side).map(partyItem);
  keep(parties, side);
  rentStore.dispatch({
    type: side === 'LRD' ? 'USER_LANDLORDS_ACC_DD' : 'USER_TENANTS_ACC_DD',
    payload: items,
  });
}

function keep(payload: LandlordTenant[], side: RentSide) {
  rentStore.dispatch({ type: side === 'LRD' ? 'USER_LANDLORDS' : 'USER_TENANTS', payload });
}
