import { addDays, addMonths, dayOf, weekdayOf } from '../../../src/common/kolkata';
import { orderRules, type Scheme } from './schemes';
import type { Fields, FundsCall } from './state';

/** What a part of a fund card is made from. */
interface Card {
  scheme: Scheme;
  now: Date;
  isDebt: boolean;
  /** The same numbers for the same fund at every start. */
  random: () => number;
}

const rounded = (value: number, decimals = 2) => Number(value.toFixed(decimals));
const returnOf = (value: unknown) => Number(value ?? 0);

/** The facts of a fund, in the parts that the request names. */
export function fundCard({ state, now }: FundsCall, { amfiCode, widgets }: Fields) {
  const scheme = state.schemes.find(one => one.Amficode !== '' && one.Amficode === amfiCode);
  if (!scheme) return { success: false, error: 'The fund is unknown' };
  const isDebt = scheme.SCM_TYPE_OF_FUND === 'Debt';
  const names: string[] = JSON.parse(decodeURI(String(widgets)));
  const parts = names.map(name => {
    const card = { scheme, now, isDebt, random: randomFrom(Number(amfiCode) * name.length) };
    return [name, makers[name]?.(card)];
  });
  return { success: true, fundId: idOf(scheme), ...Object.fromEntries(parts) };
}

const idOf = ({ Amficode }: Scheme) => Number(Amficode) - 100_000;

function randomFrom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

const riskLevels = ['Low', 'Moderately Low', 'Moderate', 'Moderately High', 'High', 'Very High'];

