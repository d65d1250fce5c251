import { triggerAPIGTMEvent } from '../analytics';
import { judgedKyc, refusedKyc } from '../kycRules';
import type { ClientCodeRecord, KycStatus } from '../records';
import { settings } from '../settings';
import { setCvlStatus } from '../store/actions';
import { composeXml, readXml } from '../xml';
import { selectedClient, service } from './service';

/** The answer of a check. The agency's own reply goes on to the registration and isn't kept. */
export type KycAnswer = KycStatus & { cvlXmlResponse?: string };
type KycCallback = (status: KycAnswer) => void;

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
} as const;

/** Asks the KYC agency about a PAN: first for a password, then for the PAN's status. */
export function cvlCheck({
  panNo,
  callbackFunc,
}: {
  panNo: string | undefined;
  callbackFunc: KycCallback;
}) {
  const client = selectedClient();
  triggerAPIGTMEvent('cvl_kyc_fetchpassword_api_calling');
  return service({
    ...toAgency,
    body: passwordMessage(),
    events: 'cvl_kyc_fetchpassword',
    callbackFunc,
    read(reply: unknown) {
      const password = readXml(reply)('GetPasswordResult');
      if (password === undefined) {
        return { event: 'success_with_unexpected_response', answer: [refusedKyc()] };
      }
      return { after: [getPanStatus({ password, panNo, client, callbackFunc })] };
    },
    failed: { label: '', answer: [refusedKyc()] },
  });
}

export function getPanStatus({
  password,
  panNo = '',
  client,
  callbackFunc,
}: {
  password: string;
  panNo: string | undefined;
  client: ClientCodeRecord | null;
  callbackFunc: KycCallback;
}) {
  triggerAPIGTMEvent('cvl_kyc_getPanStatus_api_calling');
  return service({
    ...toAgency,
    body: panStatusMessage(password, panNo),
    events: 'cvl_kyc_fetchPanStatus',
    client,
    callbackFunc,
    read(reply: string) {
      const { status, event } = judgedKyc(readXml(reply));
      return {
        report: () => event && triggerAPIGTMEvent(...event),
        answer: [{ ...status, cvlXmlResponse: reply }],
        after: [setCvlStatus(status)],
      };
    },
    failed: { label: '', answer: [refusedKyc()], after: [setCvlStatus(refusedKyc())] },
  });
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
