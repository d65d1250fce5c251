import { accountIds, payeeOf } from './customers';
import { isRightOtp } from './payees';
import {
  accepted,
  type Operation,
  type RentCall,
  type Reply,
  type Request,
  refused,
} from './replies';
import { nextId, type Party, type RentServerState, type Side } from './state';

export const partyOperations: Record<string, Operation> = {
  getLandlords: call => accepted({ landlords: partiesOf(call).filter(one => one.type === 'LRD') }),
  getTenants: call => accepted({ tenants: partiesOf(call).filter(one => one.type === 'TNT') }),

  addLanlord: (call, request) => add(call, request, 'LRD'),
  addTenant: (call, request) => add(call, request, 'TNT'),
  updatetLandlord: update,
  updateTenant: update,

  /** Takes the landlord off the host's payees too, which a new payee doesn't allow. */
  deleteLandLord(call, request) {
    const { state, now } = call;
    const party = partyOf(state, request.text('landlordTenantId'));
    if (!party) return refused('100', 'No such landlord');
    const named =
      request.inner('deleteAccountRequestVO').text('beneficiaryId') ||
      request.inner('harluneDeletePayeeRequestVO').text('consumerNo');
    const { beneficiaryID, acountId } = accountIds(party.payeeId);
    if (![beneficiaryID, acountId].includes(named)) return refused('100', 'No payee is named');
    if (!isConfirmed(state, request, 'deleteAccountRequestVO'))
      return refused('110', 'Invalid OTP');
    const payee = state.payees.find(one => one.payeeId === party.payeeId);
    if (payee && now.getTime() - payee.addedAt < 30 * 60_000) {
      return refused('145', 'A payee can be deleted 30 minutes after it was added.');
    }
    state.payees = state.payees.filter(one => one !== payee);
    return remove(call, party);
  },
  deleteLandLordInRent: deleteParty,
  deleteTenant: deleteParty,

  getCbillScore({ state, now }, request) {
    const party = partyOf(state, request.text('landlordId'));
    if (!party) return refused('100', 'No such person');
    party.cbilAproveStatus = 'P';
    state.scoreRequests.set(party.landlordTenantId, now.getTime());
    return accepted();
  },
};

/** The other party agrees two minutes after he was asked for his credit score. */
export function partiesOf({ state, now }: RentCall): Party[] {
  for (const [id, askedAt] of state.scoreRequests) {
    const party = partyOf(state, id);
    if (!party || now.getTime() - askedAt < 120_000) continue;
    Object.assign(party, { cbilAproveStatus: 'S', cbilScore: 812, cbilRange: '300-900' });
    state.scoreRequests.delete(id);
  }
  return state.parties;
}

function partyOf(state: RentServerState, id: string): Party | undefined {
  return state.parties.find(one => one.landlordTenantId === id);
}

/** The business host sends a block with the one-time password; the retail host sends none. */
function isConfirmed(state: RentServerState, request: Request, block: string): boolean {
  return !request.has(block) || isRightOtp(state, request.inner(block).text('otpValue'));
}

function add({ state, now, tell }: RentCall, request: Request, type: Side): Reply {
  if (!isConfirmed(state, request, 'vortaAccountVO')) return refused('110', 'Invalid OTP');
  const landlordTenantId = nextId(state);
  const payeeId = `P${landlordTenantId}`;
  const party = written({ landlordTenantId, type, payeeId } as Party, request);
  Object.assign(party.account, accountIds(payeeId), { landlordTenantId });
  if (state.merchantAccount && type === 'TNT') party.qoid = `QO-${landlordTenantId}`;
  state.parties.push(party);
  tell(`${kind(type)} added: ${request.text('name')}`);
  if (type === 'LRD') state.payees.push(payeeOf(party, now.getTime()));
  return accepted({ landlordTenant: state.parties, landlordTenantId });
}

function update({ state, tell }: RentCall, request: Request): Reply {
  const index = state.parties.findIndex(
    one => one.landlordTenantId === request.text('landLordTenantId'),
  );
  const party = state.parties[index];
  if (!party) return refused('100', 'No such person');
  if (!isConfirmed(state, request, 'vortaAccountVO')) return refused('110', 'Invalid OTP');
  state.parties[index] = written(party, request);
  tell(`${kind(party.type)} changed: ${party.name}`);
  return accepted({ landlordTenant: state.parties });
}

/** Keeps what it is sent, the account as a whole. */
function written(party: Party, request: Request): Party {
  return {
    ...party,
    name: request.text('name'),
    mobileNo: request.text('mobileNo'),
    emailId: request.text('emailId'),
    pan: request.text('pan'),
    dob: request.text('dob'),
    aadhar: request.text('aadhar'),
    vpa: request.text('vpa'),
    propertyId: request.text('propertyId') || party.propertyId,
    lastPaidFlag: party.lastPaidFlag ?? 0,
    cbilAproveStatus: party.cbilAproveStatus ?? null,
    account: { ...request.inner('account').fields },
  };
}

function deleteParty(call: RentCall, request: Request): Reply {
  const party = partyOf(call.state, request.text('landlordTenantId'));
  return party ? remove(call, party) : refused('100', 'No such person');
}

const kind = (type: Side) => (type === 'LRD' ? 'Landlord' : 'Tenant');

function remove({ state, tell }: RentCall, party: Party): Reply {
  state.parties = state.parties.filter(one => one !== party);
  tell(`${kind(party.type)} removed: ${party.name}`);
  return accepted({ landLoradTenatList: state.parties });
}
