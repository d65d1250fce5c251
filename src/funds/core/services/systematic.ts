import { figureOf, recordReader, textOf } from '../../../common/reading';
import { technicalGlitch, wentWrong } from '../failureTexts';
import {
  type RequestId,
  readSystematicTransaction,
  type SystematicTransaction,
  type SystematicTransactions,
  type SystematicType,
  systematicTypes,
} from '../records';
import { setSystematicTransactions } from '../store/actions';
import { noPlans } from '../store/reducers';
import {
  asClientId,
  callService,
  done,
  isRefused,
  mayBeDone,
  readResponse,
  refused,
  rowsOf,
  selectedClient,
} from './service';

/** Loads the client's running plans: all of them, or those of one scheme. */
export function fetchSystematicTransactions(SchemeCode = '') {
  return callService({
    path: 'fetchSystematicTransactions',
    busy: 'systematicTransactionsLoading',
    body: { ...asClientId(), SchemeCode },
    client: selectedClient(),
    // Plans are stopped from what the store holds: those of a scheme asked for before must not take their place.
    snapshotOf: 'plans',
    read(reply) {
      const response = readResponse(reply, readSystematicTransaction);
      const { ErrorDescription: text } = response;
      if (isRefused(response)) return refused(text, { keep: [kept(noPlans(), text || wentWrong)] });
      const plans = runningPlans(rowsOf(response));
      return done(plans, kept(plans));
    },
    lost: technicalGlitch('(#012)'),
  });
}

type Plans = SystematicTransactions['systematicTransactionsData'];

const kept = (
  systematicTransactionsData: Plans,
  systematicTransactionsError: string | null = null,
) => setSystematicTransactions({ systematicTransactionsData, systematicTransactionsError });

function runningPlans(rows: SystematicTransaction[]): Plans {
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

/** Stops the chosen plans of one kind. The rows say for each whether it was stopped ("True"). */
export function stopSelectedTransaction(requestIds: RequestId[], TransactionType: SystematicType) {
  return callService({
    path: 'stopSelectedTransaction',
    urlType: 'v1',
    busy: 'stopTransactionsLoading',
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
}
