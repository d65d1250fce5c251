import { figureOf, recordOf, textOf } from '../../../common/reading';
import { tryLater, wentWrong } from '../failureTexts';
import type { FolioReply } from '../folios';
import { readFolioMobile } from '../records';
import { getRandomNumber } from '../requestParts';
import { asClientId, callService, done, readResponse, refused } from './service';

/** To whom a one-time password went; the check of the password names it again. */
export interface OtpRequest {
  MobileNumber: string;
  TransactionIdentifier: string | number;
}

const oneTimePassword = {
  urlType: 'OTP',
  lost: tryLater,
} as const;

/** For a new one-time password to a mobile number. */
export const otpRequest = (mobileNumber: string): OtpRequest => ({
  MobileNumber: mobileNumber.slice(-10),
  TransactionIdentifier: getRandomNumber(7),
});

/** Has the password sent. The answer names the request as the check wants it. */
export const createOTP = (request: OtpRequest) =>
  callService<OtpRequest>({
    ...oneTimePassword,
    path: 'eotp?service=create',
    body: request,
    read(reply) {
      const { ResponseCode, MobileNumber, TransactionIdentifier } = recordOf(reply) ?? {};
      if (ResponseCode !== '000') return refused(wentWrong);
      return done({
        MobileNumber: textOf(MobileNumber),
        TransactionIdentifier: figureOf(TransactionIdentifier) ?? '',
      });
    },
  });

const WRONG_PASSWORD = '555';

/** Checks what the customer typed: it is right when the answer is `done`. */
export const verifyOTP = (request: OtpRequest, password: string) =>
  callService<undefined>({
    ...oneTimePassword,
    path: 'eotp?service=verify',
    body: { ...request, OTP: password },
    read(reply) {
      const { ResponseCode, ErrorCode } = recordOf(reply) ?? {};
      if (ResponseCode === '000') return done(undefined);
      const isWrong = textOf(ErrorCode) === WRONG_PASSWORD;
      return refused(isWrong ? 'OTP does not match, please input correct details' : wentWrong);
    },
  });

/** Asks which mobile numbers the folios have at their fund houses. */
export function fetchFolioMobileDetails(folioNumbers: string[]) {
  const failure =
    'We are unable to fetch your mobile number currently, please try again after sometime';
  return callService<FolioReply>({
    path: 'fetchdemogdetails',
    body: { ...asClientId(), Folionumber: folioNumbers.join(','), ReferenceNumber: 'OTP21' },
    read(reply) {
      const { Data = [] } = readResponse(reply, readFolioMobile);
      return Data.length > 0 ? done({ Data }) : refused(failure);
    },
    lost: failure,
  });
}
