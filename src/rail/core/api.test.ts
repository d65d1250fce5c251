import { createDecipheriv, createHash } from 'node:crypto';
import { beforeEach, expect, test, vi } from 'vitest';
import { settings } from '../../shell/settings';
import { RailApi } from './api';
import { RailData, restartRailData } from './session';

interface Sent {
  path: string;
  headers: Record<string, string>;
  body: { encodedString?: string };
}

let sent: Sent[];
const accepted = {
  status: { code: '200' },
  tokenInfo: { tokenName: 'X-Rail-Token', prefix: 'Bearer ', token: 'first' },
};

/** Answers by path; anything else is processed without data. */
function answer(answers: Record<string, () => Response | Promise<Response>>) {
  vi.stubGlobal('fetch', async (url: string, { headers, body }: RequestInit) => {
    const path = url.slice(settings.railRootUrl.length);
    sent.push({
      path,
      headers: headers as Sent['headers'],
      body: JSON.parse(String(body ?? '{}')),
    });
    return answers[path]?.() ?? Response.json({ status: { code: '000' } });
  });
}

beforeEach(() => {
  restartRailData();
  Object.assign(RailData.userDtl, { userId: 'RAIL01', token: 'host-token', bayUserId: 'BAY1' });
  sent = [];
});

function decipher(encoded: string, phrase: string): string {
  const bytes = Buffer.from(encoded, 'base64');
  const salt = bytes.subarray(8, 16);
  const digests = [0, 1, 2].reduce<Buffer[]>((all, index) => {
    const before = all[index - 1] ?? Buffer.alloc(0);
    const digest = createHash('md5').update(before).update(phrase).update(salt).digest();
    return all.concat(digest);
  }, []);
  const material = Buffer.concat(digests);
  const cipher = createDecipheriv('aes-256-cbc', material.subarray(0, 32), material.subarray(32));
  return cipher.update(bytes.subarray(16), undefined, 'utf8') + cipher.final('utf8');
}

test('the first request signs the customer in, and later ones use the renewed token', async () => {
  answer({
    '/auth': () => Response.json(accepted),
    '/v2/getUserDetails': () =>
      Response.json({ status: { code: '000' } }, { headers: { 'x-rail-token': 'second' } }),
  });
  await RailApi.getInitialData({});
  await RailApi.getUserDetails({});
  await RailApi.getSavedList({});
  expect(sent.map(({ path, headers }) => [path, headers['X-Rail-Token']])).toEqual([
    ['/auth', undefined],
    ['/v2/getInitialData', 'Bearer first'],
    ['/v2/getUserDetails', 'Bearer first'],
    ['/v2/getPassengerDetails', 'Bearer second'],
  ]);
  const credentials = sent[0]?.body.encodedString ?? '';
  expect(Buffer.from(credentials, 'base64').subarray(0, 8).toString()).toBe('Salted__');
  expect(decipher(credentials, settings.railPassPhrase)).toBe(
    '{"username":"RAIL01","password":"host-token","bayUserId":"BAY1"}',
  );
});

test('a request goes out without a token while the sign-in is refused, and the next one tries again', async () => {
  answer({ '/auth': () => Response.json({ ...accepted, status: { code: '000' } }) });
  const reply = await RailApi.getUserDetails({});
  await RailApi.getBookingDetails('../TXN/1');
  expect(reply.status.code).toBe('000');
  expect(sent.map(({ path }) => path)).toEqual([
    '/auth',
    '/v2/getUserDetails',
    '/auth',
    '/v2/bookingDetails/..%2FTXN%2F1',
  ]);
  expect(sent.every(({ headers }) => !('X-Rail-Token' in headers))).toBe(true);
});

test.each([
  ['the gateway', () => new Response('', { status: 401 })],
  ['the bank', () => Response.json({ status: { code: '401' } })],
])('after %s has turned a token away, the customer is signed in anew', async (_, turnAway) => {
  answer({ '/auth': () => Response.json(accepted), '/v2/getBookingHistory': turnAway });
  await RailApi.getBookingHistory({});
  await RailApi.getBookingHistory({});
  const paths = ['/auth', '/v2/getBookingHistory'];
  expect(sent.map(({ path }) => path)).toEqual([...paths, ...paths]);
});

test('a sign-in that gets no answer holds no later request', async () => {
  const answers = [new Promise<Response>(() => {}), Response.json(accepted)];
  answer({ '/auth': () => answers.shift() ?? Response.error() });
  RailApi.getInitialData({});
  expect((await RailApi.getUserDetails({})).status.code).toBe('000');
});

test('what is no readable reply counts as lost, an error status with a reply does not', async () => {
  answer({
    '/v2/getUserDetails': () => new Response('<html>'),
    '/v2/makePayment': () => Response.json({ status: { code: '204' } }, { status: 500 }),
  });
  expect((await RailApi.getUserDetails({})).status.code).toBe('333');
  expect((await RailApi.makePayment({})).status.code).toBe('204');
});

test('an answer that can’t be read renews the token too, but not that of the next customer', async () => {
  const renewing = (token: string) =>
    new Response('<html>', { headers: { 'X-Rail-Token': token } });
  let reply = (_: Response) => {};
  answer({
    '/auth': () => Response.json(accepted),
    '/v2/getUserDetails': () => renewing('second'),
    '/v2/makePayment': () => new Promise(resolve => (reply = resolve)),
  });
  await RailApi.getUserDetails({});
  expect(RailData.tokenInfo.token).toBe('second');
  const late = RailApi.makePayment({});
  await vi.waitFor(() => expect(sent).toHaveLength(3));
  restartRailData();
  RailData.tokenInfo = { ...accepted.tokenInfo };
  reply(renewing('third'));
  await late;
  expect(RailData.tokenInfo.token).toBe('first');
});

test('nothing of a former customer reaches the next one', async () => {
  let reply = (_: Response) => {};
  answer({ '/auth': () => new Promise(resolve => (reply = resolve)) });
  const late = RailApi.getUserDetails({});
  restartRailData();
  reply(Response.json(accepted));
  await late;
  expect(sent.map(({ path }) => path)).toEqual(['/auth']);
  expect(RailData.isAuthenticated).toBe(false);
  expect(RailData.tokenInfo.token).toBe('');
});
