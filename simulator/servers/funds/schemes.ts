import { addDays, dayOf, formatDay } from '../../../src/common/kolkata';
import type { SchemeRecord } from '../../../src/funds/core/records';

export interface Scheme extends SchemeRecord {
  /** "Equity", "Debt", "Balanced" or "Index". */
  SCM_TYPE_OF_FUND: string;
  LatestNAV: number;
  IsMarivelSIP: string;
  IsMarivelSWP: string;
}

const houses = [
  { code: 'QRV', name: 'Qorvi', quality: 0.6 },
  { code: 'ALD', name: 'Aldermere', quality: 1.4 },
  { code: 'BRW', name: 'Brightwell', quality: -0.8 },
  { code: 'NTH', name: 'Northlake', quality: 2.1 },
];

/** Kind, category, name, and the returns over one, three and five years of an average house. */
const kinds: [type: string, category: string, name: string, ...returns: number[]][] = [
  ['Equity', 'Large cap', 'Bluechip Fund', 11.2, 14.6, 13.1],
  ['Equity', 'Mid cap', 'Midcap Opportunities Fund', 18.4, 22.3, 17.9],
  ['Equity', 'Small cap', 'Small Companies Fund', 21.7, 27.8, 21.4],
  ['Equity', 'Multi cap', 'Multi Cap Growth Fund', 15.3, 18.9, 15.6],
  ['Equity', 'ELSS', 'Tax Saver Fund', 13.8, 17.2, 14.7],
  ['Debt', 'Liquid', 'Liquid Fund', 6.9, 5.6, 5.2],
  ['Debt', 'Corporate bond', 'Corporate Bond Fund', 7.8, 6.1, 6.9],
  ['Debt', 'Short duration', 'Short Term Income Fund', 7.4, 5.9, 6.4],
  ['Balanced', 'Balanced advantage', 'Balanced Advantage Fund', 12.1, 13.4, 11.8],
  ['Index', 'Index fund', 'Nifty 50 Index Fund', 10.4, 13.7, 12.5],
];

const assetClasses: Record<string, string> = { Debt: 'Debt', Balanced: 'Hybrid' };
/** What the holdings and the adviser call the kind of a fund. */
export const assetClass = ({ SCM_TYPE_OF_FUND }: Scheme) =>
  assetClasses[SCM_TYPE_OF_FUND] ?? 'Equity';

/** How much is risked with each kind. */
const risks: Record<string, string> = {
  Equity: 'Very High',
  Index: 'Moderately High',
  Balanced: 'Moderate',
  Debt: 'Moderately Low',
};

const rounded = (value: number) => Math.round(value * 100) / 100;

const listed: Scheme[] = kinds.flatMap(([type, category, name, ...returns], kind) =>
  houses.map((house, index) => {
    const returnOf = (years: number) =>
      String(rounded((returns[years] ?? 0) * (1 + house.quality / 12)));
    return {
      SchemeCode: `${house.code}${100 + kind}`,
      SCM_SCHEME_NAME: `${house.name} ${name} - Growth`,
      SCM_AMC_CD: house.code,
      SchemeCategory: category,
      SCM_TYPE_OF_FUND: type,
      Riskometer: category === 'Liquid' ? 'Low' : risks[type],
      Amficode: String(118000 + kind * 10 + index),
      ValueResearchRating: String(Math.min(5, Math.max(2, Math.round(3.6 + house.quality)))),
      SCHEME_RETURNS_1_YEAR: returnOf(0),
      SCHEME_RETURNS_3_YEAR: returnOf(1),
      SCHEME_RETURNS_5_YEAR: returnOf(2),
      PurchaseAllowed: true,
      SIPAllowed: category !== 'Liquid',
      SCM_STATUS: 'Active',
      ETF_flag: 'No',
      LatestNAV: rounded(24 + kind * 13.37 + index * 41.9),
      IsMarivelSIP: type === 'Equity' && house.code === 'QRV' ? 'Y' : 'N',
      IsMarivelSWP: ['Balanced', 'Index'].includes(type) && house.code === 'QRV' ? 'Y' : 'N',
    };
  }),
);

