import { afterEach, expect, test, vi } from 'vitest';
import type { ClientCodeRecord } from '../../core/records';
import { currentShares, suggestedShares } from './shares';
import {
  amountFault,
  firstSuggestion,
  type SuggestionKind,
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
])('%s of "%s"', (kind, amount, fault) => {
  expect(amountFault(kind, amount) ?? '').toMatch(fault ?? /^$/);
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