const makers: Record<string, (card: Card) => unknown> = {
  fundOverview: ({ scheme, now, random }) => ({
    name: scheme.SCM_SCHEME_NAME,
    fundDescription: `The scheme invests in ${scheme.SchemeCategory?.toLowerCase()} instruments and seeks long-term growth of capital. There is no assurance that it reaches this aim.`,
    fundNav: scheme.LatestNAV,
    percentageChange: rounded(random() * 2 - 0.8),
    navDate: `${dayOf(now)}T00:00:00.000Z`,
    aum: rounded(1200 + random() * 24_000, 3),
    riskometer: riskLevels.indexOf(scheme.Riskometer ?? '') + 1,
    rating: Number(scheme.ValueResearchRating),
  }),
  fundDetails: ({ scheme, isDebt }) => ({
    fundManager: 'Meera Iyer',
    fundCategory: `${scheme.SCM_TYPE_OF_FUND}: ${scheme.SchemeCategory}`,
    indexName: indexOf(isDebt),
    inceptionPriceDate: '2013-01-07',
    ...leastAmounts(scheme),
    exitRemarks: isDebt ? '' : '1% if redeemed within 365 days',
    lockinPeriod: scheme.SchemeCategory === 'ELSS' ? '3 years' : 0,
    redemptionDays: isDebt ? 1 : 3,
  }),
  fundamentalRatios: ({ isDebt, random }) => ({
    id: 7,
    turnoverRatio: rounded(0.2 + random(), 4),
    peRatio: isDebt ? null : rounded(18 + random() * 12, 3),
    yieldToMaturity: isDebt ? rounded(6.8 + random(), 3) : null,
    averageMaturity: isDebt ? rounded(2 + random() * 3, 3) : null,
    modDuration: isDebt ? rounded(1 + random() * 2, 3) : null,
  }),
  riskReturnStatistics: ({ scheme, random }) =>
    statistics.map(([name, fund, index], place) => ({
      statistics: name,
      fund: place === 0 ? returnOf(scheme.SCHEME_RETURNS_3_YEAR) : rounded(fund + random() / 4),
      index,
      rating: 1 + Math.floor(random() * 5),
      comparison: fund > index,
    })),
  holdings: ({ isDebt, random }) => ({ instrumentsArr: instruments(isDebt, random) }),
  fundNav: card => prices(card, card.scheme.SCM_SCHEME_NAME, card.scheme.LatestNAV, 1),
  benchmarksNav: card => prices(card, indexOf(card.isDebt), 21_480, 0.8),
  historicalPerformance: ({ scheme, isDebt }) => ({
    fundDetails: periodReturns(scheme.SCM_SCHEME_NAME, scheme, 1),
    indexDetails: periodReturns(indexOf(isDebt), scheme, 0.85),
  }),
  ratingClassification: ({ isDebt }) =>
    isDebt
      ? [
          { ratingName: 'AAA', weight: 61.4 },
          { ratingName: 'Sovereign', weight: 22.1 },
          { ratingName: 'AA+', weight: 10.2 },
          { ratingName: 'Unrated', weight: 6.3 },
        ]
      : [],
  sectorConstituents: ({ isDebt }) => (isDebt ? [] : sectors),
  peerReturns: ({ scheme }) =>
    [3, 6, 12, 24, 36, 60].map(period => {
      const fundReturn = rounded(averageReturn(scheme, period));
      return {
        period,
        fundReturn,
        minimumReturn: rounded(fundReturn * 0.35 - 2),
        maximumReturn: rounded(fundReturn * 1.4 + 3),
        rating: 2 + (period % 4),
      };
    }),
  riskReturnMatrix: ({ scheme, isDebt, random }) =>
    [12, 24, 36, 60].flatMap(period =>
      [scheme.SCM_SCHEME_NAME, ...peers].map((fundName, place) => ({
        fundId: place === 0 ? idOf(scheme) : place,
        fundName,
        period,
        risk: rounded(isDebt ? 1 + random() * 2 : 10 + random() * 9),
        return: rounded(averageReturn(scheme, period) * (0.6 + random() * 0.8)),
        aum: rounded(400 + random() * 22_000),
      })),
    ),
  fundManagerAnalysis: () => managerStatistics,
  rollingAlpha: ({ now, random }) =>
    [1, 3, 6, 12, 36, 60].flatMap(period =>
      Array.from({ length: 60 }, (_, month) => {
        const middle = Math.sin(month / 7 + period) * 2 + random();
        return {
          period,
          datetime: addMonths(dayOf(now), month - 60),
          alpha: rounded(middle, 4),
          categoryMax: rounded(middle + 2 + random() * 2, 4),
          categoryMin: rounded(middle - 3 - random() * 2, 4),
        };
      }),
    ),
  skillsOverview: ({ random }) => ({
    allocation: rounded(random() * 2 - 0.6, 3),
    selection: rounded(random() * 3, 3),
    top5AlphaContributors: rounded(3 + random() * 3, 3),
    top5AlphaDetractors: rounded(-1 - random() * 2, 3),
    rightPicksPercentage: rounded(52 + random() * 18),
    activeWeight: rounded(40 + random() * 30),
  }),
};

/** What an order of the fund needs, too; a SIP is monthly. */
function leastAmounts(scheme: Scheme) {
  const { SCM_SIP_FREQ, MinSipInstAmt, SCM_MIN_PURCHASE_AMT } = orderRules(scheme);
  const place = SCM_SIP_FREQ.split(',').indexOf('M');
  return {
    minInvestmentAmountSIP: Number(MinSipInstAmt.split(',')[place]),
    minInvestmentAmountLumpSum: SCM_MIN_PURCHASE_AMT,
  };
}

const indexOf = (isDebt: boolean) => (isDebt ? 'Composite Bond Index' : 'Broad Market 100 TRI');

/** A return per year, from what the scheme says for one, three and five years. */
function averageReturn(scheme: Scheme, months: number): number {
  if (months < 12) return (returnOf(scheme.SCHEME_RETURNS_1_YEAR) * months) / 12;
  if (months === 12) return returnOf(scheme.SCHEME_RETURNS_1_YEAR);
  return returnOf(months > 36 ? scheme.SCHEME_RETURNS_5_YEAR : scheme.SCHEME_RETURNS_3_YEAR);
}

