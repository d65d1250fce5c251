import { addDays, addMonths, type Day, dayOf, formatDay } from '../../../src/common/kolkata';
import type { Holding, Order, Plan, Statement } from './state';

const dayBefore = (now: Date, months: number): Day => addDays(addMonths(dayOf(now), -months), -1);

/** The plans that run in a client's holdings: two of the same scheme, and one that pays an income later. */
const started = [
  { SIPType: 'SIP', place: 0, Amount: 2500 },
  { SIPType: 'SIP', place: 1, Amount: 5000 },
  { SIPType: 'SIP', place: 2, Amount: 7500 },
  { SIPType: 'FIP', place: 3, Amount: 1500 },
  { SIPType: 'SWP', place: 0, Amount: 1000 },
  { SIPType: 'STP', place: 3, Amount: 2000, to: 1 },
];

export const startedPlans = (holdings: Holding[], client: number, now: Date): Plan[] =>
  started.flatMap(({ SIPType, place, Amount, to }, index) => {
    const { scheme, folios } = holdings[place] ?? {};
    if (!scheme || !folios) return [];
    return {
      RequestID: `7700${client}${index}`,
      SIPType,
      SIPStatus: 'Ongoing',
      scheme,
      target: to === undefined ? undefined : holdings[to]?.scheme,
      folio: folios[0]?.number ?? '',
      Amount,
      StartDate: formatDay(dayBefore(now, 24), 'DD-MM-YYYY'),
      instalments: 120,
      MarivelSIP: SIPType === 'SIP' && folios[0]?.isBranded ? 'Yes' : 'No',
    };
  });

/** What became of former orders, and how many months ago they were placed. */
const placed = [
  { kind: 'Lumpsum', status: 'IP', months: 0 },
  { kind: 'SIP', status: 'P', months: 0 },
  { kind: 'Lumpsum', status: 'P', months: 2 },
  { kind: 'FIP', status: 'P', months: 3 },
  { kind: 'Sell', status: 'P', months: 5 },
  { kind: 'SIP', status: 'P', months: 8 },
  { kind: 'Lumpsum', status: 'P', months: 14 },
  { kind: 'Lumpsum', status: 'F', months: 4 },
] as const;

export const pastOrders = (holdings: Holding[], client: number, now: Date): Order[] =>
  placed.flatMap(({ kind, status, months }, index) => {
    const place = index % holdings.length;
    const { scheme, folios } = holdings[place] ?? {};
    if (!scheme || !folios) return [];
    const plan = started.find(one => one.place === place && one.SIPType === kind);
    return {
      OrderNo: `4400${client}${index}`,
      kind,
      status,
      day: dayBefore(now, months),
      FundCode: scheme.SchemeCode,
      FundName: scheme.SCM_SCHEME_NAME,
      FolioNo: folios[0]?.number,
      TxnAmountUnit: plan?.Amount ?? 2500 * (index + 1),
    };
  });

const DAY = 24 * 60 * 60_000;

/** Enough statements for a second page of them, with every outcome. */
export const pastStatements = (now: Date): Statement[] =>
  Array.from({ length: 9 }, (_, index) => ({
    FileReferenceNumber: `SR${80_460 + index}`,
    ReportType: index > 6 ? 4 : 2,
    requested: new Date(now.getTime() - (9 - index) * 9 * DAY),
    failure: { 4: 5, 5: 2 }[index],
  }));
