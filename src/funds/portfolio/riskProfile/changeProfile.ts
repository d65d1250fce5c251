import { profileName, profileState } from '../../core/clients';
import { technicalGlitch } from '../../core/failureTexts';
import type { RiskProfileRecord } from '../../core/records';
import type { RiskProfileKind } from '../../core/riskProfiles';
import {
  fetchQuestions,
  keptRiskProfile,
  riskProfile,
  saveRetailRiskProfile,
  saveRiskProfile,
} from '../../core/services/riskProfile';
import { type Answer, selectedClient } from '../../core/services/service';
import { isRetailCustomer } from '../../core/session';
import { store } from '../../core/store/store';
import { retailAnswers, wealthAnswers } from './answers';

/** Gives the client another risk profile, and says what the customer reads about it. */
export async function changeProfile(
  former: RiskProfileRecord | undefined,
  chosen: RiskProfileKind,
): Promise<string> {
  const isRetail = isRetailCustomer();
  const saved = await (isRetail ? saveRetail(chosen) : saveWealth(chosen));
  if (saved.ended === 'refused') return saved.text;
  if (saved.ended === 'unknown') return (await profileNow()).text;
  const changed = { ...former, AgreedProfile: chosen.label, ProfileName: chosen.label };
  if (isRetail) riskProfile.changed();
  else riskProfile.changed(() => store.dispatch(keptRiskProfile(changed)));
  return 'Risk Profile changed successfully';
}

async function saveRetail({ label }: RiskProfileKind): Promise<Answer<unknown>> {
  const account = selectedClient()?.BankAccountNo;
  const answer = await saveRetailRiskProfile(retailAnswers(account, [], label));
  const isSilent = answer.ended === 'done' && !answer.result.ProfileMsg;
  return isSilent ? { ended: 'unknown', text: '' } : answer;
}

/** The bank works a wealth client's profile out from answers: those that stand for the chosen one are sent. */
async function saveWealth({ answerIndexArr }: RiskProfileKind): Promise<Answer<unknown>> {
  const questions = await fetchQuestions();
  if (questions.ended !== 'done') return { ended: 'refused', text: questions.text };
  if (questions.result.QuestionSet.length > 0) {
    return saveRiskProfile(wealthAnswers(questions.result, answerIndexArr));
  }
  return { ended: 'refused', text: technicalGlitch('(#016)') };
}

/** After a lost answer: whether a profile holds now, and what the customer reads about it. */
export async function profileNow(): Promise<{ holds: boolean; text: string }> {
  const answer = await riskProfile.changed();
  if (answer.ended !== 'done') return { holds: false, text: MAYBE_SAVED };
  const holds = profileState(answer.result) === 'valid';
  return { holds, text: holds ? `Your risk profile is ${profileName(answer.result)} now.` : NONE };
}

const MAYBE_SAVED =
  'We could not find out whether your risk profile was saved. Please look at "My Risk Profile" before you try again.';

const NONE = 'You have no valid risk profile yet. Please answer the questions again.';
