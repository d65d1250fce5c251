import { beforeEach, expect, test, vi } from 'vitest';
import { RentApi } from '../../../src/rent/core/api';
import { signIn } from '../../../src/rent/core/authentication';
import { dashboard } from '../../../src/rent/core/dashboard';
import { businessSession, rentServiceCodes, retailIds } from '../../../src/rent/core/hostApp';
import type { LandlordTenant, PartyEntry } from '../../../src/rent/core/party';
import {
  deleteAccountRequestVO,
  type HarlunePayee,
  type KalvoPayee,
  retailPayee,
  vortaAccountVO,
} from '../../../src/rent/core/payee';
import type { RentPayment } from '../../../src/rent/core/payment';
import { saveRole } from '../../../src/rent/core/role';
import { rentSession } from '../../../src/rent/core/session';
import { rentStore } from '../../../src/rent/core/store';
import {
  type KalvoTransfer,
  kalvoTransfer,
  retailTransfer,
} from '../../../src/rent/core/transfers';
import type { UpiPayment } from '../../../src/rent/core/upi';
import { setAccounts } from '../../../src/shell/setAccounts';
import { settings } from '../../../src/shell/settings';
import type { StartChoice } from '../../host/choice';
import { startProps } from '../../host/starts/QorviIrt';
import { matchOperation } from '../middleware';
import { rent } from '.';

const now = new Date('2027-01-12T10:00:00+05:30');
let told: string[];
let unknown: string[];

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  told = [];
  unknown = [];
});

/** Signs a customer in to the program's own client, connected to this back end. */
async function start(from: string, customer: string) {
  const choice = { from, customer, os: 'android', target: '', segment: 'DF' } as StartChoice;
  const state = rent.createState(choice, now);
  vi.stubGlobal('fetch', async (url: string, init: { headers: object; body: string }) => {
    const path = url.split('/rent/rentapp')[1] ?? '';
    const operation = Object.keys(rent.operations).find(
      name => matchOperation(name, 'POST', `/rentapp${path}`) !== undefined,
    );
    if (!operation) unknown.push(path);
    const { Authorization: authorization } = init.headers as Record<string, string>;
    const answer = await rent.operations[operation ?? '']?.({
      ...{ state, now, start: choice, headers: { authorization }, address: 'http://bank' },
      body: JSON.parse(init.body),
      tell: (line: string) => told.push(line),
    } as never);
    return new Response(String(answer?.body));
  });
  Object.assign(settings, rent.settings);
  setAccounts(startProps(choice));
  return signIn();
}

const landlord: PartyEntry = {
  name: 'Meena Pillai',
  mobileNo: '9811122233',
  emailId: 'meena@example.com',
  pan: 'ABCPP1234Z',
  vpa: 'meena@okpay',
  propertyId: '',
  account: { accBank: 'OTHERS', accName: 'Meena Pillai', accNo: '778899', ifscCode: 'MAPB0001234' },
};

function otp(): string {
  return told.at(-1)?.match(/\d{6}/)?.[0] ?? '';
}

test.each(['Harlune', 'KALVO'])('the %s host finds every operation of the client', async from => {
  await start(from, 'tenant');
  const { getStatementHeaders, ...operations } = RentApi;
  for (const operation of Object.values(operations)) {
    await (operation as (request: object, step: string) => Promise<unknown>)({}, 'step');
  }
  expect(unknown).toEqual([]);
});

