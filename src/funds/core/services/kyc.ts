import { triggerAPIGTMEvent } from '../analytics';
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

const NOT_CHECKED = 'Your KYC could not be checked. Please try again after some time.';

/** What both messages to the agency have in common. */
const toAgency = {
  path: 'cvlkyc/paninquiry.asmx',
  urlType: 'cvl',
  headers: { 'Content-Type': 'text/xml' },
  noApiType: true,
  isEncryption: false,
  lost: NOT_CHECKED,
  whenLost: { label: '' },
} as const;

/** Asks the KYC agency about a PAN, and once more when its answer got lost. The store keeps its last answer. */
export async function cvlCheck(panNo: string | undefined): Promise<KycAnswer> {
  const client = selectedClient();
  const answer = await askAgency(panNo, client);
  return answer.cvlXmlResponse === undefined ? askAgency(panNo, client) : answer;
}

/** First for a password, then for the PAN's status. */
async function askAgency(panNo = '', client: ClientCodeRecord | null): Promise<KycAnswer> {
  triggerAPIGTMEvent('cvl_kyc_fetchpassword_api_calling');
  const password = await callService({
    ...toAgency,
    body: passwordMessage(),
    events: 'cvl_kyc_fetchpassword',
    read(reply) {
      const result = readXml(reply)('GetPasswordResult');
      return result === undefined ? unexpected(NOT_CHECKED) : done(result);
    },
  });
  if (password.ended !== 'done') return refusedKyc(password.text);
  return getPanStatus(password.result, panNo, client);
}

async function getPanStatus(
  password: string,
  panNo: string,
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
  return answer.ended === 'done' ? answer.result : refusedKyc(answer.text);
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
