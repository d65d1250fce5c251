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
import { type ClientCodeRecord, readClientCode, readDebitAccount } from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals, isRetailCustomer } from '../session';
import { setBankAccounts, setClientIdentification } from '../store/actions';
import { store } from '../store/store';
import {
  callService,
  done,
  isRefused,
  readResponse,
  refused,
  type ServiceResponse,
  selectedClient,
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
    busy: 'clientCreationLoading',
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
      return client ? done(client, keptClients(all)) : unexpected(wentWrong);
    },
    lost: tryLater,
  });
}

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

/** Loads the accounts that can pay: those of a kind that the fifth and sixth digits tell. */
export const fetchBankAccounts = () =>
  callService({
    path: 'fetchAccountNumber',
    body: { userId: Globals.OberlynxID },
    client: selectedClient(),
    read(reply) {
      const accounts = recordsOf(recordOf(reply)?.AccountNo, readDebitAccount) ?? [];
      const paying = accounts.filter(({ acctNo }) => acctNo.slice(4, 6) === '01');
      return done(paying, setBankAccounts(paying));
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
