import {
  figureOf,
  type JsonRecord,
  numberOf,
  recordOf,
  recordReader,
  recordsOf,
  someText,
  textOf,
} from '../../common/reading';

/** What a reader makes of a record; nothing when there is none. */
const optional =
  <Part>(read: (record: JsonRecord) => Part) =>
  (value: unknown): Part | undefined => {
    const record = recordOf(value);
    return record && read(record);
  };

const listOf =
  <Row>(read: (row: JsonRecord) => Row) =>
  (value: unknown): Row[] | undefined =>
    recordsOf(value, read);

const readOverview = recordReader({
  name: someText,
  fundDescription: someText,
  fundNav: figureOf,
  /** Since the day before. */
  percentageChange: figureOf,
  /** In UTC. */
  navDate: someText,
  /** Assets under management, in crores. */
  aum: figureOf,
  /** A level of risk from 1 to 5, or its name. */
  riskometer: figureOf,
  rating: numberOf,
});

const readDetails = recordReader({
  fundManager: someText,
  fundCategory: someText,
  indexName: someText,
  /** YYYY-MM-DD */
  inceptionPriceDate: someText,
  minInvestmentAmountSIP: figureOf,
  minInvestmentAmountLumpSum: figureOf,
  exitRemarks: someText,
  lockinPeriod: figureOf,
  redemptionDays: figureOf,
});

/** The ratios by their names, in the order in which they came. */
function readRatios({ id, ...fields }: JsonRecord): Record<string, string | number> {
  const ratios: Record<string, string | number> = {};
  for (const [name, value] of Object.entries(fields)) {
    const ratio = figureOf(value);
    if (ratio !== undefined) ratios[name] = ratio;
  }
  return ratios;
}

/** How a fund does beside its index. */
export type Outlook = 'better' | 'worse' | undefined;

export type FundStatistic = ReturnType<typeof readStatistic>;
const readStatistic = recordReader({
  statistics: textOf,
  fund: numberOf,
  index: numberOf,
  rating: numberOf,
  comparison: (isBetter): Outlook =>
    isBetter === undefined || isBetter === null ? undefined : isBetter ? 'better' : 'worse',
});

export type Instrument = ReturnType<typeof readInstrument>;
const readInstrument = recordReader({
  name: textOf,
  /** Its asset class. */
  asset: textOf,
  rating: textOf,
  /** In per cent of the fund. */
  weight: figureOf,
});

export type Holdings = ReturnType<typeof readHoldings>;
const readHoldings = recordReader({
  instrumentsArr: value => recordsOf(value, readInstrument) ?? [],
});

export type NavRecord = ReturnType<typeof readNav>;
const readNav = recordReader({ priceDate: textOf, price: numberOf, instrumentName: someText });

export type HistoricalPerformance = ReturnType<typeof readHistory>;
/** Both records hold a name and the returns of the periods, from the year to date to the whole life. */
const readHistory = recordReader({ fundDetails: recordOf, indexDetails: recordOf });

const readRating = recordReader({ ratingName: textOf, weight: numberOf });

export type SectorRecord = ReturnType<typeof readSector>;
const readSector = recordReader({ percentage: numberOf, weight: numberOf });

export type PeerReturn = ReturnType<typeof readPeerReturn>;
/** The returns are in per cent; lowest and highest are those of the category. */
const readPeerReturn = recordReader({
  /** In months, like the other periods below. */
  period: numberOf,
  fundReturn: numberOf,
  minimumReturn: numberOf,
  maximumReturn: numberOf,
  rating: numberOf,
});

export type RiskReturnRecord = ReturnType<typeof readRiskReturn>;
const readRiskReturn = recordReader({
  fundId: figureOf,
  fundName: textOf,
  period: numberOf,
  risk: numberOf,
  return: numberOf,
  aum: numberOf,
});

export type ManagerStatistic = ReturnType<typeof readManagerStatistic>;
const readManagerStatistic = recordReader({
  statisticType: textOf,
  fundPerformance: numberOf,
  indexPerformance: numberOf,
  comparison: (verdict): Outlook =>
    (({ 1: 'better', [-1]: 'worse' }) as Record<string, Outlook>)[textOf(verdict)],
  isPercentage: value => numberOf(value) === 1,
});

export type RollingAlphaRecord = ReturnType<typeof readRollingAlpha>;
const readRollingAlpha = recordReader({
  period: numberOf,
  datetime: textOf,
  alpha: numberOf,
  categoryMax: numberOf,
  categoryMin: numberOf,
});

export type SkillsOverview = ReturnType<typeof readSkills>;
/** In per cent, but for the last. */
const readSkills = recordReader({
  allocation: numberOf,
  selection: numberOf,
  top5AlphaContributors: numberOf,
  top5AlphaDetractors: numberOf,
  rightPicksPercentage: numberOf,
  activeWeight: numberOf,
});

const widgetReaders = {
  fundOverview: optional(readOverview),
  fundDetails: optional(readDetails),
  fundamentalRatios: optional(readRatios),
  riskReturnStatistics: listOf(readStatistic),
  holdings: optional(readHoldings),
  benchmarksNav: listOf(readNav),
  fundNav: listOf(readNav),
  historicalPerformance: optional(readHistory),
  ratingClassification: listOf(readRating),
  sectorConstituents: listOf(readSector),
  peerReturns: listOf(readPeerReturn),
  riskReturnMatrix: listOf(readRiskReturn),
  fundManagerAnalysis: listOf(readManagerStatistic),
  rollingAlpha: listOf(readRollingAlpha),
  skillsOverview: optional(readSkills),
};

/** The parts of which the facts of a fund are made up. */
export type FundCardWidget = keyof typeof widgetReaders;

/** The parts that were asked for, as far as the bank has them. */
export type FundCardData = ReturnType<typeof readFundCard>;
export const readFundCard = recordReader({
  ...widgetReaders,
  /** Under which the fund stands in `riskReturnMatrix`. */
  fundId: figureOf,
});
