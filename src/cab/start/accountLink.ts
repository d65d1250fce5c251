import { originOf } from '../../common/addresses';
import { OlaBankApi } from '../core/api';
import { OlaUtil } from '../core/session';

/** The operator's page on which the customer lets the bank book for him. */
export function linkAddress(): string {
  const { oauthUrl = '', olaUserId = '' } = OlaUtil.authObj ?? {};
  return oauthUrl + olaUserId;
}

/**
 * Fills the customer's details into the form of that page, which takes them as a record or as JSON text. It runs in every
 * page that the web view loads, so it looks itself where it is: other sites learn nothing about the customer.
 */
export function populateScript(): string {
  const { userName, email, mobile } = OlaUtil.userIntentData?.userDtl ?? {};
  const customer = {
    name: userName,
    email,
    phone_number: mobile,
    dialing_code: '+91',
    app_metadata: { device_id: '', ga_id: '', android_id: '' },
  };
  return `
    if (location.origin === ${JSON.stringify(originOf(linkAddress()))}) {
      const record = ${JSON.stringify(customer)};
      Object.defineProperty(record, 'toString', { value: () => JSON.stringify(record) });
      populateFields('autoread-userinfo', record);
    }
    true;
  `;
}

/** What the operator hands over behind the "#" of the address on which its page ends. */
export function parseOlaResponse(address: string): Record<string, string> {
  const fragment = decoded(address).split('#').slice(1).join('#');
  const pairs = fragment.split('&').map(pair => {
    const [name = '', ...value] = pair.split('=');
    return [name, value.join('=')];
  });
  return Object.fromEntries(pairs.filter(([name]) => name !== ''));
}

function decoded(address: string): string {
  try {
    return decodeURI(address);
  } catch {
    return address;
  }
}

/** Hands this to the bank, which then books for the customer. Tells whether his account is linked now. */
export async function linkAccount(granted: Record<string, string>): Promise<boolean> {
  const answer = await OlaBankApi.updateOlaToken(granted);
  if (!answer.ok || !answer.body.olaTokenAvailable) return false;
  OlaUtil.authObj = answer.body;
  return true;
}
