import { afterEach, expect, test, vi } from 'vitest';
import { type ClientCodeRecord, readRebalancingLine } from '../../core/records';
import { nextOrder, planTabs } from './rebalancing';
import { currentShares, suggestedShares } from './shares';
import {
  firstSuggestion,
  type SuggestionKind,
  suggestedAmountFault,
  suggestedCartLine,
} from './suggestions';

afterEach(() => vi.useRealTimers());

test.each<[SuggestionKind, string, RegExp | undefined]>([
  ['SIP', '', /Please Enter/],
  ['SIP', '0', /Please Enter/],
  ['SIP', '499', /SIP suggestion is Rs. 500/],
  ['SIP', '500', undefined],
  ['One-Time', '999', /lumpsum suggestion is Rs. 1000/],
  ['One-Time', '1000', undefined],
  ['One-Time', '30981122774401', /^The maximum investment amount/],
])('%s of "%s"', (kind, amount, fault) => {
  expect(suggestedAmountFault(kind, amount) ?? '').toMatch(fault ?? /^$/);
});

test('money is spread over equity and debt, and nothing over neither', () => {
  const lines = [
    { asset_type: 'Equity', txnamount: '1000' },
    { asset_type: 'Debt', txnamount: 500 },
    { asset_type: 'Gold', txnamount: 1500 },
  ];
  expect(suggestedShares(lines)).toEqual({ equityPercent: 0.33, debtPercent: 0.17 });
  expect(suggestedShares([])).toEqual({ equityPercent: 0, debtPercent: 0 });
  const classes = { Equity: 250, Debt: '500', Hybrid: 250 };
  const portfolio = {
    Portfoliodetails: [],
    PortfolioSummary: [{ GrandTotal: '1000' }],
    AssetWiseSummary: Object.entries(classes).map(([AssetClassName, CurrentFundValueTotal]) => ({
      AssetClassName,
      CurrentFundValueTotal,
    })),
  };
  expect(currentShares(portfolio)).toEqual({ equityPercent: 0.25, debtPercent: 0.75 });
  expect(currentShares(null)).toEqual({ equityPercent: 0, debtPercent: 0 });

  const line = (txntype: string, asset_type: string, txnamount: unknown) =>
    readRebalancingLine({ txntype, asset_type, txnamount });
  const plan = [
    line('Purchase', 'Equity', '150'),
    line('Redemption', 'Equity', 200),
    line('purchase', 'Hybrid', 50),
    line('STARTSIP', 'Equity', 5000),
    line('StopSIP', 'Debt', 5000),
  ];
  expect(currentShares(portfolio, plan)).toEqual({ equityPercent: 0.2, debtPercent: 0.8 });
  // A sale of all may bring more than the holdings were worth yesterday.
  const sale = [line('Sell', 'Equity', 260)];
  expect(currentShares(portfolio, sale).equityPercent).toBe(0);
});

test('a suggested SIP goes into the cart as it stands, later for a client whose registration waits', () => {
  vi.useFakeTimers({ now: new Date('2026-03-10T10:00:00+05:30') });
  const line = {
    txntype: 'STARTSIP',
    schemeid: 'A1',
    scheme_name: 'Fund',
    txnamount: '2500',
    folioid: '0',
    sip_start_date: '05 Apr 2026',
    sipmonths: 999,
    IsDividend: 1,
    DividendOption: '',
  };
  const cartLineFor = (Category: string) =>
    suggestedCartLine('SIP', firstSuggestion({ Category } as ClientCodeRecord)(line));
  expect(cartLineFor('normal')).toMatchObject({
    Mode: 1,
    TransactionType: 1,
    TxnAmountUnit: '2500',
    FolioNo: '',
    FundOption: 'Dividend',
    DividendOption: 'P',
    NoofMonth: 999,
    StartDate: '20260405',
    Frequency: 'M',
  });
  expect(cartLineFor('BULKPR').StartDate).toBe('20260320');
});

test('of a plan the purchases go first, then the sales, and what nobody knows never goes', () => {
  const buy = { txntype: 'PURCHASE', schemeid: 'A', folioid: ' 12/3 ', txnamount: '10000' };
  const sip = { txntype: 'startSIP', schemeid: 'B', sip_start_date: '05 Apr 2026', sipmonths: 60 };
  const part = { txntype: 'sell', schemeid: 'C', txnamount: 5, selltype: 'PARTIAL SELL' };
  const whole = { txntype: 'Redemption', schemeid: 'D', txnamount: 7 };
  const stop = { txntype: 'StopSIP', schemeid: 'A', requestid: 7 };
  const unknown = { txntype: 'Hold', schemeid: 'E' };

  const first = nextOrder([buy, part, sip, whole, unknown, stop]);
  expect(first).toMatchObject({
    hasBoth: true,
    stops: [stop],
    lines: [
      { TransactionType: 0, FundCode: 'A', FolioNo: '12/3', TxnAmountUnit: '10000', AddtoCart: 1 },
      { TransactionType: 1, FundCode: 'B', Frequency: 'M', NoofMonth: 60, StartDate: '20260405' },
    ],
  });
  expect(first.lines[0]).not.toHaveProperty('AllorPartial');
  const second = nextOrder([part, whole, unknown]);
  expect(second).toMatchObject({
    hasBoth: false,
    lines: [
      { TransactionType: 4, AllorPartial: 'P', AmountOrUnit: 'A' },
      { TransactionType: 4, AllorPartial: 'A', AmountOrUnit: 'A' },
    ],
  });
  expect(second.lines).toHaveLength(2);
  expect(nextOrder([unknown, stop])).toEqual({ hasBoth: false, lines: [], stops: [stop] });
  const titles = planTabs([buy, { ...buy, txntype: 'Purchase ' }, sip, stop]).map(tab => tab.title);
  expect(titles).toEqual(['PURCHASE', 'StartSIP', 'StopSIP']);
});
