import { Platform } from 'react-native';
import { OlaBankApi } from '../core/api';
import type { CabAccount } from '../core/records';
import { OlaUtil } from '../core/session';

/** Signs the customer in at the bank's cab back end; gives nothing when that refuses or doesn't answer. */
export async function getUserToken(): Promise<CabAccount | undefined> {
  const { userId, bayUserId, token, userName, email, mobile, fcmId } =
    OlaUtil.userIntentData?.userDtl ?? {};
  const answer = await OlaBankApi.authenticate({
    authTypeFlag: 'SF',
    custBayId: bayUserId,
    custId: userId,
    emailId: email,
    fcmUserId: fcmId,
    firstName: '',
    fullName: userName,
    harluneToken: token,
    lastName: '',
    mobileNo: mobile,
    platForm: Platform.OS,
  });
  if (!answer.ok) return undefined;
  OlaUtil.authObj = answer.body;
  return answer.body;
}
