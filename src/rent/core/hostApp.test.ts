import { beforeEach, expect, test } from 'vitest';
import { businessSession } from './hostApp';
import { vortaAccountVO } from './payee';
import { rentSession, restartRentSession } from './session';

beforeEach(() => {
  restartRentSession();
  Object.assign(rentSession.user, { corpID: 'C1', mobileNo: '98', tokenId: 'T1' });
});

test('a request gets the session fields that it wants, in its order', () => {
  expect(JSON.stringify(businessSession('tokenId', 'corpID', 'mobileNumber'))).toBe(
    '{"tokenId":"T1","corpID":"C1","mobileNumber":"98"}',
  );
});

test('an alias goes along when the customer has one, or when the request always names it', () => {
  expect(businessSession()).not.toHaveProperty('aliasName');
  expect(businessSession('aliasName')).toEqual({ aliasName: '' });
  rentSession.user.aliasName = 'verma-traders';
  expect(businessSession()).toHaveProperty('aliasName', 'verma-traders');
});

test.each([
  ['MAPB0004411', 'OTHER'],
  ['', 'OWN'],
])('a landlord with the IFSC "%s" is registered at bank type %s', (ifscCode, bankType) => {
  const block = vortaAccountVO('123456', { ifscCode });
  expect(block).toMatchObject({ bankType, otpValue: '123456', tokenID: 'T1' });
});
