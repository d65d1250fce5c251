import { expect, test } from 'vitest';
import { directOrder } from '../../core/orderLines';
import { readCartItem, readOrderValidation, readScheme } from '../../core/records';
import { planDates } from '../../ordering/incomePlan';
import {
  isInCart,
  monthlyStartDays,
  ordinalDay,
  planAmountFault,
  planPurchase,
  USUAL_TENURE,
  withRules,
} from './planRules';

const rules = (fields: object) => readOrderValidation({ SchemeCode: 'QRV100', ...fields });
const funds = ['QRV100', 'QRV101'].map(SchemeCode => readScheme({ SchemeCode }));
const [sipFund, incomeFund] = funds as [(typeof funds)[0], (typeof funds)[0]];
const plan = { sipFund, incomeFund, start: '2026-04-05', amount: '10000', tenure: USUAL_TENURE };

test('ten years of 10000 bring one and a half times as much until the end of the century', () => {
  expect(directOrder(planPurchase(plan))).toMatchObject({
    NoofMonth: 120,
    SWPAmount: 15_000,
    SWPEndDate: '20991205',
    MarivelSIPTenure: '10',
    FundOption: 'Growth',
  });
  expect(planDates('2020-03-05', USUAL_TENURE.years)).toEqual({
    sipEnds: '2030-02-05',
    incomeStarts: '2030-03-05',
  });
  expect(planAmountFault('10000000')).toBeUndefined();
  expect(planAmountFault('10000001')).toMatch(/1,00,00,000/);
  for (const nothing of ['', '0']) expect(planAmountFault(nothing)).toBe('Please enter an amount');
});

test('a SIP starts on the days for monthly payments, wherever the rules have them', () => {
  const [fund, ...others] = withRules(funds, [
    rules({ SCM_SIP_FREQ: 'Q, M', SipStartDates: '1,15|7,21' }),
  ]);
  expect(fund && monthlyStartDays(fund)).toEqual([7, 21]);
  expect(others).toEqual([]);
});

test('a plan is in the cart with its two funds, as the server or the last request names them', () => {
  const inCart = (line: object) => isInCart([readCartItem({ FundCode: 'QRV100', ...line })], plan);
  expect(inCart({ MarivelSIP: 'Yes', MarivelSWPSchemeCode: 'QRV101' })).toBe(true);
  expect(inCart({ MarivelSIP: 'Y', SWPSchemecode: 'QRV101' })).toBe(true);
  expect(inCart({ MarivelSIP: 'Yes', MarivelSWPSchemeCode: 'QRV102' })).toBe(false);
  expect(inCart({ MarivelSIP: 'No', MarivelSWPSchemeCode: 'QRV101' })).toBe(false);
});

test('days are counted as in English', () => {
  const days = [1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31].map(day =>
    ordinalDay(`2026-01-${String(day).padStart(2, '0')}`).replace(' Jan 2026', ''),
  );
  expect(days.join()).toBe('1st,2nd,3rd,4th,11th,12th,13th,21st,22nd,23rd,31st');
});
