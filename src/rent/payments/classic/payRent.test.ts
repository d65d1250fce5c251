import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { bankReply, stubBank } from '../../core/bankStub';
import { endingOf } from '../../core/chain';
import { readParty } from '../../core/party';
import { readProperty } from '../../core/property';
import { restartRentSession } from '../../core/session';
import { payNow, payRentFault } from './payRentForm';
import { accountRoad, upiRoad } from './payRentRoads';
import { entryFor, type WholeEntry } from './rentEntry';

const alert = vi.spyOn(Alert, 'alert').mockImplementation(() => {});
let bank: ReturnType<typeof stubBank>;
let came: string[];
const navigation = {
  open: (name: string) => came.push(name),
  back: () => came.push('back'),
  replace: () => {},
} as never;

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  alert.mockClear();
  restartRentSession();
  bank = stubBank();
  bank.answers.addPayment = bankReply({ paymentId: '77' });
  came = [];
});

const flat = readProperty({ propertyId: '1', rentAmount: 24_000.5 });
const landlord = (landlordTenantId: string) =>
  readParty({ landlordTenantId, propertyId: '1', account: { accNo: '309', accBank: 'OWN' } });
const alone = entryFor(flat, [landlord('7')]);
const valid = { ...alone, amount: '24000' };
const series = { ...payNow(), whenToPay: 'L', paymentType: 'R' } as const;

test.each([
  ['no property', entryFor(undefined, []), payNow(), 'Please select property.'],
  ['a property without landlord', entryFor(flat, []), payNow(), /linked to landlord$/],
  [
    'one of two landlords to choose',
    entryFor(flat, [landlord('7'), landlord('8')]),
    payNow(),
    /select landlord/,
  ],
  ['a rent of nothing', { ...valid, amount: '0' }, payNow(), 'Please Enter valid rent amount.'],
  ['remarks with a comma', { ...valid, remarks: 'Rent, March' }, payNow(), /remark/],
  ['a series without a frequency', valid, series, 'Please Select Frequency.'],
  ['a rent with paise, as proposed', alone, payNow(), undefined],
])('the form with %s', (_, entry, plan, fault) => {
  const told = payRentFault(entry, plan);
  if (fault instanceof RegExp) expect(told).toMatch(fault);
  else expect(told).toBe(fault);
});

test.each([accountRoad, upiRoad])('a payment for a later day moves nothing now', async road => {
  const plan = { ...payNow(), whenToPay: 'L', day: '2025-03-20' } as const;
  bank.answers.addPayment = bankReply();
  (await endingOf(road(valid as WholeEntry, plan, navigation)))?.show();
  expect(bank.sent).toEqual(['addPayment']);
  expect(bank.bodies[0]).toMatchObject({ paymentDt: '2025-03-20', whenToPay: 'L' });
  expect(alert.mock.lastCall?.[1]).toBe('Transaction is scheduled successfully.');

  bank.answers.addPayment = 'busy';
  (await endingOf(road(valid as WholeEntry, plan, navigation)))?.show();
  expect(alert.mock.lastCall?.[1]).toMatch(/^It may have been scheduled\./);
});

test.each([
  [bankReply({ payeeDetails: [{ accNum: '309' }] }), undefined, 'FundTransferPage'],
  [bankReply({ payeeDetails: [{ accNum: '310' }] }), /payee is not yet added/, 'back'],
  [bankReply({ payeeDetails: [] }), /payee is not yet added/, 'back'],
  [bankReply({}, '146', 'No payee'), /Something went wrong/, 'back'],
])('the business host lists payees: %j', async (answer, text, next) => {
  bank.answers.getPayeeList = answer;
  (await endingOf(accountRoad(valid as WholeEntry, payNow(), navigation)))?.show();
  const [, told, buttons] = alert.mock.lastCall ?? [];
  buttons?.[0]?.onPress?.();
  if (text) expect(told).toMatch(text);
  expect(came).toEqual([next]);
  expect(bank.bodies[1]).toMatchObject({ payeeType: 'TPA' });
});
