import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { bankReply, stubBank } from './bankStub';
import { endingOf, next } from './chain';
import { dashboard } from './dashboard';
import { go, quiet } from './endings';
import { type LandlordTenant, readParty } from './party';
import { landlordRemoval, propertyRemoval } from './removal';
import { rentSession, restartRentSession } from './session';
import { rentStore } from './store';

const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
const account = {
  accBank: 'OTHERS',
  accNo: '3098',
  acountId: 'C-7',
  beneficiaryID: 'B-7',
  payeeId: 'P-7',
};
const landlord = readParty({ landlordTenantId: '7', type: 'LRD', propertyId: '1', account });
const listed = {
  getHarlunePayeeList: bankReply({ payeeList: [{ accountNo: '1' }, { accountNo: '3098' }] }),
  // He was added again since his record was made.
  getPayeeList: bankReply({ payeeDetails: [{ accNum: '3098', beneficiaryID: 'B-8' }] }),
};
const isDeleted = {
  deleteLandLord: bankReply({ landLoradTenatList: [] }),
  deleteLandLordInRent: bankReply({ landLoradTenatList: [] }),
  deleteProperty: bankReply({ propertyList: [] }),
};

let bank: ReturnType<typeof stubBank>;

beforeEach(async () => {
  alert.mockClear();
  restartRentSession();
  rentStore.restart();
  stubBank();
  await dashboard.load();
  bank = stubBank();
});

/** Removes the landlord, then the property, and types the password where one is asked for. */
async function remove(from: string, answers: Record<string, unknown>) {
  rentSession.user.from = from;
  bank.answers = { ...isDeleted, ...answers };
  const end = vi.fn();
  const request = landlordRemoval(landlord as LandlordTenant, {
    askPassword: use => next({ send: passwordSent, done: () => use('482913'), unanswered: quiet }),
    removed: () => propertyRemoval('1', { removed: () => go(end), leave: end }),
    lost: quiet,
  });
  (await endingOf(request))?.show();
  return end.mock.calls.length === 1;
}

async function passwordSent() {
  bank.sent.push('password');
  return { ended: 'done', body: {} } as const;
}

test.each([
  ['Harlune', listed, ['getHarlunePayeeList', 'deleteLandLord']],
  ['Harlune', {}, ['getHarlunePayeeList', 'deleteLandLordInRent']],
  ['KALVO', listed, ['getPayeeList', 'password', 'deleteLandLord']],
  ['KALVO', { getPayeeList: bankReply({}, '146') }, ['getPayeeList', 'deleteLandLordInRent']],
])('on %s a landlord goes with his payee, then the property', async (from, answers, steps) => {
  expect(await remove(from, answers)).toBe(true);
  expect(bank.sent).toEqual([...steps, 'deleteProperty']);
});

test('each host gets the payee under the names that it knows', async () => {
  await remove('KALVO', listed);
  expect(bank.bodies[1]).toMatchObject({
    landlordTenantId: '7',
    deleteAccountRequestVO: { beneficiaryId: 'B-8', bankType: 'OTHER', otpValue: '482913' },
  });
  bank = stubBank();
  await remove('Harlune', listed);
  expect(bank.bodies[1]).toMatchObject({
    harluneDeletePayeeRequestVO: { accountNo: '3098', consumerNo: 'C-7', payeeListID: 'P-7' },
  });
});

test('of one landlord’s payees for two flats, that of the flat that is removed goes', async () => {
  const ofTheOther = { accNum: '3098', beneficiaryID: 'B-6' };
  const ofThis = { accNum: '3098', beneficiaryID: 'B-7' };
  await remove('KALVO', { getPayeeList: bankReply({ payeeDetails: [ofTheOther, ofThis] }) });
  expect(bank.bodies[1]).toMatchObject({ deleteAccountRequestVO: { beneficiaryId: 'B-7' } });
});

test('a landlord whom the bank keeps for now stays, and so does the property', async () => {
  const early = bankReply({}, '145', 'Try again in 30 minutes.');
  expect(await remove('Harlune', { ...listed, deleteLandLord: early })).toBe(false);
  expect(bank.sent).not.toContain('deleteProperty');
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(['Warning', 'Try again in 30 minutes.']);
});
