import { beforeEach, expect, test } from 'vitest';
import { bankReply, stubBank } from './bankStub';
import { endingOf } from './chain';
import { go } from './endings';
import { enrolment, enrolmentRequest } from './enrolment';
import { rentSession, restartRentSession } from './session';

let bank: ReturnType<typeof stubBank>;

beforeEach(() => {
  restartRentSession();
  bank = stubBank();
});

async function enrol() {
  let end = '';
  const ending = (name: string) => () =>
    go(() => {
      end = name;
    });
  const request = enrolment('50100012345678', 19, {
    enrolled: ending('enrolled'),
    failed: ending('failed'),
    notShown: ending('not shown'),
    notLoaded: ending('not loaded'),
  });
  (await endingOf(request))?.show();
  return end;
}

const shown = bankReply({ merchantDetails: { accountNo: '50100012345678' } });
const registrations = () => bank.sent.filter(operation => operation !== 'getDashBoardData1');

test('an account is registered once, also when the dashboard lags behind', async () => {
  bank.answers.getDashBoardData1 = 'busy';
  expect(await enrol()).toBe('not loaded');
  bank.answers = {};
  expect(await enrol()).toBe('not shown');
  bank.answers.getDashBoardData1 = shown;
  expect(await enrol()).toBe('enrolled');
  expect(registrations()).toHaveLength(1);

  // Who goes on although he is enrolled wants it once more.
  expect(await enrol()).toBe('enrolled');
  expect(registrations()).toHaveLength(2);
});

test('after a registration without an answer the dashboard tells whether the bank has it', async () => {
  bank.answers = { sorvexMerchantRegistration: 'lost', getDashBoardData1: 'busy' };
  expect(await enrol()).toBe('failed');
  expect(await enrol()).toBe('failed');
  bank.answers.getDashBoardData1 = shown;
  expect(await enrol()).toBe('enrolled');
  expect(registrations()).toHaveLength(1);
});

test.each([
  ['Jo Das', 'mrcht'],
  ['Joy Das', 'Joy Das'],
  ['Lakshmi Narayanan Subramanian', 'Lakshmi Narayanan S'],
])('%s has the short name "%s"', (fullName, shortName) => {
  Object.assign(rentSession.user, { fullName, pan: ' AKZPV4821K ' });
  const request = enrolmentRequest('501', 19);
  expect(request).toMatchObject({ PAN_GIR_NUM: 'AKZPV4821K', merchant_shortname: shortName });
  expect(Object.keys(request)).toHaveLength(19);
});
