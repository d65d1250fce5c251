import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RentApi } from './api';
import { businessSession } from './hostApp';
import { rentSession, restartRentSession } from './session';
import type { KalvoTransfer } from './transfers';
import type { UpiPayment } from './upi';

interface Sent {
  path: string;
  headers: Record<string, string>;
  body: string;
}

const payment = { amount: 1 } as UpiPayment;
const transfer = { amount: 1 } as KalvoTransfer;

let sent: Sent[];
let reply: string;

beforeEach(() => {
  restartRentSession();
  Object.assign(rentSession.user, { from: 'KALVO', authorization: 'auth-1', tokenId: 'T1' });
  sent = [];
  reply = JSON.stringify({ status: { code: '200', message: 'Success' }, body: {} });
  vi.stubGlobal('fetch', async (url: string, init: Omit<Sent, 'path'>) => {
    sent.push({ ...init, path: url.replace(/^.*\/rentapp\/rent\//, '') });
    return new Response(reply, { status: 500 });
  });
});

afterEach(() => vi.unstubAllGlobals());

test('only the authentication goes without an authorization', async () => {
  await RentApi.authenticate({ platForm: 'ios', channel: 'HLN', accountNo: '1' });
  await RentApi.getReminders();
  expect(sent.map(({ path, headers }) => [path, headers.Authorization])).toEqual([
    ['sec/V1/authenticate', undefined],
    ['oapi/V1/getReminders', 'auth-1'],
  ]);
  expect(sent[1]?.body).toBe('{}');
});

test.each([
  ['Harlune', 'oapi/V1/qorviValidateVPA'],
  ['KALVO', 'oapi/V1/validateVPA'],
  ['', 'oapi/V1/validateVPA'],
])('on the host "%s" an address check goes to %s', async (from, path) => {
  rentSession.user.from = from;
  await RentApi.validateVpa('asha@upi');
  expect(sent[0]?.path).toBe(path);
});

test('the schedules are asked for with the authorization as a bare text', async () => {
  await RentApi.getSchedulePaymentTransactions();
  expect(sent[0]).toMatchObject({
    path: 'oapi//V1/getSchedulePaymentTransaction',
    body: '"auth-1"',
  });
});

test.each([
  ['done', { status: { code: '200' }, body: { reminders: null } }, { ended: 'done', body: {} }],
  ['a number in place of the code', { status: { code: 200 }, body: {} }, { ended: 'refused' }],
  [
    'no body where one is the result',
    { status: { code: '200', message: 'Success' } },
    { ended: 'refused', text: '' },
  ],
  [
    'a wrapped reason',
    {
      status: { code: '157', message: 'No' },
      body: { message: '<MESSAGE>Low balance</MESSAGE> now' },
    },
    { ended: 'refused', code: '157', text: 'No', bodyText: 'Low balance now' },
  ],
  [
    'a page in place of a reason',
    { status: { code: '502', message: '<!DOCTYPE html><p>Bad gateway</p>' } },
    { ended: 'refused', text: '' },
  ],
  ['no status', { body: {} }, { ended: 'unanswered' }],
])('a reply with %s ends as such', async (_, answer, expected) => {
  reply = JSON.stringify(answer);
  expect(await RentApi.getReminders()).toMatchObject(expected);
});

test('a page in place of a reply, half a success, or no reply leaves open what happened', async () => {
  for (reply of ['<html>Gateway</html>', '{ "status": { "code": 200 } }']) {
    expect(await RentApi.makeUpiPayment(payment)).toEqual({ ended: 'unconfirmed' });
  }
  vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')));
  expect(await RentApi.makeUpiPayment(payment)).toEqual({ ended: 'unconfirmed' });
});

test('a server that broke has said nothing about what it was to record or store, or whom the host may pay', async () => {
  const request = {} as never;
  const deeds = [
    RentApi.addPayment,
    RentApi.updatePayment,
    RentApi.updateProperty,
    RentApi.updateLandlord,
    RentApi.harluneAddPayee,
    RentApi.getHarlunePayeeList,
    RentApi.uploadLokerData,
    RentApi.modifySchedulePayment,
  ];
  const words = 'Low balance';
  const answersWith = (code: string) => {
    reply = JSON.stringify({ status: { code, message: words } });
    return Promise.all(deeds.map(send => send(request)));
  };
  expect(await answersWith('500')).toEqual(deeds.map(() => ({ ended: 'unanswered', words })));
  expect(await RentApi.makeUpiPayment(payment)).toEqual({ ended: 'unconfirmed', words });
  expect(await RentApi.getReminders()).toMatchObject({ ended: 'refused', code: '500' });
  // Its own code is the bank's word, whatever stands over it.
  expect(await answersWith('157')).toEqual(
    deeds.map(() => expect.objectContaining({ ended: 'refused', code: '157' })),
  );
  expect(await RentApi.makeUpiPayment(payment)).toMatchObject({ ended: 'refused' });
});

test('money that has moved counts as moved, also without a word about it', async () => {
  reply = JSON.stringify({ status: { code: '200' } });
  expect(await RentApi.makeKalvoTransfer(transfer)).toEqual({ ended: 'done', body: {} });
});

test.each([
  [true, true],
  [1, true],
  ['1', true],
  [0, false],
  [{ status: { code: '200' } }, false],
])('the IFSC check reads %j as valid: %s', async (answer, valid) => {
  reply = JSON.stringify(answer);
  const checked = await RentApi.verifyIFSCCode({ ifscCode: 'MAPB0001234' });
  expect(checked).toEqual({ ended: 'done', body: { valid } });
});

test('the business token rolls on with refusals too, and stays with its customer', async () => {
  reply = JSON.stringify({ status: { code: '146' }, body: { tokenID: 'T2' } });
  await RentApi.getUpiList();
  expect(rentSession.user.tokenId).toBe('T2');

  reply = JSON.stringify({ status: { code: '200' }, body: { tokenID: 'T3' } });
  const goesOn = vi.fn();
  RentApi.generateOtp(businessSession()).then(goesOn);
  restartRentSession();
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(rentSession.user.tokenId).toBe('');
  expect(goesOn).not.toHaveBeenCalled();
});
