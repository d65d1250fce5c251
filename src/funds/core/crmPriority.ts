/** A step towards an order; the lowest priority is the closest to one. */
export interface CrmScreen {
  name: string;
  priority: number;
}

/** The steps as screens report them and the CRM reads them. */
export const crmPriority = {
  MFDashboard: { name: 'MF Dashboard', priority: 9 },
  PortfolioSummary: { name: 'Portfolio Summary', priority: 8 },
  TopInvestmentCategory: { name: 'Top Investment Category', priority: 7 },
  AllInvestmentCategory: { name: 'All Investment Category', priority: 6 },
  ViewSuggestedPortfolio: { name: 'View Suggested Portfolio', priority: 5 },
  InvestMoreButton: { name: 'Invest More Button', priority: 4 },
  FundScreen: { name: 'Fund Screen', priority: 3 },
  AddToCart: { name: 'Add to Cart', priority: 2 },
  BuyNow: { name: 'Buy Now', priority: 1 },
} satisfies Record<string, CrmScreen>;

/** The step that the drop-off lead names: the closest to an order, and none once one was placed. */
export function dropOffScreen(crm: { crmScreens: CrmScreen[]; crmOrderPlaced: boolean }) {
  if (crm.crmOrderPlaced) return undefined;
  return [...crm.crmScreens].sort((one, other) => one.priority - other.priority)[0]?.name;
}
