import { afterEach, expect, test, vi } from 'vitest';
import { RailApi } from '../core/api';
import { readReply } from '../core/replies';
import { type FieldRule, faultsOf, fieldsAbove } from '../kit/checkedForm';
import { type Address, homeRules, noAddress, officeRules, placeFault } from './address';
import { accountRules, personalRules } from './detailRules';
import { register, registrationOf, registrationRules } from './registration';

afterEach(() => vi.restoreAllMocks());

const account = {
  userName: 'meera_nair',
  securityQuestion: '01',
  securityAns: 'Bruno',
  prefLanguage: 'en',
};
const person = {
  firstName: 'Meera',
  lastName: 'Nair',
  gender: 'F',
  dob: '03-07-2006',
  martialStatus: 'U',
  occupation: '3',
  countryId: '94',
  nationalityId: '94',
  email: 'meera.nair@example.com',
  mobile: '9820098765',
};
const home: Address = {
  ...noAddress,
  address: '14 Lake Road',
  pinCode: '560001',
  city: 'Bengaluru',
  state: 'KARNATAKA',
  postOffice: 'Bangalore G.P.O.',
  landlineNumber: '0801234567',
};

/** What the customer is told when he has filled in everything but some fields. */
function told(rules: readonly FieldRule<string>[], values: Record<string, string>) {
  return faultsOf(values, rules, fieldsAbove(rules)).map(({ fault }) => fault);
}

test.each<[string, readonly FieldRule<string>[], Record<string, string>, string[]]>([
  ['everything', accountRules, account, []],
  ['a short login', accountRules, { ...account, userName: 'me' }, ['Enter valid username']],
  ['a login with a dot', accountRules, { ...account, userName: 'me.na' }, ['Enter valid username']],
  [
    'no language and a long answer',
    accountRules,
    { ...account, prefLanguage: '', securityAns: 'a'.repeat(101) },
    ['Enter security answer', 'Select preferred language'],
  ],
  ['a person of 18 years', personalRules, person, []],
  ['a name of two words', personalRules, { ...person, firstName: 'Meera K' }, ['Enter first name']],
  [
    'a person of 17 years',
    personalRules,
    { ...person, dob: '06-07-2006' },
    ['User should be of minimum 18 years old.'],
  ],
  [
    'a country without an id',
    personalRules,
    { ...person, countryId: '', mobile: '982009876' },
    ['Select Country', 'Enter mobile number'],
  ],
  ['a home', homeRules, { ...home }, []],
  ['an office abroad', officeRules, { ...home, countryId: '215' }, []],
  [
    'an office without an address',
    officeRules,
    { ...home, address: '', postOffice: '' },
    ['Enter Office address1', 'Select postOffice'],
  ],
])('%s', (_, rules, values, faults) => {
  vi.setSystemTime('2024-07-03T10:00:00+05:30');
  expect(told(rules, values)).toEqual(faults);
  vi.useRealTimers();
});

test('the fields above one are checked, not those below', () => {
  expect(fieldsAbove(personalRules, 'dob')).toEqual([
    'firstName',
    'lastName',
    'gender',
    'martialStatus',
  ]);
});

test.each([
  ['', '', 'Please enter Pincode & City'],
  ['5600', 'Bengaluru', 'Please enter valid Pincode'],
  ['560001', '', 'Please enter city'],
  ['560001', 'Bengaluru', undefined],
])('with the pincode "%s" and the city "%s" a post office needs: %s', (pinCode, city, fault) => {
  expect(placeFault({ ...noAddress, pinCode, city })).toBe(fault);
});

test('an office is told only when it is another address, and the captcha keeps what came with it', () => {
  const captcha = { catpcha: 'KXPA', captchaId: '7' };
  const all = { ...account, ...person };
  const atHome = registrationOf(all, home, undefined, captcha);
  expect(Object.keys(atHome).slice(-8)).toEqual([
    'address',
    'pinCode',
    'city',
    'state',
    'landlineNumber',
    'postOffice',
    'copyAddressResToOff',
    'captcha',
  ]);
  expect(registrationOf(all, home, { ...home, countryId: '215' }, captcha)).toEqual({
    ...atHome,
    copyAddressResToOff: 'N',
    off_Address: '14 Lake Road',
    off_CountryId: '215',
    off_City: 'Bengaluru',
    off_State: 'KARNATAKA',
    off_PostOffice: 'Bangalore G.P.O.',
    off_LandlineNumber: '0801234567',
    off_PinCode: '560001',
  });
});

const tatkal =
  'Ticket booking is not allowed during Tatkal timings. Request to try after Tatkal timings.';
const unclear = 'Error while fetching details, Please try again';

test.each<[string, string, unknown, string]>([
  ['a new customer', '000', { regFlag: true, status: 'Welcome' }, 'Welcome'],
  ['a reason', '000', { errorMessage: 'Failed', errorList: ['Id taken', 'More'] }, 'Id taken'],
  ['a refusal', '000', { errorMessage: 'Failed', errorList: [] }, 'Failed'],
  ['Tatkal hours', '000', { errorMessage: '50036 - closed' }, tatkal],
  ['a refusal with a flag', '000', { regFlag: 'false', errorMessage: 'Failed' }, 'Failed'],
  ['both at once', '000', { regFlag: true, errorMessage: 'Failed' }, unclear],
  ['neither', '000', { regFlag: false }, unclear],
  ['a wrong captcha', '201', undefined, 'Please enter valid captcha'],
  ['another code', '204', undefined, unclear],
  ['no answer', '333', undefined, registrationRules.lost ?? ''],
])('the registration ends with %s', async (_, code, data, text) => {
  vi.spyOn(RailApi, 'register').mockResolvedValue({ status: { code }, data });
  const reading = readReply(await register({}), registrationRules);
  expect(reading.ok ? reading.data : reading.text).toBe(text);
});
