import type { MfImageName } from '../../kit/pictures/mfImages';
import type { WayToFunds } from '../waysToFunds';

export interface PopularCategory extends WayToFunds {
  description: string;
  picture: MfImageName;
}

/** Every kind of investment, the most wanted first. */
const popularCategories: [PopularCategory, ...PopularCategory[]] = [
  {
    title: 'Top Rated Funds',
    description: 'A collection of all the top funds',
    picture: 'topRatedIcon',
    funds: { fundType: 'Equity', key: 'topRated' },
  },
  {
    title: 'Equity Funds',
    description: 'For accumulating wealth in long term',
    picture: 'equityIcon',
    funds: { fundType: 'Equity', eventCategory: 'MF_equity_funds' },
  },
  {
    title: 'Debt Funds',
    description: 'Invest in safer and fixed income funds',
    picture: 'debtIcon',
    funds: { fundType: 'Debt', eventCategory: 'MF_debt_funds' },
  },
  {
    title: 'Hybrid Funds',
    description: 'Invest in balance of equity and debt',
    picture: 'hybridIcon',
    funds: { fundType: 'Balanced', isBalanced: true, eventCategory: 'MF_balanced_funds' },
  },
  {
    title: 'Tax Saver Funds (ELSS)',
    description: 'Save upto INR 46,800* in taxes',
    picture: 'taxSaverIcon',
    funds: { category: 'ELSS', eventCategory: 'MF_taxsaver_funds' },
  },
  {
    title: 'Large Cap Funds',
    description: 'Invest in large cap companies',
    picture: 'largeCapIcon',
    funds: { category: 'Large cap', eventCategory: 'MF_largecap_funds' },
  },
  {
    title: 'Mid Cap Funds',
    description: 'Invest in medium size companies',
    picture: 'midCapIcon',
    funds: { category: 'Mid cap', eventCategory: 'MF_midcap_funds' },
  },
  {
    title: 'Small Cap Funds',
    description: 'Invest in small size companies',
    picture: 'smallCapIcon',
    funds: { category: 'Small cap', eventCategory: 'MF_smallcap_funds' },
  },
  {
    title: 'Marivel SIP',
    description: 'Invest small amounts\u00a0periodically',
    picture: 'marivelSipIcon',
    route: 'MarivelSip',
  },
  {
    title: 'Liquid Funds',
    description: 'Invest for better returns than savings',
    picture: 'liquidFundIcon',
    funds: { category: 'Liquid', eventCategory: 'MF_liquid_funds' },
  },
  {
    title: "What's New",
    description: 'Check out new and exciting investment opportunities (NFO)',
    picture: 'newAlertIcon',
    route: 'NFO',
  },
  {
    title: 'Index Funds',
    description: 'Imitates the portfolio of\u00a0an\u00a0index ',
    picture: 'indexIcon',
    funds: { fundType: 'Index', category: 'Index fund', eventCategory: 'MF_index_funds' },
  },
  {
    title: 'Multi Cap Funds',
    description: 'Invest in companies of all sizes',
    picture: 'midCapIcon',
    funds: { category: 'Multi cap', eventCategory: 'MF_multicap_funds' },
  },
];

const investmentSuggestionsTile: PopularCategory = {
  title: 'Investment\nSuggestions',
  description: 'Allow us to help you get started, instantly',
  picture: 'suggestionIcon',
  route: 'RoboAdvisory',
};

/** Non-resident clients get no suggestions. */
export function categoriesFor(clientType: string | undefined): PopularCategory[] {
  if (clientType === 'NRI') return popularCategories;
  const [first, ...others] = popularCategories;
  return [first, investmentSuggestionsTile, ...others];
}
