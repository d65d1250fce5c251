import { profileState } from '../../core/clients';
import { technicalGlitch, tryLater, wentWrong } from '../../core/failureTexts';
import type { ClientCodeRecord, RiskProfileRecord } from '../../core/records';
import type { RiskProfileKind } from '../../core/riskProfiles';
import {
  fetchQuestions,
  keptRiskProfile,
  riskProfile,
  saveRetailRiskProfile,
  saveRiskProfile,
} from '../../core/services/riskProfile';
import { isRetailCustomer } from '../../core/session';
import { store } from '../../core/store/store';
import { retailAnswers, wealthAnswers } from './answers';

const CHANGED = 'Risk Profile changed successfully';

/** Gives the client another risk profile, and says what the customer reads about it. */
export const changeProfile = (
  client: ClientCodeRecord,
  former: RiskProfileRecord | undefined,
  chosen: RiskProfileKind,
): Promise<string> =>
  isRetailCustomer() ? changeRetail(client, chosen) : changeWealth(former, chosen);

async function changeRetail(client: ClientCodeRecord, { label }: RiskProfileKind) {
  const saved = await saveRetailRiskProfile(retailAnswers(client.BankAccountNo, [], label));
  if (saved.ended !== 'done') return saved.text;
  if (!saved.result.ProfileMsg) return wentWrong;
  const reloaded = await riskProfile.changed();
  if (reloaded.ended !== 'done') return reloaded.text;
  return profileState(reloaded.result) === 'missing' ? tryLater : CHANGED;
}

/** The bank works a wealth client's profile out from answers: those that stand for the chosen one are sent. */
async function changeWealth(
  former: RiskProfileRecord | undefined,
  { label, answerIndexArr }: RiskProfileKind,
) {
  const questions = await fetchQuestions();
  if (questions.ended !== 'done') return questions.text;
  if (questions.result.QuestionSet.length === 0) return technicalGlitch('(#016)');
  const saved = await saveRiskProfile(wealthAnswers(questions.result, answerIndexArr));
  if (saved.ended !== 'done') return saved.text;
  const changed = { ...former, AgreedProfile: label, ProfileName: label };
  riskProfile.changed(() => store.dispatch(keptRiskProfile(changed)));
  return CHANGED;
}
