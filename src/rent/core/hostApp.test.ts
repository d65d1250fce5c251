import { beforeEach, expect, test } from 'vitest';
import { businessSession, retailIds } from './hostApp';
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

test('what the host has not told is left out', () => {
  rentSession.user.deviceId = undefined;
  expect(JSON.stringify(businessSession('deviceId', 'corpID'))).toBe('{"corpID":"C1"}');
  rentSession.userIntentData.userDtl = { userId: 'U1' } as never;
  expect(JSON.stringify(retailIds('QOVRENTIMPS'))).toBe(
    '{"operationId":"QOVRENTIMPS","transId":"QOVRENTIMPS","userId":"U1"}',
  );
});

test.each([
  ['MAPB0004411', 'OTHER'],
  ['', 'OWN'],
])('a landlord with the IFSC "%s" is registered at bank type %s', (ifscCode, bankType) => {
  const block = vortaAccountVO('123456', { ifscCode });
  expect(block).toMatchObject({ bankType, otpValue: '123456', tokenID: 'T1' });
});
