import { expect, test, vi } from 'vitest';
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

test('three requests at once each go out under their own key and get their own answer', async () => {
  const names = ['getTovrix', 'getAnalysis', 'getProfileInfo'];
  const { requests } = openTestBank(
    Object.fromEntries(names.map(name => [name, { statusCode: 200, name }])),
  );
  const session = startSession({});
  const ends = await Promise.all(
    names.map(name => secureRequest(session, { requestKey: `for ${name}`, url: name, tag: name })),
  );
  expect(ends).toEqual(
    names.map(name => ({ ended: 'answered', reply: { statusCode: 200, name } })),
  );
  expect(requests.map(({ path, envelope }) => [path, envelope.encryptedKey])).toEqual(
    names.map(name => [name, `for ${name}`]),
  );
});

test('a host that never answers holds up neither the next request for long nor the next customer', async () => {
  vi.useFakeTimers();
  const { host, requests } = openTestBank({ getAllAccounts: { statusCode: 200 } });
  const silence = new Promise<undefined>(() => {});
  host.setSessionKey.mockReturnValueOnce(silence);
  const asha = startSession({});
  const [stuck, next] = [1, 2].map(() => secureRequest(asha, operation));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await stuck).toEqual({ ended: 'stopped' });
  expect(await next).toMatchObject({ ended: 'answered' });

  host.setSessionKey.mockReturnValueOnce(silence);
  const left = [1, 2].map(() => secureRequest(asha, operation));
  await vi.advanceTimersByTimeAsync(0);
  asha.ended = true;
  expect(await secureRequest(startSession({}), operation)).toMatchObject({ ended: 'answered' });
  const asked = host.setSessionKey.mock.calls.length;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await Promise.all(left)).toEqual(Array(2).fill({ ended: 'stopped' }));
  expect(host.setSessionKey).toHaveBeenCalledTimes(asked);
  expect(requests).toHaveLength(2);
  vi.useRealTimers();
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

test('nothing goes out with a token that the gateway has refused', async () => {
  const { requests } = openTestBank({ getAllAccounts: new Response('', { status: 401 }) });
  const session = startSession({});
  expect(await secureRequest(session, operation)).toMatchObject({ ended: 'problem' });
  // This gateway has no other token either.
  expect(await secureRequest(session, operation)).toEqual({ ended: 'stopped' });
  expect(requests).toHaveLength(1);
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
