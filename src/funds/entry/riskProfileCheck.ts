import { triggerAPIGTMEvent } from '../core/analytics';
import type { ClientCodeRecord, RiskProfileRecord } from '../core/records';
import { getRandomNumber } from '../core/requestParts';
import { answerOf } from '../core/services/answer';
import { getRetailRiskProfile, getRiskProfile } from '../core/services/riskProfile';
import type { PairAnswer } from '../core/services/service';
import { Globals, isRetailCustomer } from '../core/session';
import { settings } from '../core/settings';
import { setRiskProfile } from '../core/store/actions';
import { store } from '../core/store/store';
import { type ProfileState, profileState } from './admission';

export type ProfileAnswer =
  { error: string } | { error?: undefined; state: ProfileState; profile?: RiskProfileRecord };

/** Asks for a client's risk profile and whether it still holds. */
export async function askRiskProfile(client: ClientCodeRecord): Promise<ProfileAnswer> {
  const [error, profile] = await (isRetailCustomer() ? askRetail(client) : askWealth(client));
  if (error !== null) return { error };
  return { state: profileState(profile ?? undefined), profile: profile ?? undefined };
}

type Answer = Promise<PairAnswer<RiskProfileRecord>>;

function askRetail({ BankAccountNo }: ClientCodeRecord): Answer {
  triggerAPIGTMEvent('fetchRequest_api_calling');
  const data = { ACCOUNT_ID: BankAccountNo, ip: settings.clientIpAddress };
  return answerOf(getRetailRiskProfile, { data });
}

async function askWealth({ MWIClientCode }: ClientCodeRecord): Answer {
  triggerAPIGTMEvent('getriskprofile_api_calling');
  const { OberlynxID } = Globals;
  const data = { OberlynxID, MWIClientCode, ReferenceNumber: getRandomNumber(6) };
  const [error, profiles] = await answerOf(getRiskProfile, { data });
  return [error, profiles?.[0]];
}

/** Keeps a profile under its client code. A retail record doesn't name its own. */
export function keepRiskProfile(client: ClientCodeRecord, profile: RiskProfileRecord): void {
  const code = profile.MWIClientCode ?? client.MWIClientCode;
  store.dispatch(setRiskProfile({ [code]: profile }));
}
