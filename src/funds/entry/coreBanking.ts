import { settings } from '../core/settings';
import { composeElement, composeXml } from '../core/xml';

interface Inquiry {
  schema: string;
  body: object;
  messageTime: string;
  service: string;
  /** Tells this request from all others. */
  uuid: string;
}

function fixml({ schema, body, messageTime, service, uuid }: Inquiry): string {
  const namespace = settings.coreBankingNamespace;
  return composeXml({
    FIXML: {
      '@_xsi:schemaLocation': `${namespace} ${schema}`,
      '@_xmlns': namespace,
      '@_xmlns:xsi': 'http://www.w3.org/2001/XMLSchema-instance',
      Body: body,
      Header: {
        RequestHeader: {
          RequestMessageInfo: {
            MessageDateTime: messageTime,
            ArmCorrelationId: '',
            EntityId: '',
            TimeZone: '',
            EntityType: '',
            BankId: 'BM3',
          },
          Security: '',
          MessageKey: {
            ServiceRequestId: service,
            ServiceRequestVersion: '10.2',
            ChannelId: 'IPL',
            LanguageId: '',
            RequestUUID: `DELVORA_${uuid}`,
          },
        },
      },
    },
  });
}

/** Asks core banking for the record of a customer. */
export function clientInfoXml(customerId: string, stamp: string): string {
  return fixml({
    schema: 'RetCustInq.xsd',
    body: { RetCustInqRequest: { RetCustInqRq: { CustId: customerId } } },
    messageTime: '2020-05-28T11:28:27.091',
    service: 'RetCustInq',
    uuid: customerId + stamp,
  });
}

/** Asks core banking for the record of an account, which a script of its own gives. */
export function accountInfoXml(accountNumber: string, stamp: string): string {
  return fixml({
    schema: 'executeFinacleScript.xsd',
    body: {
      executeFinacleScriptRequest: {
        executeFinacleScript_CustomData: { acctno: accountNumber },
        ExecuteFinacleScriptInputVO: { requestId: 'FI_Delvora_AcctInq.scr' },
      },
    },
    messageTime: new Date().toISOString().replace('Z', ''),
    service: 'executeFinacleScript',
    uuid: accountNumber + stamp,
  });
}

export const nomineeXml = (accountNumber: string) => composeElement({ accountNo: accountNumber });

/** The local time to hundredths of a second, as 16 digits. */
export function requestStamp(now = new Date()): string {
  const two = (value: number) => String(Math.floor(value)).padStart(2, '0');
  const parts = [
    now.getMonth() + 1,
    now.getDate(),
    now.getHours(),
    now.getMinutes(),
    now.getSeconds(),
    now.getMilliseconds() / 10,
  ];
  return now.getFullYear() + parts.map(two).join('');
}
