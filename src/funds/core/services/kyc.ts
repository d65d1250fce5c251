import { triggerAPIGTMEvent } from '../analytics';
import { NON_KYC_USER_MSG } from '../failureTexts';
import { judgedKyc, refusedKyc } from '../kycRules';
import type { ClientCodeRecord, KycStatus } from '../records';
import { settings } from '../settings';
import { setCvlStatus } from '../store/actions';
import { composeXml, readXml } from '../xml';
import { callService, done, selectedClient, unexpected } from './service';

/** The answer of a check. The agency's own reply goes on to the registration and isn't kept. */
export type KycAnswer = KycStatus & { cvlXmlResponse?: string };

const namespaces = {
  envelope: 'http://schemas.xmlsoap.org/soap/envelope/',
  schema: 'http://www.w3.org/2001/XMLSchema',
  instance: 'http://www.w3.org/2001/XMLSchema-instance',
};

/** What both messages to the agency have in common. */
const toAgency = {
  path: 'cvlkyc/paninquiry.asmx',
  urlType: 'cvl',
  busy: 'cvlLoading',
  headers: { 'Content-Type': 'text/xml' },
  noApiType: true,
  isEncryption: false,
  lost: NON_KYC_USER_MSG,
  whenLost: { label: '' },
} as const;

/** Asks the KYC agency about a PAN: first for a password, then for the PAN's status. The store keeps its last answer. */
export async function cvlCheck(panNo: string | undefined): Promise<KycAnswer> {
  const client = selectedClient();
  triggerAPIGTMEvent('cvl_kyc_fetchpassword_api_calling');
  const password = await callService({
    ...toAgency,
    body: passwordMessage(),
    events: 'cvl_kyc_fetchpassword',
    read(reply) {
      const result = readXml(reply)('GetPasswordResult');
      return result === undefined ? unexpected(NON_KYC_USER_MSG) : done(result);
    },
  });
  return password.ended === 'done' ? getPanStatus(password.result, panNo, client) : refusedKyc();
}

async function getPanStatus(
  password: string,
  panNo = '',
  client: ClientCodeRecord | null,
): Promise<KycAnswer> {
  triggerAPIGTMEvent('cvl_kyc_getPanStatus_api_calling');
  const answer = await callService({
    ...toAgency,
    body: panStatusMessage(password, panNo),
    events: 'cvl_kyc_fetchPanStatus',
    read(reply) {
      const { status, event } = judgedKyc(readXml(reply));
      const kept = client === selectedClient() ? [setCvlStatus(status)] : [];
      const answer = done({ ...status, cvlXmlResponse: String(reply) }, ...kept);
      return { ...answer, report: () => event && triggerAPIGTMEvent(...event) };
    },
  });
  return answer.ended === 'done' ? answer.result : refusedKyc();
}

function passwordMessage(): string {
  return composeXml(
    {
      'soap:Envelope': {
        '@_xmlns:xsi': namespaces.instance,
        '@_xmlns:xsd': namespaces.schema,
        '@_xmlns:soap': namespaces.envelope,
        'soap:Body': {
          GetPassword: {
            '@_xmlns': settings.kycNamespace,
            password: settings.kycPassword,
            PassKey: settings.kycPassKey,
          },
        },
      },
    },
    'utf-8',
  );
}

function panStatusMessage(password: string, panNo: string): string {
  return composeXml({
    'soapenv:Envelope': {
      '@_xmlns:soapenv': namespaces.envelope,
      '@_xmlns:xsd': namespaces.schema,
      '@_xmlns:xsi': namespaces.instance,
      'soapenv:Body': {
        GetPanStatus: {
          '@_xmlns': settings.kycNamespace,
          PosCode: settings.kycPosCode,
          userName: settings.kycUser,
          password,
          PassKey: settings.kycPassKey,
          panNo: panNo.trim(),
        },
      },
    },
  });
}