/** Offers carry their rules, with numbers for the frequencies. */
const offerRules = {
  IsDividend: 0,
  DividendOption: 'P',
  SCM_MIN_PURCHASE_AMT: 500,
  SCM_PUR_MULTIPLES_AMT: 100,
  SCM_SIP_FREQ: '1,4',
  SipStartDates: '1,8,15,22|1,10,20',
  MinSipInstAmt: '500,1000',
  SCM_SIP_MAX_AMT: '',
  MinSipNoOfInst: '12,6',
};

/** Offers that can be subscribed until some days from now. */
export function newOffers(now: Date): Scheme[] {
  const closes = (days: number) => formatDay(addDays(dayOf(now), days), 'DD-MM-YYYY');
  const offer = (code: string, name: string, type: string, days: number, SIPAllowed = false) => ({
    SchemeCode: code,
    SCM_SCHEME_NAME: name,
    SCM_AMC_CD: code.slice(0, 3),
    SchemeCategory: 'NFO',
    SCM_TYPE_OF_FUND: type,
    Riskometer: risks[type],
    Amficode: '',
    ValueResearchRating: '',
    PurchaseAllowed: true,
    SIPAllowed,
    NFOISSUECLOSURE: closes(days),
    SCM_STATUS: 'Active',
    ETF_flag: 'No',
    LatestNAV: 10,
    IsMarivelSIP: 'N',
    IsMarivelSWP: 'N',
    ...offerRules,
  });
  return [
    offer('ALD901', 'Aldermere Manufacturing Fund - Growth', 'Equity', 9, true),
    offer('BRW902', 'Brightwell Green Energy Fund - Growth', 'Equity', 4),
  ];
}

/** What some categories ask otherwise than the rest. */
const ownRules: Record<string, object> = {
  'Large cap': {
    SCM_MIN_PURCHASE_AMT: 1000,
    SCM_MAX_PURCHASE_AMT: 50_000,
    SCM_PUR_MULTIPLES_AMT: 100,
    SCM_SIP_FREQ: 'M,Q',
    SipStartDates: '5,20|5',
  },
  'Mid cap': { SCM_PUR_MULTIPLES_AMT: 0.01 },
  // The monthly rules aren't the first, and weekly payments can't start on any day.
  'Small cap': {
    SCM_SIP_FREQ: 'Q,M,W',
    SipStartDates: '1,15|7,21|',
    MinSipInstAmt: '3000,1000,500',
    SCM_SIP_MAX_AMT: '1000000,200000,50000',
    MinSipNoOfInst: '4,6,12',
  },
  'Multi cap': { IsDividend: 'Yes', DividendOption: '' },
  ELSS: { SCM_MIN_PURCHASE_AMT: 500, SCM_PUR_MULTIPLES_AMT: 500, MinSipInstAmt: '500,1500' },
};

/** What a scheme asks of orders. */
export function orderRules(scheme: Scheme) {
  const days = '1,5,10,15,20,25';
  return {
    SchemeCode: scheme.SchemeCode,
    SCM_SCHEME_NAME: scheme.SCM_SCHEME_NAME,
    IsDividend: 0,
    DividendOption: 'P',
    SCM_MIN_PURCHASE_AMT: 5000,
    SCM_MAX_PURCHASE_AMT: 10_000_000,
    SCM_PUR_MULTIPLES_AMT: 1,
    SCM_SIP_FREQ: 'M,Q',
    SipStartDates: `${days}|1,15`,
    MinSipInstAmt: '1000,3000',
    SCM_SIP_MAX_AMT: '1000000,1000000',
    MinSipNoOfInst: '6,4',
    SCM_STP_AVAILABLE: 'yes',
    SCM_SWITCH_IN_AVAILABLE: 'yes',
    SCM_STP_FREQ: 'W,M',
    SCM_STP_DATES: `1,8,15,22|${days}`,
    SCM_STP_MIN_AMT: '500,1000',
    SCM_STP_MIN_INSTALL: '6,6',
    SCM_SWP_FREQ: 'M,Q',
    SCM_SWP_DATES: `${days}|1,15`,
    SCM_SWP_MIN_AMT: '500,1500',
    SCM_SWP_MIN_INSTALL: '6,4',
    SCM_MIN_REDEEM_AMT: 500,
    SCM_MIN_REDEEM_UNITS: 0.001,
    ...ownRules[scheme.SchemeCategory ?? ''],
  };
}

export const schemesAt = (now: Date): Scheme[] => [...listed, ...newOffers(now)];
