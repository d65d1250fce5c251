/** Where a deep link of the host leads, with what the fund list shows there. */
export interface DeepLinkTarget {
  route?: string;
  title?: string;
  fundType?: string;
  category?: string;
  key?: string;
  /** The hybrid funds. */
  isBalanced?: boolean;
  back?: boolean;
  eventLabel?: string;
  eventCategory?: string;
  isDeepLinking?: boolean;
}

const category = (title: string, name: string, event: string): DeepLinkTarget => ({
  route: 'Funds',
  title,
  category: name,
  back: true,
  eventCategory: `MF_${event}_funds`,
});

const targets: Record<string, DeepLinkTarget> = {
  MarivelSIP: { route: 'MarivelSip' },
  NFO: { route: 'NFO' },
  TopRatedFunds: {
    route: 'Funds',
    title: 'Top Rated Funds',
    fundType: 'Equity',
    key: 'topRated',
    eventLabel: 'top_rated_fund',
  },
  EquityFunds: {
    route: 'Funds',
    title: 'Equity Funds',
    fundType: 'Equity',
    eventLabel: 'equity_funds',
    eventCategory: 'MF_equity_funds',
  },
  DebtFunds: {
    route: 'Funds',
    title: 'Debt Funds',
    fundType: 'Debt',
    eventLabel: 'debt_fund',
    eventCategory: 'MF_debt_funds',
  },
  BalancedFunds: {
    route: 'Funds',
    title: 'Hybrid Funds',
    fundType: 'Balanced',
    eventLabel: 'balanced_funds',
    eventCategory: 'MF_equity_funds',
  },
  TaxSaverFunds: category('Tax Saver Funds', 'ELSS', 'taxsaver'),
  LargeCapFunds: category('Large Cap Funds', 'Large cap', 'largecap'),
  MidCapFunds: category('Mid Cap Funds', 'Mid cap', 'midcap'),
  SmallCapFunds: category('Small Cap Funds', 'Small cap', 'smallcap'),
  MultiCapFunds: category('Multi Cap Funds', 'Multi cap', 'multicap'),
  LiquidFunds: category('Liquid Funds', 'Liquid', 'liquid'),
  InvestmentSuggestion: { route: 'Suggestions' },
  MyPortfolio: { route: 'MyMF' },
  Reports: { route: 'ReportsScreen' },
  Cart: { route: 'Cart' },
};

/** The target of a deep-link key; one without a route when the key is unknown. */
export function getDeepLinkingScreen(key: string | undefined): DeepLinkTarget {
  return { ...(Object.hasOwn(targets, key ?? '') ? targets[key ?? ''] : undefined) };
}
