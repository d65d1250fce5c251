import { rentEventNames as events } from '../../shell/rentAnalytics';
import { addOnce } from '../core/addOnce';
import { RentApi } from '../core/api';
import { dashboard } from '../core/dashboard';
import { isKalvo } from '../core/hostApp';
import type { LandlordTenant, PartyEntry } from '../core/party';
import { partiesOf } from '../core/partyLists';
import { changedAccountVO, vortaAccountVO } from '../core/payee';
import type { RentSide } from '../core/property';
import { isUnknown } from '../core/reply';
import { isStored } from './partyRules';

const operations = {
  LRD: { add: RentApi.addLandLord, change: RentApi.updateLandlord },
  TNT: { add: RentApi.addTenant, change: RentApi.updateTenant },
};

/** What the host hears of the password with which the business host takes a new landlord. */
export const landlordPasswordEvents = {
  asked: events.SAVE_LANDLORD_OTP_INITIATION,
  sent: events.SAVE_LANDLORD_OTP_GENERATION_SUCCESS,
  refused: events.SAVE_LANDLORD_OTP_GENERATION_FAILURE,
  entered: events.SAVE_LANDLORD_OTP_COMPLETED,
};

/** Adds a landlord or tenant, which is never done twice, or changes a stored one. */
export async function sendParty(
  side: RentSide,
  entry: PartyEntry,
  {
    party,
    otp,
    elsewhere,
  }: {
    /** The stored one. */
    party?: LandlordTenant;
    /** With it the business host registers a landlord's account. */
    otp: string;
    /** In place of the usual word for another bank, when he changes. */
    elsewhere?: 'OTHER';
  },
) {
  const { add, change } = operations[side];
  const payee = () =>
    party ? changedAccountVO(otp, party.account, elsewhere) : vortaAccountVO(otp, entry.account);
  const landlord = () => (side === 'LRD' && isKalvo() ? { vortaAccountVO: payee() } : {});
  if (!party) {
    const { propertyId, name, mobileNo } = entry;
    return addOnce([`${side} ${propertyId} ${name}`, `${side} ${propertyId} ${mobileNo}`], {
      send: () => add({ ...entry, ...landlord() }),
      stored: () => storedLike(side, entry),
    });
  }
  const { landlordTenantId: landLordTenantId } = party;
  const answer = await change({ ...entry, landLordTenantId, ...landlord() });
  // The bank may have changed him all the same: then the screens show it.
  if (isUnknown(answer, 'landlordTenant')) dashboard.changed();
  return answer;
}

/** What the bank would have answered, if it has stored him already. */
export function storedLike(side: RentSide, entry: PartyEntry) {
  const landlordTenant = partiesOf(side);
  const stored = landlordTenant.find(one => isStored(entry, one));
  return stored && { landlordTenant, landlordTenantId: stored.landlordTenantId };
}
