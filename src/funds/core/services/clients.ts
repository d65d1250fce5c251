import { getUniqueUserData } from '../clients';
import {
  applicationErr,
  custStatusErrMsg,
  holdingPaternErr,
  missingOberlynxIdErrMsg,
  onBoardingSamePanErr,
  samePanErr,
  wentWrong,
} from '../failureTexts';
import type { ClientCodeRecord, DebitAccount } from '../records';
import { isRetailCustomer } from '../session';
import { setBankAccounts, setClientIdentification } from '../store/actions';
import {
  hasRows,
  isRefused,
  type Outcome,
  type PairAnswer,
  type PairCallback,
  refusalText,
  type ServiceResponse,
  selectedClient,
  service,
} from './service';

const LOST = 'Something went wrong, please try again later';

const identificationErrors: Record<string, string> = {
  999: applicationErr,
  1003: missingOberlynxIdErrMsg,
};

const creationErrors: Record<string, string> = {
  999: applicationErr,
  108: custStatusErrMsg,
  102: samePanErr,
  142: onBoardingSamePanErr,
  100: holdingPaternErr,
};

type ClientReply = ServiceResponse<ClientCodeRecord>;

/** Asks for the customer's client codes. */
export function fetchClientIdentification({
  data,
  callbackFunc,
}: {
  data: { OberlynxID: string; ReferenceNumber: number };
  callbackFunc: PairCallback<ClientCodeRecord[]>;
}) {
  return service({
    path: 'clientIdentification',
    busy: 'clientCreationLoading',
    body: data,
    events: 'clientIdentification',
    callbackFunc,
    read(reply: ClientReply) {
      if (isRefused(reply)) return refusal(reply, identificationErrors);
      if (reply.Data) {
        const records = uniqueCodes(reply.Data);
        return { answer: [null, records], after: [keptClients(records)] };
      }
      const { Message } = reply;
      if (Message) return { event: 'failed', label: Message, answer: [Message] };
      return unexpected;
    },
    failed: { answer: [LOST] },
  });
}

/** Creates a client code from the bank's records, or registers an existing one. */
export function callClientCreation({
  data,
  callbackFunc,
}: {
  data: { MWIClientCode: string };
  callbackFunc: PairCallback<ClientCodeRecord>;
}) {
  return service({
    path: 'clientCreation',
    body: data,
    events: data.MWIClientCode ? 'clientcreation_activation' : 'clientcreation',
    callbackFunc,
    read(reply: ClientReply) {
      if (isRefused(reply)) return refusal(reply, creationErrors);
      if (!hasRows(reply)) return unexpected;
      return { answer: [null, reply.Data[0]], after: [keptClients(reply.Data)] };
    },
    failed: { answer: [LOST] },
  });
}

const unexpected: Outcome<[string]> = {
  event: 'success_with_unexpected_response',
  answer: [wentWrong],
};

function refusal(reply: ClientReply, texts: Record<string, string>): Outcome<PairAnswer<never>> {
  const text = texts[reply.ErrorCode ?? ''] ?? refusalText(reply);
  return { event: 'failed', label: reply.ErrorDescription, answer: [text] };
}

function uniqueCodes(records: (ClientCodeRecord | null)[]): ClientCodeRecord[] {
  const present = records.filter(record => record !== null);
  const codes = present.map(record => record.MWIClientCode);
  return present.filter((record, index) => codes.indexOf(record.MWIClientCode) === index);
}

const keptClients = (records: ClientCodeRecord[]) =>
  setClientIdentification(isRetailCustomer() ? getUniqueUserData(records) : records);

/** Loads the accounts that can pay: those of a kind that the fifth and sixth digits tell. */
export function fetchBankAccounts({ data }: { data: { userId: string } }) {
  const stored = (accounts: DebitAccount[]) => {
    // A non-resident client who was chosen meanwhile pays from its own account only.
    const isKept = selectedClient()?.MWIClientType !== 'NRI';
    return { after: isKept ? [setBankAccounts(accounts)] : [] };
  };
  return service({
    path: 'fetchAccountNumber',
    body: data,
    read: (reply: { AccountNo?: DebitAccount[] }) =>
      stored((reply.AccountNo ?? []).filter(({ acctNo }) => acctNo?.slice(4, 6) === '01')),
    failed: () => stored([]),
  });
}

/** Asks for an account's balance; the answer is null when there is none to be had. */
export function fetchBankBalance({
  acctNo,
  callbackFunc,
}: {
  acctNo: string;
  callbackFunc: (balance: DebitAccount['balance']) => void;
}) {
  return service({
    path: 'balanceInquiry',
    body: { acctNo },
    callbackFunc,
    read: (reply: { balance?: DebitAccount['balance'] }) => ({ answer: [reply.balance ?? null] }),
    failed: { answer: [null] },
  });
}
