import { figureOf, recordOf, recordsOf } from '../../../common/reading';
import { getUniqueUserData } from '../clients';
import {
  applicationErr,
  custStatusErrMsg,
  holdingPaternErr,
  missingOberlynxIdErrMsg,
  onBoardingSamePanErr,
  samePanErr,
  tryLater,
  wentWrong,
} from '../failureTexts';
import {
  type ClientCodeRecord,
  type DebitAccount,
  readClientCode,
  readDebitAccount,
} from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals, isBusinessHost, isRetailCustomer } from '../session';
import { hostAccounts } from '../startSession';
import { setBankAccounts, setClientIdentification } from '../store/actions';
import { store } from '../store/store';
import {
  type Answer,
  callService,
  clientCopy,
  done,
  isRefused,
  mayBeDone,
  readResponse,
  refused,
  type ServiceResponse,
  unexpected,
} from './service';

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

/** Asks for the customer's client codes. */
export function fetchClientIdentification() {
  return callService({
    path: 'clientIdentification',
    body: { OberlynxID: Globals.OberlynxID, ReferenceNumber: getRandomNumber(15) },
    events: 'clientIdentification',
    read(reply) {
      const response = readResponse(reply, readClientCode);
      if (isRefused(response)) return refusal(response, identificationErrors);
      if (response.Data) {
        const records = uniqueCodes(response.Data);
        return done(records, keptClients(records));
      }
      const { Message } = response;
      return Message
        ? refused(Message, { event: 'failed', label: Message })
        : unexpected(wentWrong);
    },
    lost: tryLater,
  });
}

/** Creates a client code from the bank's records, or registers an existing one. */
export function callClientCreation(data: { MWIClientCode: string }) {
  return callService({
    path: 'clientCreation',
    body: data,
    events: data.MWIClientCode ? 'clientcreation_activation' : 'clientcreation',
    read(reply) {
      const response = readResponse(reply, readClientCode);
      if (isRefused(response)) return refusal(response, creationErrors);
      const { Data: records = [] } = response;
      const [client] = records;
      // The answer may name the new code only: the customer keeps the others.
      const all = uniqueCodes([...records, ...store.getState().user.userData]);
      if (client) return done(client, keptClients(all));
      return { ...unexpected(''), answer: { ended: 'unknown', text: MAYBE_REGISTERED } };
    },
    lost: error => (mayBeDone(error) ? MAYBE_REGISTERED : tryLater),
  });
}

const MAYBE_REGISTERED =
  'Your registration may have worked, but we could not find out. Please try again after some time.';

function refusal(
  { ErrorCode = '', ErrorDescription }: ServiceResponse<ClientCodeRecord>,
  texts: Record<string, string>,
) {
  return refused(texts[ErrorCode] ?? ErrorDescription, {
    event: 'failed',
    label: ErrorDescription,
  });
}

function uniqueCodes(records: ClientCodeRecord[]): ClientCodeRecord[] {
  const codes = records.map(record => record.MWIClientCode);
  return records.filter((record, index) => codes.indexOf(record.MWIClientCode) === index);
}

const keptClients = (records: ClientCodeRecord[]) =>
  setClientIdentification(isRetailCustomer() ? getUniqueUserData(records) : records);

/** The accounts that can pay. There is at least one, or the customer can't buy. */
export const debitAccounts = clientCopy({
  ask: askDebitAccounts,
  keep: accounts => [setBankAccounts(accounts)],
  read: ({ user }) => user.bankAccounts,
});

/** A non-resident client pays from its own account; for others the host or the bank knows them. */
async function askDebitAccounts(): Promise<Answer<DebitAccount[]>> {
  const { clientCode, zelmarquinParams } = store.getState().user;
  const { MWIClientType, BankAccountNo: acctNo } = clientCode ?? {};
  if (MWIClientType === 'NRI') return acctNo ? { ended: 'done', result: [{ acctNo }] } : noAccount;
  if (isBusinessHost()) return { ended: 'done', result: hostAccounts(zelmarquinParams) };
  return fetchBankAccounts();
}

const noAccount: Answer<never> = { ended: 'refused', text: tryLater };

/** Asks for the accounts of a kind that can pay, which the fifth and sixth digits tell. */
export const fetchBankAccounts = () =>
  callService({
    path: 'fetchAccountNumber',
    body: { userId: Globals.OberlynxID },
    read(reply) {
      const accounts = recordsOf(recordOf(reply)?.AccountNo, readDebitAccount) ?? [];
      const paying = accounts.filter(({ acctNo }) => acctNo.slice(4, 6) === '01');
      return paying.length > 0 ? done(paying) : refused(tryLater);
    },
    lost: tryLater,
  });

/** Asks for an account's balance. */
export function fetchBankBalance(acctNo: string) {
  const failure = 'Unable to fetch bank balance';
  return callService({
    path: 'balanceInquiry',
    body: { acctNo },
    read(reply) {
      const balance = figureOf(recordOf(reply)?.balance);
      return balance === undefined ? refused(failure) : done(balance);
    },
    lost: failure,
  });
}
