import { rentEventNames } from '../../shell/rentAnalytics';
import { addOnce } from './addOnce';
import { gaRentTrackEvent } from './analytics';
import { RentApi } from './api';
import { type AnyRequest, next } from './chain';
import { dashboard } from './dashboard';
import type { Ending } from './endings';
import type { MerchantEnrolment } from './records';
import type { Refusal } from './reply';
import { withRole } from './role';
import { rentSession } from './session';
import { rentStore } from './store';

interface EnrolmentEnds {
  enrolled(): Ending;
  /** Without a refusal the bank hasn't answered. */
  failed(refusal?: Refusal): Ending;
  /** The bank has accepted the account, but its new dashboard doesn't show it. */
  notShown(): Ending;
  notLoaded(): Ending;
}

/**
 * Enrols an account that is to receive rent by card and net banking, and loads the dashboard, which shows the
 * enrolment. Once the bank has accepted one, a new try only loads, until it is shown. `nameLength` is how much
 * of the customer's name becomes the short one.
 */
export function enrolment(
  accountNo: string,
  nameLength: number,
  { enrolled, failed, notShown, notLoaded }: EnrolmentEnds,
): AnyRequest {
  const { ENROLL_SUCCESS, ENROLL_FAILED } = rentEventNames;

  function refused(refusal?: Refusal) {
    gaRentTrackEvent(ENROLL_FAILED);
    return failed(refusal);
  }

  const reload = next({
    send: () => dashboard.changed(),
    done({ merchantDetails }) {
      gaRentTrackEvent(merchantDetails ? ENROLL_SUCCESS : ENROLL_FAILED);
      if (!merchantDetails) return notShown();
      rentSession.awaitedEnrolment = '';
      return enrolled();
    },
    unanswered: notLoaded,
  });
  if (rentSession.awaitedEnrolment === accountNo) return reload;

  const registration = next({
    send: () =>
      addOnce([`enrolment ${accountNo}`], {
        send: () => RentApi.sorvexMerchantRegistration(enrolmentRequest(accountNo, nameLength)),
        stored: () => (enrolledAccount() === accountNo ? {} : undefined),
      }),
    done() {
      rentSession.awaitedEnrolment = accountNo;
      return reload;
    },
    refused,
    unanswered: () => refused(),
  });
  return withRole(registration);
}

function enrolledAccount(): string | undefined {
  return rentStore.read().dashboardData.merchantDetails?.accountNo;
}

export function enrolmentRequest(accountNo: string, nameLength: number): MerchantEnrolment {
  const { pan, emailId, fullName = '', mobileNo } = rentSession.user;
  return {
    ChargesTo: '',
    PAN_GIR_NUM: pan?.trim(),
    PushURL: '',
    accountOpenDate: '',
    cc_dc_cards: '',
    creditAccountNumber: accountNo,
    critical: '',
    emailId,
    iMerchantID: '',
    merchantName: fullName,
    merchant_shortname: fullName.length > 6 ? fullName.slice(0, nameLength) : 'mrcht',
    mobenrolldate: '',
    mobileNo,
    netbanking: '',
    old_new: '',
    returnURL: '',
    segment: '',
    signature: '',
    subsegment: '',
  };
}