test('a new customer adds a property and a landlord, pays him, and sees it', async () => {
  expect(await start('Harlune', 'newcomer')).toBe('Home');
  await saveRole({ tagging: 'TNT' });
  const added = await RentApi.addProperty({
    name: 'Hill View',
    rentAmount: '18500.50',
    dueDt: '2027-01-30T20:00:00.000Z',
    user_role: 'TNT',
    additionalCharges: [],
  });
  const propertyId = (added.ended === 'done' && added.body.propertyId) || '';
  const party = await RentApi.addLandLord({ ...landlord, propertyId });
  const landLordTenantId = (party.ended === 'done' && party.body.landlordTenantId) || '';
  const payment = { propertyId, propertyName: 'Hill View', amount: '18500.50', landLordTenantId };
  const recorded = await RentApi.addPayment(payment as unknown as RentPayment);
  const paymentId = (recorded.ended === 'done' && recorded.body.paymentId) || '';
  // Its money hasn't moved yet.
  expect(await RentApi.getPayments()).toMatchObject({ body: { payments: [] } });
  const payees = await RentApi.getHarlunePayeeList();
  const [payee] = (payees.ended === 'done' && payees.body.payeeList) || [];
  const transfer = {
    amount: '18500.50',
    remarks: 'Rent',
    fromAccount: '50100012345678',
    landlord: { mobileNo: landlord.mobileNo, account: landlord.account ?? {} },
    payee: payee as HarlunePayee,
  };
  for (const paid of [
    await RentApi.makeHarluneImpsTransfer(retailTransfer('imps', transfer)),
    await RentApi.makeHarluneNeftTransfer(retailTransfer('neft', transfer)),
  ]) {
    expect(paid).toMatchObject({ ended: 'done', body: { refrenceNo: expect.any(String) } });
  }
  await RentApi.updatePayment({
    paymentId,
    paymentRefNo: 'RF1',
    paymentRemarks: 'Rent',
    amount: 18_500.5,
    fromAccNo: '50100012345678',
  });

  await dashboard.changed();
  const { properties, landLords, dashboardData } = rentStore.read();
  expect(properties).toMatchObject([
    { rentAmount: 18_500.5, dueDt: '2027-01-31', lastPaymentDt: '2027-01-12', userRole: 'TNT' },
  ]);
  expect(landLords).toMatchObject([{ name: 'Meena Pillai', lastPaidFlag: true }]);
  expect(dashboardData.tenantMonthlyData?.['Jan-27']?.total).toMatchObject({ unpaidAmount: 0 });
});

test.each([
  [
    'Harlune',
    () => RentApi.makeUpiPayment(retailIds(rentServiceCodes.imps) as UpiPayment),
    'operationId',
  ],
  ['Harlune', () => RentApi.makeUpiPayment({} as UpiPayment), 'operationId'],
  ['KALVO', () => RentApi.generateOtp({ ...businessSession(), corpID: '' }), 'corpID'],
  ['KALVO', () => RentApi.makeKalvoTransfer({ ...businessSession() } as KalvoTransfer), 'appName'],
  ['KALVO', () => RentApi.addLandLord(landlord), 'vortaAccountVO.appName'],
])("the %s host refuses who doesn't say rightly who asks: %s", async (from, ask, fault) => {
  await start(from, 'tenant');
  expect(await ask()).toMatchObject({ ended: 'refused', text: `${fault} is missing or wrong` });
});

test('the retail host saves a payee with the code of the program only', async () => {
  await start('Harlune', 'tenant');
  const payee = retailPayee(rentStore.read().landLords[0] as LandlordTenant);
  expect(await RentApi.harluneAddPayee(payee)).toMatchObject({ ended: 'done' });
  const vortaAccountVO = { ...payee.vortaAccountVO, otpValue: '123456' };
  expect(await RentApi.harluneAddPayee({ ...payee, vortaAccountVO })).toMatchObject({
    ended: 'refused',
  });
});

test('the business host pays with the one-time password that it sent, once', async () => {
  await start('KALVO', 'tenant');
  const { account } = rentStore.read().landLords[0] as LandlordTenant;
  const payees = await RentApi.getPayeeList(account);
  const [payee] = (payees.ended === 'done' && payees.body.payeeDetails) || [];
  const payment = { amount: '1000', fromAccount: '50200087654321', payee: payee as KalvoPayee };
  const transfer = (otpValue: string) =>
    RentApi.makeKalvoTransfer(kalvoTransfer('IFS', payment, otpValue));
  await RentApi.generateOtp(businessSession());
  const sent = otp();
  expect(await transfer('000000')).toMatchObject({ ended: 'refused', text: 'Invalid OTP' });
  expect(await transfer(sent)).toMatchObject({ ended: 'done', body: { txnAmount: '1000' } });
  expect(await transfer(sent)).toMatchObject({ ended: 'refused' });
  expect(rentSession.user.tokenId).toBe('TOKEN-6');

  await RentApi.generateOtp(businessSession());
  const block = vortaAccountVO(otp(), landlord.account);
  const added = await RentApi.addLandLord({ ...landlord, vortaAccountVO: block });
  const landlordTenantId = (added.ended === 'done' && added.body.landlordTenantId) || '';
  await RentApi.generateOtp(businessSession());
  const deleted = await RentApi.deleteLandlord({
    landlordTenantId,
    deleteAccountRequestVO: deleteAccountRequestVO(otp(), {}, `B-P${landlordTenantId}`),
  });
  expect(deleted).toMatchObject({ ended: 'refused', code: '145' });
});
