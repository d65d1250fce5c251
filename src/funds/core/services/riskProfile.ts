import { technicalGlitch } from '../failureTexts';
import type { RiskProfileRecord } from '../records';
import { setAssetAllocation } from '../store/actions';
import {
  adviserReply,
  hasRows,
  isAccepted,
  type PairAnswer,
  type PairCallback,
  refusalText,
  type ServiceResponse,
  service,
} from './service';

interface ServiceCallArgs<Result> {
  data: object;
  callbackFunc: PairCallback<Result>;
}

/** A wealth customer's risk profile: a list with one record, or none. */
export function getRiskProfile({ data, callbackFunc }: ServiceCallArgs<RiskProfileRecord[]>) {
  return service({
    path: 'getriskprofile',
    busy: 'riskProfileLoading',
    body: data,
    events: 'getriskprofile',
    callbackFunc,
    read: (reply: ServiceResponse<RiskProfileRecord>) =>
      isAccepted(reply) ? { answer: [null, reply.Data] } : unexpected(refusalText(reply)),
    failed: { answer: [technicalGlitch('(#018)')] },
  });
}

/** A retail customer's risk profile. "NA" in one of its fields stands for none. */
export function getRetailRiskProfile({ data, callbackFunc }: ServiceCallArgs<RiskProfileRecord>) {
  const failure = technicalGlitch('(#039)');
  return service({
    path: 'riskProfile/fetchRequest',
    urlType: 'new1',
    busy: 'riskProfileLoading',
    body: data,
    events: 'fetchRequest',
    callbackFunc,
    read: ({ Response }: { Response?: RiskProfileRecord }) =>
      Response ? { answer: [null, Response] } : unexpected(failure),
    failed: { answer: [failure] },
  });
}

interface RetailSubmission {
  Response?: { ProfileStatus?: { riskprofile?: string } };
  ProfileMsg?: string;
}

/** Saves a retail customer's answers or chosen profile. */
export function saveRetailRiskProfile({ data, callbackFunc }: ServiceCallArgs<RetailSubmission>) {
  const failure = technicalGlitch('(#040)');
  return service({
    path: 'riskProfile/submitRequest',
    urlType: 'new1',
    body: data,
    events: 'submitRequest',
    callbackFunc,
    read(reply: RetailSubmission | null | undefined) {
      const status = reply?.Response?.ProfileStatus?.riskprofile;
      if (status?.toLowerCase() === 'rpnd') return unexpected(failure, status);
      return reply ? { answer: [null, reply] } : unexpected(failure);
    },
    failed: { answer: [failure, null] },
  });
}

export interface QuestionSet {
  QuestionSetCode: string;
  QuestionSet: {
    QuestionCode: string;
    QuestionDesc?: string;
    Answers: { AnswerCode: string; AnswerDesc?: string }[];
  }[];
}

/** The questions for a wealth customer's risk profile. */
export function fetchQuestions({ data, callbackFunc }: ServiceCallArgs<QuestionSet>) {
  return service({
    path: 'getquestion',
    body: data,
    events: 'getquestion',
    callbackFunc,
    read(reply: ServiceResponse<QuestionSet>) {
      if (!isAccepted(reply)) {
        return unexpected(
          'Unable to fetch questions at this moment, kindly login again in some time',
        );
      }
      if (!hasRows(reply)) throw new Error('The reply has no questions');
      return { answer: [null, reply.Data[0]] };
    },
    failed: { answer: [technicalGlitch('(#016)')] },
  });
}

/** Saves a wealth customer's answers. */
export function saveRiskProfile({ data, callbackFunc }: ServiceCallArgs<ServiceResponse>) {
  return service({
    path: 'saveRisk',
    body: data,
    events: 'saveRisk',
    callbackFunc,
    read: (reply: ServiceResponse) =>
      isAccepted(reply) ? { answer: [null, reply] } : unexpected(refusalText(reply)),
    failed: { answer: [technicalGlitch('(#025)')] },
  });
}

/** How the adviser would spread the client's money for the risk profile. */
export function getAssetAllocation({ data, callbackFunc }: ServiceCallArgs<unknown>) {
  const failure: PairAnswer<unknown> = [technicalGlitch('(#005)'), null];
  return service({
    path: 'assetallocation',
    body: data,
    callbackFunc,
    read(reply: unknown) {
      const { Data } = adviserReply<{ Data?: unknown }>(reply);
      return Data
        ? { answer: [null, Data], after: [setAssetAllocation(Data)] }
        : { answer: failure };
    },
    failed: { answer: failure },
  });
}

const unexpected = (text: string, label?: string) => ({
  event: 'success_with_unexpected_response' as const,
  label,
  answer: [text, null] as [string, null],
});
