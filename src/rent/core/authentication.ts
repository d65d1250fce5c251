import { Platform } from 'react-native';
import { RentApi } from './api';
import { dashboard } from './dashboard';
import { isHarlune } from './hostApp';
import { recordPayments } from './paid';
import { beginsAsTenant } from './role';
import { profileFields, rentRecalled, rentSession } from './session';
import { rentStore } from './store';

export interface AuthenticationRequest {
  custBayId?: string;
  custId?: string;
  emailId?: string;
  fullName?: string;
  harluneToken?: string;
  mobileNo?: string;
  platForm: 'ios' | 'Android';
  channel: 'HLN' | 'KALV';
  accountNo: string;
}

/** Nothing when the customer has no account to sign in with. */
function authenticationRequest(): AuthenticationRequest | undefined {
  const { user, userIntentData } = rentSession;
  const { accounts, userDtl } = userIntentData;
  const retail = isHarlune();
  const account = retail ? accounts.find(({ accType }) => accType === 'SBA') : accounts[0];
  if (!account) return undefined;
  return {
    custBayId: retail ? userDtl?.bayUserId : user.corpID,
    custId: retail ? userDtl?.userId : user.corpID,
    emailId: userDtl?.email,
    fullName: userDtl?.userName,
    harluneToken: userDtl?.token,
    mobileNo: userDtl?.mobile,
    platForm: Platform.OS === 'ios' ? 'ios' : 'Android',
    channel: retail ? 'HLN' : 'KALV',
    accountNo: account.accNo,
  };
}

export type FirstScreen = 'Home' | 'userDashboard';

/** Signs the customer in and names the first screen by his role; nothing when that failed. */
export async function signIn(): Promise<FirstScreen | undefined> {
  const request = authenticationRequest();
  if (!request) return undefined;
  const answer = await RentApi.authenticate(request);
  if (answer.ended !== 'done') return undefined;

  const { authToken, tagging = '' } = answer.body;
  const known = profileFields.filter(field => answer.body[field] !== undefined);
  for (const field of known) rentSession.user[field] = answer.body[field];
  rentSession.user.authorization = authToken;
  rentStore.dispatch({ type: 'USER_TAGGING', payload: tagging });
  rentStore.dispatch({ type: 'USER_TYPE', payload: beginsAsTenant(tagging) });

  await rentRecalled();
  await recordPayments();
  const { ended } = await dashboard.load();
  if (ended !== 'done') return undefined;
  return tagging === 'NON' ? 'Home' : 'userDashboard';
}
