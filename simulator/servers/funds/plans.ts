import { addMonths, dayOf, formatDay, readDay } from '../../../src/common/kolkata';
import { noClient, nothingFound, rows } from './gateway';
import { clientOf, type Fields, type FundsCall, type Plan } from './state';

/** How long a plan with a payment each month runs, and how much of that is left. */
export function runOf(plan: Pick<Plan, 'StartDate' | 'instalments'>, now: Date) {
  const first = readDay(plan.StartDate, 'DD-MM-YYYY') ?? dayOf(now);
  const days = Array.from({ length: plan.instalments }, (_, month) => addMonths(first, month));
  return {
    EndDate: formatDay(days.at(-1) ?? first, 'DD-MM-YYYY'),
    NoOfInstallment: plan.instalments,
    PendingInstallment: days.filter(day => day > dayOf(now)).length,
  };
}

export function runningPlans(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  if (client.plans.length === 0) return nothingFound;
  return rows(
    client.plans
      .filter(({ scheme }) => !data.SchemeCode || scheme.SchemeCode === data.SchemeCode)
      .map(({ scheme, target, folio, ...plan }) => ({
        ...plan,
        ...runOf(plan, call.now),
        SchemeCode: scheme.SchemeCode,
        FromSchemeName: scheme.SCM_SCHEME_NAME,
        ToSchemeName: target?.SCM_SCHEME_NAME ?? '',
        FolioNo: folio,
        Frequency: 'Monthly',
      })),
  );
}

export function stopPlans(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  const ids = String(data.RequestID).split(',');
  return rows(
    ids.map(RequestID => {
      const plan = client.plans.find(one => one.RequestID === RequestID);
      const isRunning = plan !== undefined && plan.SIPStatus !== 'Stopped';
      if (isRunning) {
        plan.SIPStatus = 'Stopped';
        call.tell(`Plan stopped: ${plan.SIPType} of ${plan.scheme.SCM_SCHEME_NAME}`);
      }
      return { RequestID, SuccessFlag: isRunning ? 'True' : 'False' };
    }),
  );
}
