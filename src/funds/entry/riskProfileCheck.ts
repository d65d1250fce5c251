import { triggerAPIGTMEvent } from '../core/analytics';
import type { ClientCodeRecord, RiskProfileRecord } from '../core/records';
import { getRetailRiskProfile, getRiskProfile } from '../core/services/riskProfile';
import type { Answer } from '../core/services/service';
import { isRetailCustomer } from '../core/session';
import { setRiskProfile } from '../core/store/actions';
import { store } from '../core/store/store';

/** Asks for the risk profile of the chosen client; the answer has none where there is none. */
export async function askRiskProfile(
  client: ClientCodeRecord,
): Promise<Answer<RiskProfileRecord | undefined>> {
  if (isRetailCustomer()) {
    triggerAPIGTMEvent('fetchRequest_api_calling');
    return getRetailRiskProfile(client);
  }
  triggerAPIGTMEvent('getriskprofile_api_calling');
  const answer = await getRiskProfile();
  return answer.ended === 'done' ? { ...answer, result: answer.result[0] } : answer;
}

/** Keeps a profile under its client code. A retail record doesn't name its own. */
export function keepRiskProfile(client: ClientCodeRecord, profile: RiskProfileRecord): void {
  const code = profile.MWIClientCode ?? client.MWIClientCode;
  store.dispatch(setRiskProfile({ [code]: profile }));
}
