import { listOf, recordOf, recordsOf, textOf } from '../../../common/reading';
import { triggerAPIGTMEvent } from '../analytics';
import { profileState } from '../clients';
import { technicalGlitch } from '../failureTexts';
import {
  type RiskProfileRecord,
  readAllocation,
  readQuestionSet,
  readRiskProfile,
} from '../records';
import { isRetailCustomer } from '../session';
import { settings } from '../settings';
import { setAssetAllocation, setRiskProfile } from '../store/actions';
import { clientRiskProfile } from '../store/reducers';
import {
  type Answer,
  asClient,
  callService,
  clientCopy,
  done,
  isAccepted,
  readAdviserReply,
  readResponse,
  refused,
  rowsOf,
  selectedClient,
  unexpected,
} from './service';

/** The chosen client's risk profile: null without one that holds. */
export const riskProfile = clientCopy({
  ask: askRiskProfile,
  keep: profile => [keptRiskProfile(profile)],
  read: state => clientRiskProfile(state) ?? null,
});

async function askRiskProfile(): Promise<Answer<RiskProfileRecord | undefined>> {
  if (isRetailCustomer()) {
    triggerAPIGTMEvent('fetchRequest_api_calling');
    return getRetailRiskProfile();
  }
  triggerAPIGTMEvent('getriskprofile_api_calling');
  const answer = await getRiskProfile();
  return answer.ended === 'done' ? { ...answer, result: answer.result[0] } : answer;
}

/** What the store keeps of a profile. A retail record names no client code, and its age is looked at only at the entry. */
export function keptRiskProfile(profile: RiskProfileRecord | undefined) {
  const state = profileState(profile);
  const holds = state === 'valid' || (state === 'expired' && isRetailCustomer());
  const code = profile?.MWIClientCode ?? selectedClient()?.MWIClientCode ?? '';
  return setRiskProfile({ [code]: holds ? profile : undefined });
}

/** A wealth customer's risk profile: a list with one record, or none. */
export function getRiskProfile() {
  return callService({
    path: 'getriskprofile',
    body: asClient(6),
    events: 'getriskprofile',
    read(reply) {
      const response = readResponse(reply, readRiskProfile);
      if (!isAccepted(response)) return unexpected(response.ErrorDescription);
      return done(rowsOf(response));
    },
    lost: technicalGlitch('(#018)'),
  });
}

/** A retail customer's risk profile. "NA" in one of its fields stands for none. */
export function getRetailRiskProfile() {
  const failure = technicalGlitch('(#039)');
  return callService({
    path: 'riskProfile/fetchRequest',
    body: { ACCOUNT_ID: selectedClient()?.BankAccountNo, ip: settings.clientIpAddress },
    events: 'fetchRequest',
    read(reply) {
      const profile = recordOf(recordOf(reply)?.Response);
      return profile ? done(readRiskProfile(profile)) : unexpected(failure);
    },
    lost: failure,
  });
}

/** Saves a retail customer's answers or chosen profile. `ProfileMsg` says that a chosen one was saved. */
export function saveRetailRiskProfile(IBResponse: object) {
  const failure = technicalGlitch('(#040)');
  return callService({
    path: 'riskProfile/submitRequest',
    body: { ip: settings.clientIpAddress, IBResponse },
    events: 'submitRequest',
    read(reply) {
      const saved = recordOf(reply);
      if (!saved) throw new Error('The reply is no record');
      const response = recordOf(saved.Response) ?? {};
      const { riskprofile, selOptions } = recordOf(response.ProfileStatus) ?? {};
      const status = textOf(riskprofile);
      if (status.toLowerCase() === 'rpnd') return unexpected(failure, status);
      return done({
        ProfileMsg: textOf(saved.ProfileMsg) || textOf(response.ProfileMsg),
        selOptions: listOf(selOptions, option => option),
      });
    },
    lost: failure,
  });
}

/** The questions for a wealth customer's risk profile. */
export function fetchQuestions() {
  return callService({
    path: 'getquestion',
    body: asClient(6),
    events: 'getquestion',
    read(reply) {
      const response = readResponse(reply, readQuestionSet);
      if (!isAccepted(response)) {
        return unexpected(
          'Unable to fetch questions at this moment, kindly login again in some time',
        );
      }
      const [questions] = rowsOf(response);
      if (!questions) throw new Error('The reply has no questions');
      if (questions.QuestionSet.some(({ Answers }) => Answers.length === 0)) {
        throw new Error('A question has no answers');
      }
      return done(questions);
    },
    lost: technicalGlitch('(#016)'),
  });
}

export interface ChosenAnswers {
  QuestionSetCode: string;
  QuestionSet: { QuestionCode: string; Answers: { AnswerCode: string; Selected: 'Y' }[] }[];
}

/** Saves a wealth customer's answers. */
export function saveRiskProfile(answers: ChosenAnswers) {
  return callService({
    path: 'saveRisk',
    body: { ...asClient(6), ...answers },
    events: 'saveRisk',
    read(reply) {
      const response = readResponse(reply, recordOf);
      if (response.ErrorCode === undefined) throw new Error('The reply has no code');
      return isAccepted(response) ? done(undefined) : unexpected(response.ErrorDescription);
    },
    lost: technicalGlitch('(#025)'),
  });
}

/** How the adviser would spread the client's money for the risk profile. */
export function getAssetAllocation(data: object) {
  const failure = technicalGlitch('(#005)');
  return callService({
    path: 'assetallocation',
    body: data,
    read(reply) {
      const allocations = recordsOf(readAdviserReply(reply).Data, readAllocation);
      return allocations ? done(allocations, setAssetAllocation(allocations)) : refused(failure);
    },
    lost: failure,
  });
}
