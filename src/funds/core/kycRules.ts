import { dayOf, daysBetween, readDay } from '../../common/kolkata';
import { NON_KYC_USER_MSG } from './failureTexts';
import type { KycStatus } from './records';

/** Codes come in families: the last two digits name one, the first digit runs from 0 to 4. */
const family = (digits: string) => [0, 1, 2, 3, 4].map(first => `${first}${digits}`);

const processedUpdates = ['05', '01', '03', '04'].flatMap(family);
const acceptedUpdates = ['02', '07'].flatMap(family);
const acceptedApplications = [...['02', '12', '07'].flatMap(family), '022'];
const recentApplications = ['01', '11'].flatMap(family);

/** A recent application counts only for so many days. */
const RECENT_DAYS = 15;

export interface KycJudgement {
  status: KycStatus;
  event?: [name: string, label: string];
}

const accepted: KycJudgement = { status: { isKyc: true, transAllowed: true, errMsg: null } };
const unknownPan: KycJudgement = {
  status: { isKyc: false, transAllowed: true, errMsg: null, kycNA: true },
};

export const refusedKyc = (errMsg: string = NON_KYC_USER_MSG): KycStatus => ({
  isKyc: false,
  transAllowed: false,
  errMsg,
});

/** What the agency's reply, read by the names of its elements, says about a customer. */
export function judgedKyc(read: (name: string) => string | undefined): KycJudgement {
  const error = read('ERROR_MSG');
  if (error !== undefined) {
    const event = 'cvl_kyc_fetchpanstatus_api_success_with_unexpected_response';
    return { status: refusedKyc(error), event: [event, error] };
  }
  const update = read('APP_UPDT_STATUS');
  const application = read('APP_STATUS') ?? '';
  const isProcessed = Boolean(update) && processedUpdates.includes(update ?? '');
  const remarks = (): KycJudgement => ({
    status: refusedKyc(read('APP_UPDT_RMKS') || undefined),
    event: ['kyc_not_verified', 'APP_UPDT_RMKS'],
  });
  if (update && !(isProcessed && application)) {
    return acceptedUpdates.includes(update) ? accepted : remarks();
  }
  if (application === '005') return unknownPan;
  if (isAccepted(application, read('APP_ENTRYDT'))) return accepted;
  if (application === '999') return invalidPan;
  if (!update) return remarks();
  return { status: refusedKyc(), event: ['kyc_not_verified', NON_KYC_USER_MSG] };
}

const INVALID_PAN = 'PAN format is Invalid';
const invalidPan: KycJudgement = {
  status: refusedKyc(INVALID_PAN),
  event: ['pan_format_is_invalid', INVALID_PAN],
};

function isAccepted(application: string, entryDate: string | undefined): boolean {
  if (acceptedApplications.includes(application)) return true;
  return recentApplications.includes(application) && isRecent(entryDate);
}

/** An application without an entry date counts as recent, one with a wrong date doesn't. */
function isRecent(entryDate = ''): boolean {
  const [date = ''] = entryDate.split(' ');
  if (date.split('-').length !== 3) return true;
  const day = readDay(date, 'D-M-YYYY');
  return day !== undefined && daysBetween(day, dayOf()) < RECENT_DAYS;
}
