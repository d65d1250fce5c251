import { Alert } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { bankReply, stubBank } from './bankStub';
import { type AnyRequest, endingOf } from './chain';
import { dashboard } from './dashboard';
import { go, quiet } from './endings';
import { enrolment } from './enrolment';
import { completion } from './paid';
import { type LandlordTenant, readParty } from './party';
import type { PaymentUpdate } from './payment';
import { rentDue } from './property';
import { propertyAddition, propertyChange } from './propertySaving';
import { knownReminders, reminderRemoval, reminderSaving } from './reminders';
import { payeeRemoval, propertyRemoval, tenantRemoval } from './removal';
import { rentSession, restartRentSession } from './session';
import { rentStore } from './store';

vi.spyOn(Alert, 'alert').mockImplementation(() => {});
let bank: ReturnType<typeof stubBank>;

beforeEach(() => {
  restartRentSession();
  rentStore.restart();
  rentSession.user.authorization = 'token';
  bank = stubBank();
});

test('one record that is odd or broken keeps no other from the screens', async () => {
  bank.answers.getDashBoardData1 = bankReply({
    months: ['Jan-27', null],
    tenantMonthlyData: { 'Jan-27': { payments: null, total: null }, 'Dec-26': 'none' },
    properties: {
      1: { propertyId: 1, userRole: 'TNT', rentAmount: '28500.50', propertyCharge: null, area: 90 },
      2: null,
    },
    landlordTenants: [null, { landlordTenantId: '7', type: 'LRD', lastPaidFlag: 1, account: null }],
    payments: 'none',
  });
  expect(await dashboard.load()).toMatchObject({ ended: 'done' });

  const { properties, landLords, dashboardData, propertiesDropDown } = rentStore.read();
  expect(properties).toMatchObject([
    { propertyId: '1', name: '', rentAmount: 28_500.5, propertyCharge: [], lastPaymentDt: '' },
  ]);
  // What the program doesn't know goes back as it came.
  expect(properties[0]).toHaveProperty('area', 90);
  expect(propertiesDropDown).toEqual([{ id: '1', name: '1', label: '' }]);
  expect(landLords).toMatchObject([{ name: '', lastPaidFlag: true, account: {} }]);
  expect(dashboardData).toMatchObject({
    months: ['Jan-27', ''],
    tenantMonthlyData: { 'Jan-27': { payments: [] } },
  });
  expect(dashboardData).not.toHaveProperty('payments');
});

const flat = { propertyId: '1', name: 'Flat', userRole: 'TNT', rentAmount: 30_000.5 };
const raised = { ...flat, rentAmount: 33_500.5 };
const landlord = { landlordTenantId: '7', type: 'LRD', propertyId: '1' };
const tenant = { landlordTenantId: '8', type: 'TNT', propertyId: '2' };
const party = (record: object) => readParty({ ...record }) as LandlordTenant;
const account = '50100012345678';

const before = { properties: { 1: flat }, landlordTenants: [landlord, tenant] };
const ends = { removed: () => undefined, leave() {} };
const ended = () => go(() => {});

interface Change {
  /** Where the bank makes it, and what it answers there. */
  operation: string;
  reply?: object;
  request: () => AnyRequest;
  /** What the bank has from then on. */
  after: object;
  /** What a press goes by, and finds then. */
  decides: () => unknown;
  finds: unknown;
  copy?: typeof dashboard | typeof knownReminders;
}

const { read } = rentStore;
const changes: Record<string, Change> = {
  'a raised rent': {
    operation: 'updateProperties',
    reply: { property: [raised], propertyList: [raised] },
    request: () =>
      propertyChange({
        entry: { ...flat, userRole: 'TNT', additionalCharges: [] },
        changed: () => undefined,
        unanswered: quiet,
      }),
    after: { ...before, properties: { 1: raised } },
    decides: () => read().properties.map(rentDue),
    finds: [33_500.5],
  },
  'a removed property': {
    operation: 'deleteProperty',
    reply: { propertyList: [] },
    request: () => propertyRemoval('1', ends),
    after: { ...before, properties: {} },
    decides: () => read().properties,
    finds: [],
  },
  'a removed landlord': {
    operation: 'deleteLandLord',
    reply: { landLoradTenatList: [] },
    request: () => payeeRemoval(party(landlord), { ...ends, askPassword: use => use('') }),
    after: { ...before, landlordTenants: [tenant] },
    decides: () => read().landLords,
    finds: [],
  },
  'a removed tenant': {
    operation: 'deleteTenant',
    reply: { landLoradTenatList: [] },
    request: () => tenantRemoval(party(tenant)),
    after: { ...before, landlordTenants: [landlord] },
    decides: () => read().tenants,
    finds: [],
  },
  'a paid rent': {
    operation: 'updatePayment',
    request: () => completion({ paymentId: '5' } as PaymentUpdate, { result: ended }),
    after: { ...before, landlordTenants: [{ ...landlord, lastPaidFlag: 1 }] },
    decides: () => read().landLords.map(({ lastPaidFlag }) => lastPaidFlag),
    finds: [true],
  },
  'an enrolled account': {
    operation: 'sorvexMerchantRegistration',
    request: () =>
      enrolment(account, 5, { enrolled: ended, failed: ended, notShown: ended, notLoaded: ended }),
    after: { ...before, merchantDetails: { accountNo: account } },
    decides: () => read().dashboardData.merchantDetails?.accountNo,
    finds: account,
  },
  'a removed reminder': {
    copy: knownReminders,
    operation: 'deleteReminder',
    reply: { reminderList: [] },
    request: () => reminderRemoval('3'),
    after: { reminders: [] },
    decides: () => read().reminders,
    finds: [],
  },
};

