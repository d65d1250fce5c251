import { beforeEach, expect, test, vi } from 'vitest';
import { OlaApi, OlaBankApi } from './api';
import { decodePolyline } from './mapPlatform';
import type { CabAccount } from './records';
import { OlaUtil, restartOlaUtil } from './session';

let sent: { path: string; headers: Record<string, string> }[];
let reply: () => Promise<Response>;

beforeEach(() => {
  sent = [];
  restartOlaUtil();
  OlaUtil.authObj = {
    authToken: 'bank',
    olaXappToken: 'app',
    olaCustAuthToken: 'me',
  } as CabAccount;
  vi.stubGlobal('fetch', (url: string, { headers }: { headers: Record<string, string> }) => {
    sent.push({ path: url.replace(/^.*\/cab/, ''), headers });
    return reply();
  });
});

const replies = (body: unknown, status = 200) => {
  reply = async () => new Response(JSON.stringify(body), { status });
};

test('each back end knows the customer by its own token', async () => {
  replies({});
  await OlaBankApi.abortRide('QR1');
  await OlaApi.getFeedbackOptions();
  await OlaApi.getCancelReasons('mini');
  expect(sent).toMatchObject([
    { path: '/qorviola/ola/oapi/V1/abortRide', headers: { Authorization: 'bank' } },
    {
      path: '/v1/bookings/feedback/options?category=rental&sub_category=micro',
      headers: { Authorization: 'me', 'x-app-token': 'app' },
    },
    { path: '/v1/bookings/cancel/reasons?category=mini', headers: { Authorization: 'me' } },
  ]);
  restartOlaUtil();
  await OlaBankApi.authenticate({});
  expect(sent.at(-1)?.headers).not.toHaveProperty('Authorization');
});

test.each([
  [{ status: { code: '200', message: 'Sent' } }, 200, { ok: true, message: 'Sent' }],
  [{ status: { code: '200', message: 'Sent' } }, 500, { ok: true }],
  [{ status: { code: '412', message: 'No ride' } }, 200, { isLost: false, message: 'No ride' }],
  [{ status: { code: '500', message: 'Too late' } }, 500, { isLost: false, message: 'Too late' }],
  [{ status: { code: '504', message: 'Gateway Timeout' } }, 504, { isLost: true }],
  [{ status: { code: '', message: 'Busy' } }, 200, { isLost: true }],
  ['busy', 200, { isLost: true }],
])('the bank replies %j with the HTTP status %i', async (body, status, answer) => {
  replies(body, status);
  expect(await OlaBankApi.sendSosSignal('QR1')).toMatchObject(answer);
});

test('a server that breaks, no record and no answer: nobody knows whether a ride is booked', async () => {
  const message = 'Internal Server Error';
  replies({ status: { code: '500', message } }, 500);
  expect(await OlaBankApi.bookRide({} as never)).toMatchObject({ isLost: true, message });
  for (const body of [undefined, {}, { bookingId: 'CRN1' }]) {
    replies({ status: { code: '200', message: 'Queued' }, body });
    expect(await OlaBankApi.bookRide({} as never)).toMatchObject({ ok: false, isLost: true });
  }
  reply = () => Promise.reject(new TypeError('Network request failed'));
  expect(await OlaBankApi.bookRide({} as never)).toEqual({
    ok: false,
    isLost: true,
    code: '333',
    message: 'Please check network connection.',
  });
});

test('only the word of the operator says that he knows no such ride', async () => {
  for (const [answer, isLost] of [
    [{ status: 'FAILURE', reason: 'NO_SUCH_BOOKING' }, false],
    [{ code: 'invalid_booking', message: 'No such booking' }, false],
    [{ code: '500', message: 'Internal Server Error' }, true],
    [{ status: { code: '500', message: 'Internal Server Error' } }, true],
    [{}, true],
  ] as const) {
    replies(answer, 500);
    expect(await OlaApi.trackRide('CRN1')).toMatchObject({ ok: false, isLost });
  }
});

test('an answer for a former customer is lost', async () => {
  replies({ status: { code: '200' }, body: { authToken: 'his' } });
  const answer = OlaBankApi.authenticate({});
  restartOlaUtil();
  OlaUtil.userIntentData = { userDtl: {} } as never;
  expect(await answer).toMatchObject({ ok: false, isLost: true });
});

test('a line of the map platform is read to its five decimal places', () => {
  expect(decodePolyline('_p~iF~ps|U_ulLnnqC_mqNvxq`@')).toEqual([
    { latitude: 38.5, longitude: -120.2 },
    { latitude: 40.7, longitude: -120.95 },
    { latitude: 43.252, longitude: -126.453 },
  ]);
});