const periodReturns = (name: string, scheme: Scheme, share: number) => ({
  name,
  ytd: rounded(averageReturn(scheme, 2) * share),
  oneMonth: rounded(averageReturn(scheme, 1) * share - 1.4),
  threeMonths: rounded(averageReturn(scheme, 3) * share),
  sixMonths: rounded(averageReturn(scheme, 6) * share),
  oneYear: rounded(averageReturn(scheme, 12) * share),
  twoYears: rounded(averageReturn(scheme, 24) * share),
  threeYears: rounded(averageReturn(scheme, 36) * share),
  fiveYears: rounded(averageReturn(scheme, 60) * share),
  inception: rounded(averageReturn(scheme, 60) * share * 0.95),
});

/** The prices of five and a half years, oldest first, which end at today's. */
function prices(
  { scheme, now, isDebt, random }: Card,
  instrumentName: string,
  latest: number,
  share: number,
) {
  const daily = (averageReturn(scheme, 60) * share) / 100 / 250;
  const swing = isDebt ? 0.0008 : 0.018;
  const rows = [];
  let price = latest;
  for (let day = dayOf(now); rows.length < 5.5 * 250; day = addDays(day, -1)) {
    if (weekdayOf(day) % 6 === 0) continue;
    rows.push({ priceDate: day, price: rounded(price, 4), instrumentName });
    price /= 1 + daily + (random() - 0.5) * swing;
  }
  return rows.reverse();
}

/** Fund and index over two years. */
const statistics: [name: string, fund: number, index: number][] = [
  ['returnFor2Year', 14.2, 12.6],
  ['alpha', 1.4, 0],
  ['activeRisk', 4.1, 0],
  ['volatility', 13.2, 14.1],
  ['beta', 0.9, 1],
  ['jensonAlpha', 1.9, 0],
  ['sharpeRatio', 0.8, 0.6],
  ['treynorRatio', 11.2, 9.1],
  ['sortinoRatio', 1.2, 1.4],
  ['informationRisk', 0.4, 0],
];

const managerStatistics = [
  ['Return', 1642, 1391, 1, 1],
  ['Volatility', 1320, 1409, '1', 1],
  ['Alpha', 250, 0, 1, 1],
  ['Active Risk', 412, 0, 0, 1],
  ['Beta', 0.87, 1, 0, 0],
  ['Sharpe Ratio', 0.61, 0.74, -1, 0],
].map(([statisticType, fundPerformance, indexPerformance, comparison, isPercentage]) => ({
  statisticType,
  fundPerformance,
  indexPerformance,
  comparison,
  isPercentage,
}));

const houses =
  'Aldermere Brightwell Northlake Corvane Dunmore Eastvale Farrowby Glenhurst Halcyon Ironwood';
const peers = [
  ...houses.split(' ').map(house => `${house} Growth Fund`),
  'Juniper & Sons <Direct>',
];

const sectors = [
  ['Financial services', 31.2],
  ['Information technology', 14.6],
  ['Consumer goods', 12.1],
  ['Energy', 9.8],
  ['Automobile', 8.7],
  ['Healthcare', 7.4],
  ['Construction', 6.3],
  ['Metals', 4.2],
  ['Others', 5.7],
].map(([name, share]) => ({ name, percentage: share, weight: share }));

const companies = 'Ashcombe Birchall Carrow Denholm Elstow Fenwick Garside Hadley Ingram Kelvedon';
const trades = ['Bank', 'Software', 'Foods', 'Power'];

/** Forty of them, the heaviest first. */
function instruments(isDebt: boolean, random: () => number) {
  const held = trades.flatMap((trade, row) =>
    companies.split(' ').map((company, column) => {
      const isCash = row === 3 && column > 7;
      const bond = { asset: 'Debt', rating: column % 3 === 0 ? 'Sovereign' : 'AAA' };
      const share = { asset: 'Equity', rating: '-' };
      return {
        name: isCash ? `Treasury bills ${column + 20}` : `${company} ${trade} Ltd.`,
        ...(isCash ? { asset: 'Cash', rating: '-' } : isDebt ? bond : share),
        // Weights come as numbers and as texts.
        weight: String(rounded(0.62 + (4 - row) * 0.68 + random() * 0.3)),
      };
    }),
  );
  // What a fund owes counts against what it has.
  const owed = { name: 'Net payables', asset: 'Payables', rating: '-', weight: '-2.35' };
  return isDebt ? [...held, owed] : held;
}