const rows = Object.entries(changes);
const sourceOf = ({ copy = dashboard }: Change) => ({
  copy,
  load: copy === dashboard ? 'getDashBoardData1' : 'getReminders',
  former: bankReply(copy === dashboard ? before : { reminders: [{ reminderId: '3' }] }),
});

test.each(rows)('%s outlasts an answer from before it', async (_, change) => {
  const { copy, load, former } = sourceOf(change);
  bank.answers[load] = former;
  await copy.load();
  expect(change.decides()).not.toEqual(change.finds);
  let arrive = (_reply: object) => {};
  bank.answers[load] = new Promise<object>(resolve => {
    arrive = resolve;
  });
  const late = copy.load();
  bank.answers = { [change.operation]: bankReply(change.reply), [load]: bankReply(change.after) };
  await endingOf(change.request());
  arrive(former);
  await late;
  expect(await copy.need()).toBeDefined();
  expect(change.decides()).toEqual(change.finds);
});

const failures: [string, unknown][] = [
  ['gets lost', 'busy'],
  ['is refused', bankReply({}, '120')],
];

test.each(rows.flatMap(row => failures.map(failure => [...row, ...failure] as const)))(
  'after %s nobody goes by what was before, also when the answer %4$s',
  async (_, change, _how, failure) => {
    const { copy, load, former } = sourceOf(change);
    bank.answers[load] = former;
    await copy.load();
    bank.answers = { [change.operation]: 'busy', [load]: failure };
    await endingOf(change.request());
    expect(await copy.need()).toBeUndefined();
    bank.answers = { [load]: bankReply(change.after) };
    expect(await copy.need()).toBeDefined();
    expect(change.decides()).toEqual(change.finds);
  },
);

const house = { propertyId: '2', name: 'House', userRole: 'TNT', rentAmount: 900 };
const reminder = { name: 'Rent', propertyId: '1', reminderType: null, reminderDt: '2024-02-01' };
const additions: Record<string, Change> = {
  'a raised rent': changes['a raised rent'] as Change,
  'a new property': {
    operation: 'addProperty',
    request: () =>
      propertyAddition({
        entry: { ...house, userRole: 'TNT', additionalCharges: [] },
        added: ended,
        unanswered: quiet,
      }),
    after: { ...before, properties: { 1: flat, 2: house } },
    decides: () => read().properties.map(({ name }) => name),
    finds: ['Flat', 'House'],
  },
  'a new reminder': {
    copy: knownReminders,
    operation: 'addReminder',
    request: () => reminderSaving(reminder, { saved: ended, refused: ended, unanswered: ended }),
    after: { reminders: [{ ...reminder, reminderId: '4' }] },
    decides: () => read().reminders.map(({ reminderId }) => reminderId),
    finds: ['4'],
  },
};

test.each(Object.entries(additions))(
  'after %s the lists are never called empty: they are loaded again',
  async (_, change) => {
    const { copy, load, former } = sourceOf(change);
    bank.answers[load] = former;
    await copy.load();
    const nothing = bankReply({ property: [], propertyList: [], reminderList: [] });
    bank.answers = { [change.operation]: nothing, [load]: bankReply(change.after) };
    await endingOf(change.request());
    expect(await copy.need()).toBeDefined();
    expect(change.decides()).toEqual(change.finds);
  },
);

test('of a customer who has chosen no role, the bank has nothing', async () => {
  rentSession.user.tagging = 'NON';
  await dashboard.load();
  expect(dashboard.now().is).toBe('here');
  expect(bank.sent).toEqual([]);
});
