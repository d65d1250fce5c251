import { figureOf, recordReader, textOf } from '../../../common/reading';
import { stopKey } from '../adviceLines';
import { technicalGlitch, wentWrong } from '../failureTexts';
import {
  type RequestId,
  readSystematicTransaction,
  type SystematicTransaction,
  type SystematicTransactions,
  type SystematicType,
  systematicTypes,
} from '../records';
import { Globals } from '../session';
import { setSystematicTransactions } from '../store/actions';
import { followAdvice } from './advice';
import {
  asClientId,
  callService,
  clientCode,
  clientCopy,
  done,
  isRefused,
  mayBeDone,
  readResponse,
  refused,
  rowsOf,
} from './service';

/** The client's running plans: all of them, or those of one scheme. */
export const runningPlans = clientCopy({
  ask: (scheme?: { schemeCode?: string }) => fetchSystematicTransactions(scheme?.schemeCode),
  keep: plans => [setSystematicTransactions(plans)],
  read: ({ systematicTransactions }) => systematicTransactions.systematicTransactionsData,
});

export function fetchSystematicTransactions(SchemeCode = '') {
  const client = clientCode();
  return callService({
    path: 'fetchSystematicTransactions',
    body: { ...asClientId(), SchemeCode },
    onlyReads: true,
    read(reply) {
      const response = readResponse(reply, readSystematicTransaction);
      // With a code the bank says that there are none. Who looks whether his plans have stopped reads its own words.
      if (isRefused(response) && Globals.openStops.all().includes(client))
        return { answer: { ended: 'unknown', text: response.ErrorDescription || wentWrong } };
      const rows = isRefused(response) ? [] : rowsOf(response);
      Globals.openStops.strikeOut(code => code === client);
      return done(plansByType(rows));
    },
    lost: technicalGlitch('(#012)'),
  });
}

/** Those that run, or are about to. */
function plansByType(rows: SystematicTransaction[]): SystematicTransactions {
  const isRunning = ({ SIPStatus }: SystematicTransaction) =>
    SIPStatus === 'Ongoing' || SIPStatus === 'Requested';
  const lists = systematicTypes.map(type => [
    type,
    rows.filter(row => row.SIPType === type && isRunning(row)),
  ]);
  return Object.fromEntries(lists);
}

export type StoppedPlan = ReturnType<typeof readStoppedPlan>;
const readStoppedPlan = recordReader({ RequestID: figureOf, SuccessFlag: textOf });

/** Whether the bank says that it has stopped a plan. */
export const isStopped = (rows: StoppedPlan[], requestId: RequestId | undefined) =>
  rows.some(
    ({ RequestID, SuccessFlag }) =>
      String(RequestID) === String(requestId) && SuccessFlag === 'True',
  );

const MAYBE_STOPPED =
  'We could not find out whether your plans have stopped. Please look at "Systematic Transactions" before you try again.';

/**
 * Stops the chosen plans of one kind. The rows say for each whether it was stopped ("True"). The adviser doesn't ask for it
 * again.
 */
export async function stopSelectedTransaction(
  requestIds: RequestId[],
  TransactionType: SystematicType,
) {
  const answer = await callService({
    path: 'stopSelectedTransaction',
    body: { ...asClientId(), RequestID: requestIds.join(','), TransactionType },
    read(reply) {
      const response = readResponse(reply, readStoppedPlan);
      if (isRefused(response)) return refused(response.ErrorDescription);
      const rows = rowsOf(response);
      if (rows.length === 0) throw new Error('The reply names no plan');
      return done(rows);
    },
    lost: error => (mayBeDone(error) ? MAYBE_STOPPED : technicalGlitch('(#027)')),
  });
  if (answer.ended === 'unknown') Globals.openStops.note(clientCode());
  const mayBeStopped = (id: RequestId) =>
    answer.ended === 'done' ? isStopped(answer.result, id) : answer.ended === 'unknown';
  followAdvice(requestIds.filter(mayBeStopped).map(id => stopKey(TransactionType, id)));
  return answer;
}
