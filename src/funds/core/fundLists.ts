import type { SchemeRecord } from './records';
import { settings } from './settings';

type Figure =
  | 'SCHEME_RETURNS_1_YEAR'
  | 'SCHEME_RETURNS_3_YEAR'
  | 'SCHEME_RETURNS_5_YEAR'
  | 'ValueResearchRating';

/** The first words of the names of fund houses whose top-rated funds come first. */
export const recommendedAMC = new Set(settings.recommendedFundHouses.split(' '));

/** Funds rated 4 or better: those of the recommended houses first, the best returns on top. */
export function getTopRatedData(schemes: SchemeRecord[]): SchemeRecord[] {
  const rated = highestFirst(schemes.filter(isTopRated), 'SCHEME_RETURNS_3_YEAR');
  return [...rated.filter(isRecommended), ...rated.filter(scheme => !isRecommended(scheme))];
}

/** The dashboard's funds by their five-year or three-year returns; without either, the top-rated. */
export function getDashboardFunds(
  schemes: SchemeRecord[],
  fiveYears = false,
  threeYears = false,
): SchemeRecord[] {
  if (fiveYears) return highestFirst(schemes, 'SCHEME_RETURNS_5_YEAR');
  const shown = threeYears ? schemes : schemes.filter(isTopRated);
  return highestFirst(shown, 'SCHEME_RETURNS_3_YEAR');
}

interface ChartGroup {
  txnamount: string | number;
}

/** The shares of equity and debt in a total, as fractions with two decimals. */
export function formatChartData(
  { Equity, Debt }: { Equity?: ChartGroup[]; Debt?: ChartGroup[] },
  total: number,
) {
  const sum = (rows: ChartGroup[] = []) =>
    rows.reduce((amount, row) => amount + Number(row.txnamount), 0);
  const [equity, debt] = [sum(Equity), sum(Debt)];
  if (Number.isNaN(equity) || Number.isNaN(debt)) return null;
  return { equityPercent: (equity / total).toFixed(2), debtPercent: (debt / total).toFixed(2) };
}

/** Funds that are too young for a return have 0. */
export const shownReturn = (value: SchemeRecord['SCHEME_RETURNS_1_YEAR']) =>
  Number(value) ? `${value}%` : ' - ';

const isTopRated = (scheme: SchemeRecord) => Number(scheme.ValueResearchRating) >= 4;

function isRecommended({ SCM_SCHEME_NAME }: SchemeRecord): boolean {
  const [house = '', ...rest] = SCM_SCHEME_NAME.split(' ');
  return rest.length > 0 && recommendedAMC.has(house);
}

/** The highest figure first. One that is missing counts as 0, the mark of funds that are too young for it. */
export function highestFirst(schemes: SchemeRecord[], figure: Figure): SchemeRecord[] {
  const value = (scheme: SchemeRecord) => Number(scheme[figure]) || 0;
  return [...schemes].sort((one, other) => value(other) - value(one));
}
