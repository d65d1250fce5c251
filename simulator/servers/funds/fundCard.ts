import { addMonths, dayOf } from '../../../src/common/kolkata';
import {
  fundPrices,
  indexOf,
  indexPrices,
  isDebt,
  type Price,
  randomFrom,
  returnOver,
  tradingDays,
} from './prices';
import { orderRules, type Scheme } from './schemes';
import type { Fields, FundsCall } from './state';

/** What a part of a fund card is made from. */
interface Card {
  scheme: Scheme;
  now: Date;
  isDebt: boolean;
  /** The prices of the fund, and those of what it is compared with. */
  fund: Price[];
  index: Price[];
  /** The prices of all funds of its category. */
  peers: Price[][];
  /** The same numbers for the same fund at every start. */
  random: () => number;
}

const rounded = (value: number, decimals = 2) => Number(value.toFixed(decimals));

/** The facts of a fund, in the parts that the request names. */
export function fundCard({ state, now }: FundsCall, { amfiCode, widgets }: Fields) {
  const scheme = state.schemes.find(one => one.Amficode !== '' && one.Amficode === amfiCode);
  if (!scheme) return { success: false, error: 'The fund is unknown' };
  const facts = {
    scheme,
    now,
    isDebt: isDebt(scheme),
    fund: fundPrices(scheme, now),
    index: indexPrices(scheme, now),
    peers: state.schemes
      .filter(one => one.SchemeCategory === scheme.SchemeCategory)
      .map(one => fundPrices(one, now)),
  };
  const names: string[] = JSON.parse(decodeURI(String(widgets)));
  const parts = names.map(name => {
    const random = randomFrom(Number(amfiCode) * name.length);
    return [name, makers[name]?.({ ...facts, random })];
  });
  return { success: true, fundId: idOf(scheme), ...Object.fromEntries(parts) };
}

const idOf = ({ Amficode }: Scheme) => Number(Amficode) - 100_000;

const riskLevels = ['Low', 'Moderately Low', 'Moderate', 'Moderately High', 'High', 'Very High'];

const makers: Record<string, (card: Card) => unknown> = {
  fundOverview: ({ scheme, fund, random }) => ({
    name: scheme.SCM_SCHEME_NAME,
    fundDescription: `The scheme invests in ${scheme.SchemeCategory?.toLowerCase()} instruments and seeks long-term growth of capital. There is no assurance that it reaches this aim.`,
    fundNav: scheme.LatestNAV,
    percentageChange: returnOver(fund, 1),
    navDate: `${fund.at(-1)?.priceDate}T00:00:00.000Z`,
    aum: rounded(1200 + random() * 24_000, 3),
    riskometer: riskLevels.indexOf(scheme.Riskometer ?? '') + 1,
    rating: Number(scheme.ValueResearchRating),
  }),
  fundDetails: ({ scheme, isDebt }) => ({
    fundManager: 'Meera Iyer',
    fundCategory: `${scheme.SCM_TYPE_OF_FUND}: ${scheme.SchemeCategory}`,
    indexName: indexOf(scheme).name,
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
  riskReturnStatistics: card => {
    const { fundReturn, rating } = peerReturn(card, 24);
    return [
      statistic('returnFor2Year', fundReturn, returnOver(card.index, tradingDays(24)), rating),
      ...statistics.map(([name, fund, index]) =>
        statistic(
          name,
          rounded(fund + card.random() / 4),
          index,
          1 + Math.floor(card.random() * 5),
        ),
      ),
    ];
  },
  holdings: ({ isDebt, random }) => ({ instrumentsArr: instruments(isDebt, random) }),
  fundNav: ({ fund }) => fund,
  benchmarksNav: ({ index }) => index,
  historicalPerformance: ({ fund, index }) => ({
    fundDetails: periodReturns(fund),
    indexDetails: periodReturns(index),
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
  peerReturns: card => [3, 6, 12, 24, 36, 60].map(period => peerReturn(card, period)),
  riskReturnMatrix: ({ scheme, isDebt, fund, random }) =>
    [12, 24, 36, 60].flatMap(period =>
      [scheme.SCM_SCHEME_NAME, ...peers].map((fundName, place) => ({
        fundId: place === 0 ? idOf(scheme) : place,
        fundName,
        period,
        risk: rounded(isDebt ? 1 + random() * 2 : 10 + random() * 9),
        return: rounded(
          returnOver(fund, tradingDays(period)) * (place === 0 ? 1 : 0.6 + random() * 0.8),
        ),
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

/** The fund's return among those of its category, and which fifth of their range it reaches. */
function peerReturn({ fund, peers }: Card, period: number) {
  const [fundReturn = 0, ...returns] = [fund, ...peers].map(rows =>
    returnOver(rows, tradingDays(period)),
  );
  const minimumReturn = Math.min(...returns);
  const maximumReturn = Math.max(...returns);
  const part = (fundReturn - minimumReturn) / (maximumReturn - minimumReturn);
  return {
    ...{ period, fundReturn, minimumReturn, maximumReturn },
    rating: Math.min(1 + Math.floor(5 * part), 5),
  };
}

const periodReturns = (rows: Price[]) => {
  const [year = ''] = rows.at(-1)?.priceDate.split('-') ?? [];
  const over = (months: number) => returnOver(rows, tradingDays(months));
  return {
    name: rows[0]?.instrumentName,
    ytd: returnOver(rows, rows.filter(({ priceDate }) => priceDate.startsWith(year)).length),
    oneMonth: over(1),
    threeMonths: over(3),
    sixMonths: over(6),
    oneYear: over(12),
    twoYears: over(24),
    threeYears: over(36),
    fiveYears: over(60),
    inception: over(66),
  };
};

const lessIsBetter = ['volatility', 'beta'];

const statistic = (statistics: string, fund: number, index: number, rating: number) => ({
  ...{ statistics, fund, index, rating },
  comparison: lessIsBetter.includes(statistics) ? fund < index : fund > index,
});

/** Beside the return, fund and index over two years. */
const statistics: [name: string, fund: number, index: number][] = [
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
