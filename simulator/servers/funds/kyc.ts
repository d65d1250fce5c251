import { XMLParser } from 'fast-xml-parser';
import settings from '../../../settings/simulator/Zelmarquin.json';
import type { Answer } from '../backEnd';
import { xml } from './gateway';
import { dayText, type FundsCall } from './state';

const parser = new XMLParser({ removeNSPrefix: true, parseTagValue: false });
const PASSWORD = 'inquiry&4711';

const envelope = (body: string) =>
  xml(
    `<?xml version="1.0" encoding="utf-8"?><soap:Envelope xmlns:soap="http://schemas.xmlsoap.org/soap/envelope/"><soap:Body>${body}</soap:Body></soap:Envelope>`,
  );

/** The KYC agency: gives a password first, and a PAN's status to those who send it. */
export function panInquiry({ text, state, now }: FundsCall): Answer {
  const { GetPassword, GetPanStatus } = parser.parse(text).Envelope.Body;
  if (GetPassword) {
    const isKnown =
      GetPassword.password === settings.kycPassword && GetPassword.PassKey === settings.kycPassKey;
    return envelope(
      isKnown
        ? `<GetPasswordResponse><GetPasswordResult>${PASSWORD.replace('&', '&amp;')}</GetPasswordResult></GetPasswordResponse>`
        : '<GetPasswordResponse />',
    );
  }
  if (GetPanStatus.password !== PASSWORD) {
    return envelope('<APP_RES_ROOT><ERROR_MSG>Wrong password</ERROR_MSG></APP_RES_ROOT>');
  }
  const { update, application, enteredDaysAgo = 400, remarks = '' } = state.kyc;
  const entered = new Date(now.getTime() - enteredDaysAgo * 86_400_000);
  return envelope(
    `<GetPanStatusResponse><APP_RES_ROOT><APP_PAN_INQ><APP_PAN_NO>${GetPanStatus.panNo}</APP_PAN_NO><APP_STATUS>${application}</APP_STATUS><APP_ENTRYDT>${dayText(entered)} 10:20:30</APP_ENTRYDT><APP_UPDT_STATUS>${update}</APP_UPDT_STATUS><APP_UPDT_RMKS>${remarks}</APP_UPDT_RMKS></APP_PAN_INQ><APP_PAN_SUMM><TOTAL_REC>1</TOTAL_REC></APP_PAN_SUMM></APP_RES_ROOT></GetPanStatusResponse>`,
  );
}
