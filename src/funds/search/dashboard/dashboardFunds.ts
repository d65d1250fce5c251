import { getDashboardFunds, shownReturn } from '../../core/fundLists';
import type { SchemeRecord } from '../../core/records';
import type { ReturnYears } from './returnYears';

/** How many funds each list of the dashboard has. */
const TO_EXPLORE = 5;
const TO_START_WITH = 10;

/** The dashboard's lists, out of all funds that can be bought. */
export function dashboardFunds(found: SchemeRecord[]) {
  const byFiveYears = getDashboardFunds(found, true);
  const rated = getDashboardFunds(byFiveYears.slice(TO_EXPLORE));
  return {
    /** The best five years. */
    toExplore: byFiveYears.slice(0, TO_EXPLORE),
    /** Two of the other rated funds, next to the five with the best three years. */
    topRated: rated.slice(5, 7),
    /** The best three years; of equal ones, the better five years come first. */
    toStartWith: getDashboardFunds(byFiveYears, false, true).slice(0, TO_START_WITH),
  };
}

/** The yearly return in per cent, as the bank has it. */
export const returnOver = (years: ReturnYears, fund: SchemeRecord): string =>
  shownReturn(fund[`SCHEME_RETURNS_${years}_YEAR`]).trim();
