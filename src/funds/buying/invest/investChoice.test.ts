/*
 * Checks the path from a scheme's rules to an order line: `termsOf` splits the rules by frequency,
 * `firstChoice` and `atFrequency` make a choice from them, `amountFault` judges its amount and
 * `purchased` turns it into a transaction. The earliest day is passed in, so the expected dates
 * don't depend on the clock.
 */
import { expect, test } from 'vitest';
import { typedAmount } from '../../core/amounts';
import { dividendChoices } from '../../core/dividends';
import { readScheme } from '../../core/records';
import {
  amountFault,
  atFrequency,
  firstChoice,
  instalmentChoices,
  presetAmounts,
  purchased,
  termsOf,
} from './investChoice';

/**
 * The SIP fields run parallel to `SCM_SIP_FREQ`: the second entry of each belongs to M, so monthly
 * has days 5 and 20, at least 500 and at most 200000. Days are parted by "|", since commas stand
 * within them.
 */
const scheme = (rules: object) =>
  readScheme({
    SchemeCode: 'QRV100',
    SCM_SCHEME_NAME: 'Bluechip',
    SIPAllowed: true,
    SCM_MIN_PURCHASE_AMT: 1000,
    SCM_MAX_PURCHASE_AMT: '50000',
    SCM_PUR_MULTIPLES_AMT: 100,
    SCM_SIP_FREQ: 'Q, M,W',
    SipStartDates: '1,15|5,20|',
    MinSipInstAmt: '3000,500,',
    SCM_SIP_MAX_AMT: ',200000,0',
    MinSipNoOfInst: '4,6,12',
    ...rules,
  });

test('an amount keeps to the limits of its method, and is told why it does not', () => {
  const faultOf = (text: string, rules = {}, method: 'Lumpsum' | 'SIP' = 'Lumpsum') => {
    const fund = scheme(rules);
    const choice = { ...firstChoice(fund, method, '2026-03-21'), amount: typedAmount(text) };
    return amountFault(choice, fund);
  };
  const empty = 'Please enter an amount';
  const multiple = (amount: string) =>
    `The investment amount of Fund ${amount} should be in Multiples of  Rs 100, please change the investment amount`;
  expect(faultOf('999')).toBe('The minimum investment amount is Rs.1,000');
  expect(faultOf('1,000')).toBeUndefined();
  expect(faultOf('1234')).toBe(multiple('1,234'));
  // 50100 is a multiple of 100, so it is the maximum that stops it.
  expect(faultOf('50100')).toBe('The maximum investment amount is Rs. 50,000');
  expect(faultOf('500', {}, 'SIP')).toBeUndefined();
  // The SIP's own maximum of 200000 counts here, not the 50000 of a purchase.
  expect(faultOf('50100', {}, 'SIP')).toBeUndefined();
  expect(faultOf('50100', { SCM_MAX_PURCHASE_AMT: 0 })).toBeUndefined();
  // With a minimum of 1000, this message comes only if `typedAmount` leaves nothing: "1e5" must
  // not pass as 100000.
  expect(['', 'abc', '1e5', '-5000'].map(text => faultOf(text))).toEqual(Array(4).fill(empty));
  expect(faultOf('0', { SCM_MIN_PURCHASE_AMT: '' })).toBe(empty);
  // 5000.1 and 0.01 have no exact binary form, so a bare remainder could wrongly refuse the
  // amount.
  for (const unit of [0.01, 0, undefined, '']) {
    expect(faultOf('5000.1', { SCM_PUR_MULTIPLES_AMT: unit }), String(unit)).toBeUndefined();
  }
});

test('a SIP is monthly where it can be, and every frequency has its own limits and days', () => {
  const fund = scheme({});
  // Q comes first in the scheme, yet M is chosen. After 21 March, the next of its days 5 and 20 is
  // 5 April.
  const monthly = firstChoice(fund, 'SIP', '2026-03-21');
  expect(monthly).toMatchObject({ amount: '500', instalments: '999', start: '2026-04-05' });
  expect(monthly.terms).toMatchObject({ label: 'Monthly', most: 200_000, leastInstalments: 6 });
  const [quarterly, , weekly] = termsOf(fund, 'SIP');
  if (!quarterly || !weekly) throw new Error('A frequency is missing');
  expect(atFrequency(monthly, quarterly, '2026-03-21')).toMatchObject({
    amount: '3000',
    start: '2026-04-01',
  });
  // Weekly has no start days in this scheme, and the earliest day must not step in for them.
  expect(atFrequency(monthly, weekly, '2026-03-21').start).toBeUndefined();
  const none = firstChoice(scheme({ SCM_SIP_FREQ: '' }), 'SIP', '2026-03-21');
  expect([none.start, presetAmounts(none.terms)]).toEqual([undefined, [100, 500, 1000]]);
  // Frequencies can come as numbers: 4 is read as M and, being second, takes day 10.
  const offer = scheme({ SCM_SIP_FREQ: '1,4', SipStartDates: '1|10' });
  expect(firstChoice(offer, 'SIP', '2026-03-21').terms).toMatchObject({ value: 'M', days: [10] });
});

test('a line has the plan of its method', () => {
  const fund = scheme({});
  const line = (method: 'Lumpsum' | 'SIP' | 'FIP') =>
    purchased(fund, firstChoice(fund, method, '2026-03-21'), { amount: 5000 });
  const once = { Frequency: '', NoofMonth: '', Period: '', StartDate: '' };
  expect(line('Lumpsum')).toMatchObject({ TransactionType: 0, ...once });
  expect(line('SIP')).toMatchObject({ Frequency: 'M', NoofMonth: '999', StartDate: '20260405' });
  // A FIP begins with the first flexible frequency, D, on the earliest day itself, and its count
  // goes into `Period` instead of `NoofMonth`.
  expect(line('FIP')).toMatchObject({ Frequency: 'D', Period: '999', StartDate: '20260321' });
  expect(instalmentChoices(6).map(({ value }) => value)).toEqual(
    expect.arrayContaining(['999', 6, 998]),
  );
});

test('dividends are paid out or reinvested as the scheme allows', () => {
  const options = (rules: object) => dividendChoices(scheme(rules)).map(({ value }) => value);
  expect(options({ IsDividend: 1, DividendOption: 'R' })).toEqual(['R']);
  expect(options({ IsDividend: 'Yes', DividendOption: '' })).toEqual(['P', 'R']);
  expect(options({ IsDividend: 'N', DividendOption: 'R' })[0]).toBe('P');
});
