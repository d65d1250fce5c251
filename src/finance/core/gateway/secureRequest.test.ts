import { expect, test } from 'vitest';
import { startSession } from '../session';
import { openTestBank } from '../testBank';
import { secureRequest } from './secureRequest';

const operation = { requestKey: 'sixteen-letters!', url: 'getAllAccounts', tag: 'service' };

test('only the host and the bank can read a request, which carries this start’s record and token', async () => {
  const { requests, host } = openTestBank({ getAllAccounts: { statusCode: 200 } });
  const session = startSession({ userId: 'ASHA01', extra: 'kept' });
  expect(await secureRequest(session, operation, { sortBy: 'date' })).toEqual({
    ended: 'answered',
    reply: { statusCode: 200 },
  });
  session.accessToken = 'token';
  await secureRequest(session, operation);
  expect(requests[0]?.body).toEqual({ userId: 'ASHA01', extra: 'kept', sortBy: 'date' });
  expect(requests.map(({ envelope }) => envelope.optionalParam)).toEqual([null, 'token']);
  expect(Object.keys(requests[0]?.envelope ?? {})).toEqual([
    'requestId',
    'service',
    'encryptedKey',
    'oaepHashingAlgorithm',
    'iv',
    'encryptedData',
    'clientInfo',
    'optionalParam',
  ]);
  expect(host.setSessionKey).toHaveBeenCalledTimes(4);
});

test('a host that refuses or fails ends its own request only', async () => {
  const { host, requests } = openTestBank({ getAllAccounts: { statusCode: 200 } });
  const session = startSession({});
  host.setSessionKey.mockResolvedValueOnce(undefined);
  host.setSessionKey.mockRejectedValueOnce(new Error('no key store'));
  const ends = await Promise.all([1, 2, 3].map(() => secureRequest(session, operation)));
  expect(ends.map(({ ended }) => ended)).toEqual(['stopped', 'stopped', 'answered']);
  expect(requests).toHaveLength(1);
  host.getDecryptedKey.mockResolvedValueOnce(undefined);
  expect(await secureRequest(session, operation)).toEqual({ ended: 'stopped' });
});

test.each([
  [401, 'unauthorized'],
  [403, 'forbidden'],
  [404, 'not-found'],
  [422, ''],
  [503, 'server'],
  [302, 'unknown'],
])('the gateway’s status %i is the problem "%s"', async (status, kind) => {
  openTestBank({ getAllAccounts: () => new Response('<html>', { status }) });
  const outcome = await secureRequest(startSession({}), operation);
  expect(outcome).toMatchObject({ ended: 'problem', problem: { kind } });
});
