import { technicalGlitch } from '../failureTexts';
import {
  type SystematicTransaction,
  type SystematicTransactions,
  type SystematicType,
  systematicTypes,
} from '../records';
import { setSystematicTransactions } from '../store/actions';
import { noPlans } from '../store/reducers';
import {
  asClientId,
  isRefused,
  type PairCallback,
  refusalText,
  type ServiceResponse,
  selectedClient,
  service,
} from './service';

const isRunning = ({ SIPStatus }: SystematicTransaction) =>
  SIPStatus === 'Ongoing' || SIPStatus === 'Requested';

const withoutPlans = (systematicTransactionsError: string): SystematicTransactions => ({
  systematicTransactionsData: noPlans(),
  systematicTransactionsError,
});

/** Loads the client's running plans: all of them, or those of one scheme. */
export function fetchSystematicTransactions({
  SchemeCode = '',
  callbackFunc,
}: {
  SchemeCode?: string;
  callbackFunc?: (plans: SystematicTransactions) => void;
}) {
  return service({
    path: 'fetchSystematicTransactions',
    busy: 'systematicTransactionsLoading',
    body: { ...asClientId(), SchemeCode },
    client: selectedClient(),
    callbackFunc,
    read(reply: ServiceResponse<SystematicTransaction> & { Data: SystematicTransaction[] }) {
      const result = isRefused(reply) ? withoutPlans(refusalText(reply)) : runningPlans(reply.Data);
      return { before: [setSystematicTransactions(result)], answer: [result] };
    },
    failed: { answer: [withoutPlans(technicalGlitch('(#012)'))] },
  });
}

function runningPlans(rows: SystematicTransaction[]): SystematicTransactions {
  const lists = systematicTypes.map(type => [
    type,
    rows.filter(row => row.SIPType === type && isRunning(row)),
  ]);
  return {
    systematicTransactionsData: Object.fromEntries(lists),
    systematicTransactionsError: null,
  };
}

/** Stops the chosen plans of one kind. */
export function stopSelectedTransaction({
  RequestID,
  TransactionType,
  callbackFunc,
}: {
  /** Request ids, joined by commas. */
  RequestID: string;
  TransactionType: SystematicType;
  callbackFunc: PairCallback<unknown[]>;
}) {
  return service({
    path: 'stopSelectedTransaction',
    urlType: 'v1',
    busy: 'stopTransactionsLoading',
    body: { ...asClientId(), RequestID, TransactionType },
    callbackFunc,
    read: (reply: ServiceResponse) => ({
      answer: isRefused(reply) ? [refusalText(reply)] : [null, reply.Data],
    }),
    failed: { answer: [technicalGlitch('(#027)')] },
  });
}
