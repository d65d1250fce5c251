import { snakeCase, triggerAPIGTMEvent } from '../core/analytics';
import { getActivationYear } from '../core/clients';
import { sendToGateway } from '../core/gateway/gateway';
import { decryptNative, encryptNative } from '../core/host';
import type { ClientCodeRecord } from '../core/records';
import { getRandomNumber } from '../core/requestParts';
import { callClientCreation } from '../core/services/clients';
import { type Answer, messageOf } from '../core/services/service';
import { store } from '../core/store/store';
import { getParsedData } from '../core/xml';
import type { RegistrationAccount } from './admission';
import { accountInfoXml, clientInfoXml, nomineeXml, requestStamp } from './coreBanking';

export interface RegistrationInputs {
  /** The code to register; without one, a new code is made. */
  clientCode?: string;
  pan?: string;
  kycReply: string;
  account: RegistrationAccount;
  modeOfOperation?: string;
}

/** The inquiries before the registration failed. The entry has its own words for that. */
const nothingDone = { ended: 'refused', text: '' } as const;

/** Registers a client code with the bank's own records of the customer, the account and its nominees. */
export async function registerClientCode(
  inputs: RegistrationInputs,
): Promise<Answer<ClientCodeRecord>> {
  const host = store.getState().user.zelmarquinParams;
  try {
    const data = {
      OberlynxID: host.OberlynxID,
      MWIClientCode: inputs.clientCode ?? '',
      ...(await bankRecords(host.CustID ?? '', inputs)),
      BankAccountNumber: inputs.account.AccountNumber,
      IsNRI: host.IsNRI,
      Activationyear: getActivationYear(inputs.account.ActivationYear ?? ''),
      NameofRedemptionAcc: inputs.account.Accname,
      PAN: inputs.pan,
      MOP: inputs.modeOfOperation,
      AccountOpeningDate: inputs.account.AcctUnfreezeDate || inputs.account.AccountOpeningDate,
      ReferenceNumber: getRandomNumber(10),
    };
    // The host may have started the program for another customer while core banking answered.
    if (store.getState().user.zelmarquinParams !== host) return nothingDone;
    triggerAPIGTMEvent('clientCreation_api_calling');
    return await callClientCreation(data);
  } catch (error) {
    triggerAPIGTMEvent(
      'incorrect_clientInfo_accountInfo_nominee_api_response_or_failed',
      snakeCase(messageOf(error)),
    );
    return nothingDone;
  }
}

/** What core banking and the KYC agency know, each part wrapped and in base64. */
async function bankRecords(
  customerId: string,
  { account: { AccountNumber }, kycReply }: RegistrationInputs,
) {
  const stamp = requestStamp();
  triggerAPIGTMEvent('clientInfo_accountInfo_nominee_api_calling');
  const [customer, account, nominee] = await askCoreBanking([
    ['clientInfo', clientInfoXml(customerId, stamp)],
    ['accountInfo', accountInfoXml(AccountNumber, stamp)],
    ['nominee', nomineeXml(AccountNumber)],
  ]);
  const fixml = (reply: string) =>
    `<FIXML>${getParsedData(reply, 'Header')}${getParsedData(reply, 'Body')}</FIXML>`;
  const holder = getParsedData(kycReply, 'APP_PAN_INQ') + getParsedData(kycReply, 'APP_PAN_SUMM');
  return {
    AccountInfo: base64(`<AccountInfo>${fixml(account)}</AccountInfo>`),
    ClientInfo: base64(`<ClientInfo>${fixml(customer)}</ClientInfo>`),
    NomineeInfo: base64(`<NomineeInfo>${getParsedData(nominee, 'XML')}</NomineeInfo>`),
    CVLKYC: base64(
      `<CVLKYCResponse><PrimaryHolderPAN>${holder}</PrimaryHolderPAN><Status>Success</Status><ErrorDesc /></CVLKYCResponse>`,
    ),
  };
}

type Three<Part> = [Part, Part, Part];

/** The host encrypts and opens one text after the other; only the requests run side by side. */
async function askCoreBanking(inquiries: Three<[path: string, xml: string]>) {
  const bodies: [string, unknown][] = [];
  for (const [path, xml] of inquiries) bodies.push([path, await encryptNative(xml)]);
  const replies = await Promise.all(bodies.map(([path, body]) => sendToGateway({ path, body })));
  const texts: string[] = [];
  for (const reply of replies) texts.push((await decryptNative(reply)).decryptedPayload);
  return texts as Three<string>;
}

/** Byte by byte: a long record has more of them than one call takes. */
const base64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), byte => String.fromCharCode(byte)).join(''));
