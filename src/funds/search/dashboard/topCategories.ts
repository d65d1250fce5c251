/*
 * Builds the tiles of the top categories: five that stay the same and a last one that depends on
 * whether the client is non-resident. Each carries its way to the funds, as a filter or a route,
 * and may add details for the event of a press.
 */
import type { MfImageName } from '../../kit/pictures/mfImages';
import type { WayToFunds } from '../waysToFunds';

export interface TopCategory extends WayToFunds {
  /**
   * Also the key of the tile in TopCategoriesCard, so it must differ within a list. The second
   * Hybrid tile therefore has a picture of its own.
   */
  picture: MfImageName;
  /** What the event of a press says besides the kind of funds. */
  event?: { eventAction?: string; eventLabel?: string };
}

const hybrid = {
  title: 'Hybrid',
  funds: { fundType: 'Balanced', eventCategory: 'MF_balanced_funds' },
};

/**
 * The order here is the order on the screen.
 */
const categories: TopCategory[] = [
  {
    title: 'Equity',
    picture: 'longTermEquityIcon',
    funds: { fundType: 'Equity', eventCategory: 'MF_equity_funds' },
    event: { eventLabel: 'equity_funds' },
  },
  { ...hybrid, picture: 'balancePortfolioIcon' },
  {
    title: 'Index',
    picture: 'indexIcon',
    funds: { fundType: 'Index', category: 'Index fund', eventCategory: 'mutual_fund_sip' },
    event: { eventAction: 'index_category_click', eventLabel: 'top_categories' },
  },
  {
    title: 'Tax Saver (ELSS)',
    picture: 'taxSaveNudgeIcon',
    funds: { category: 'ELSS', eventCategory: 'MF_taxsaver_funds' },
    event: { eventLabel: 'tax_saver_fund' },
  },
  { title: 'NFO', picture: 'nfoIcon', route: 'NFO', event: { eventLabel: "what's_new" } },
];

/**
 * It has no funds, so its press is reported under the dashboard's own category.
 */
const suggestions: TopCategory = {
  title: 'Suggestions',
  picture: 'suggestionIcon',
  route: 'RoboAdvisory',
  event: { eventLabel: 'vorta_suggestions' },
};

/** Non-resident clients get no suggestions, but the hybrid funds a second time. */
export const topCategories = (isNri: boolean): TopCategory[] => [
  ...categories,
  isNri
    ? { ...hybrid, picture: 'hybridIcon', event: { eventLabel: 'balanced_funds' } }
    : suggestions,
];
