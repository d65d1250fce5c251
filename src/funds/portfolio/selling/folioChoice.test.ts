import { expect, test } from 'vitest';
import type { FolioRecord } from '../../core/records';
import { folioChoice, inMode, withAll, withAmount, withFolio, withWhole } from './folioChoice';
import { unsettledText } from './quantities';
import { saleKinds } from './saleKinds';
import { saleLines } from './saleLines';
import { switchFault } from './switchLimits';

const folio = (FolioNo: string, more: Partial<FolioRecord> = {}): FolioRecord => ({
  SchemeCode: 'QRV100',
  FolioNo,
  CurrentUnits: '100',
  CurrentValue: '2,400',
  ...more,
});
const folios = [folio('1'), folio('2', { UnSettledUnits: 40, UnSettledAmount: '960' })];
const least = { Amount: 500, Units: 2 };
const [sale, switching] = [saleKinds.Sell.cardsWith(), saleKinds.Switch.cardsWith(least)];

/** One word for each card: whether it is ticked, how much goes, and whether that is all. */
const shownIn = ({ mode, entries }: ReturnType<typeof folioChoice>) =>
  entries.map(entry =>
    entry.isSelected
      ? `${entry.amount || '-'} ${mode}${entry.isSelectedAll ? ' (all)' : ''}`
      : 'not ticked',
  );

test('a sale begins with everything; a folio that is ticked later goes as a whole, or what was typed of it', () => {
  const all = folioChoice(folios, sale);
  expect(shownIn(all)).toEqual(['100 Units (all)', '100 Units (all)']);
  const [first, second] = all.entries;
  if (!first || !second) throw new Error('Two folios');

  const onlyFirst = withFolio(all, second, false, sale);
  expect(onlyFirst.isAll).toBe(false);
  const part = withWhole(onlyFirst, first, false, sale);
  expect(shownIn(part)).toEqual(['100 Units', 'not ticked']);
  const inRupees = inMode(part, 'Amount', sale);
  expect(shownIn(inRupees)).toEqual(['- Amount', 'not ticked']);
  const typed = withAmount(inRupees, { ...first, isSelectedAll: false }, '1,500.');
  expect(shownIn(typed)).toEqual(['1500. Amount', 'not ticked']);
  expect(shownIn(withFolio(typed, second, true, sale))).toEqual(['- Units', '100 Units (all)']);
  const none = withAll(typed, false);
  expect(shownIn(none)).toEqual(['not ticked', 'not ticked']);
  const [unticked = first] = withAmount(none, none.entries[0] ?? first, '700').entries;
  expect(shownIn(withFolio(none, unticked, true, sale))).toEqual(['700 Amount', 'not ticked']);
  // The other one goes as a whole, in units: what was typed here in rupees is asked for again.
  const before = withFolio(withAmount(none, unticked, '700'), second, true, sale);
  const [lost = first] = before.entries;
  expect(shownIn(withFolio(before, lost, true, sale))).toEqual(['- Units', '100 Units (all)']);

  const withEmpty = folioChoice([...folios, folio('3', { CurrentUnits: '0' })], sale);
  expect(shownIn(withEmpty)).toEqual(['100 Units (all)', '100 Units (all)', 'not ticked']);
  expect(shownIn(withAll(withEmpty, true))).toEqual(shownIn(withEmpty));
  const [, , empty = first] = withEmpty.entries;
  expect(withFolio(withEmpty, empty, true, sale)).toBe(withEmpty);
});

test('what is switched is what the cards show, also after another folio was ticked', () => {
  const all = folioChoice(folios, switching);
  const [first, second] = all.entries;
  if (!first || !second) throw new Error('Two folios');
  const part = withWhole(withFolio(all, second, false, switching), first, false, switching);
  expect(shownIn(part)).toEqual(['2 Units', 'not ticked']);
  const inRupees = inMode(part, 'Amount', switching);
  expect(shownIn(inRupees)).toEqual(['500 Amount', 'not ticked']);
  const typed = withAmount(inRupees, inRupees.entries[0] ?? first, '600');
  expect(shownIn(withFolio(typed, second, true, switching))).toEqual([
    '- Units',
    '100 Units (all)',
  ]);
  const both = withFolio(inRupees, second, true, switching);
  expect(shownIn(both)).toEqual(['2 Units', '100 Units (all)']);
  const holding = { SchemeCode: 'QRV100', SchemeName: 'Bluechip', FolioData: folios };
  expect(saleLines(saleKinds.Switch, holding, both, () => ({}))).toMatchObject([
    {
      TransactionType: 5,
      FolioNo: '1',
      AllorPartial: 'P',
      AmountOrUnit: 'U',
      TxnAmountUnit: '2',
    },
    {
      TransactionType: 5,
      FolioNo: '2',
      AllorPartial: 'A',
      AmountOrUnit: 'U',
      TxnAmountUnit: '100',
    },
  ]);
});

