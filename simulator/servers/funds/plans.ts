import { noClient, rows } from './gateway';
import { clientOf, type Fields, type FundsCall } from './state';

export function runningPlans(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  return rows(
    client.plans
      .filter(({ scheme }) => !data.SchemeCode || scheme.SchemeCode === data.SchemeCode)
      .map(({ scheme, target, folio, ...plan }) => ({
        ...plan,
        SchemeCode: scheme.SchemeCode,
        FromSchemeName: scheme.SCM_SCHEME_NAME,
        ToSchemeName: target?.SCM_SCHEME_NAME ?? '',
        FolioNo: folio,
        EndDate: '05-04-2034',
        Frequency: 'Monthly',
        NoOfInstallment: 120,
        PendingInstallment: 108,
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