test('an amount that may not leave its folio says why', () => {
  const pendingFolio = folios[1] as FolioRecord;
  const faultOf = (
    kind: keyof typeof saleKinds,
    mode: 'Amount' | 'Units',
    amount: string,
    of = pendingFolio,
  ) => {
    const entry = { folio: of, amount, isSelected: true, isSelectedAll: false };
    return saleKinds[kind].fault(entry, mode, least[mode]);
  };
  const free = folio('3', { CurrentValue: 100_000 });
  // 1500 after a computer has counted.
  const computed = folio('4', { CurrentValue: 1499.9999999999998 });
  const cases = [
    [faultOf('Sell', 'Units', ''), 'Please enter Units'],
    [faultOf('Sell', 'Units', '1.9'), 'The minimum units that can be redeemed is 2, '],
    [faultOf('Sell', 'Units', '61'), 'pending transactions in this folio, please input units'],
    [faultOf('Sell', 'Units', '60'), undefined],
    [faultOf('Sell', 'Units', '100.1', free), 'The no. of units entered is greater than the units'],
    [faultOf('Sell', 'Amount', '100001', free), 'Please enter the correct amount'],
    [faultOf('Sell', 'Amount', '1500', computed), undefined],
    [faultOf('STP', 'Amount', ''), 'Please enter the Amount to  Transfer'],
    [faultOf('SWP', 'Amount', '0'), 'Please enter the Amount to  Withraw'],
    [faultOf('SWP', 'Amount', '499'), 'The minimum Amount for Withraw is ₹ 500.'],
    [faultOf('SWP', 'Amount', '1441'), 'equal to or less than the available Amount 1,440'],
    [faultOf('SWP', 'Amount', '1440'), undefined],
    [faultOf('Switch', 'Units', '1', free), 'The minimum Unit for Transfer is ₹ 2.'],
    [faultOf('Switch', 'Units', '101', free), 'The Unit entered is greater than the Unit you hold'],
  ] as const;
  for (const [fault, text] of cases) {
    if (text) expect(fault).toContain(text);
    else expect(fault).toBeUndefined();
  }
});

test('a folio goes as a whole however many decimals the bank sends of its units', () => {
  const { entries } = folioChoice([folio('1', { CurrentUnits: 0.1 + 0.2 })], sale);
  expect(unsettledText(entries, 'Units', 'Unsettled')).toBeUndefined();
});

test('rupees that are switched keep to the limits of their target, units have none', () => {
  const limits = {
    SCM_SCHEME_NAME: 'Bond',
    SCM_MIN_PURCHASE_AMT: '5000',
    SCM_MAX_PURCHASE_AMT: 20_000,
    SCM_PUR_MULTIPLES_AMT: 1000,
  };
  const faultOf = (total: number, more = {}) =>
    switchFault({ ...limits, ...more }, 'Amount', total);
  expect(faultOf(4999)).toContain('Minimum Investment Amount for Fund Bond is ₹5000,');
  expect(faultOf(21_000)).toContain('Maximum Investment Amount for Fund Bond is ₹20000,');
  expect(faultOf(21_000, { SCM_MAX_PURCHASE_AMT: '' })).toBeUndefined();
  expect(faultOf(5500)).toContain('amount 5500 should be in Multiples of  ₹1000,');
  expect(faultOf(5500, { SCM_PUR_MULTIPLES_AMT: 0 })).toBeUndefined();
  expect(switchFault(limits, 'Units', 1)).toBeUndefined();
});
