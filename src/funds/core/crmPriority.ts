/** Steps towards an order; the lowest number is the closest to one. */
export const crmPriority = {
  RiskProfile: 10,
  MFDashboard: 9,
  PortfolioSummary: 8,
  TopInvestmentCategory: 7,
  AllInvestmentCategory: 6,
  ViewSuggestedPortfolio: 5,
  InvestMoreButton: 4,
  FundScreen: 3,
  AddToCart: 2,
  BuyNow: 1,
} as const;

export type CrmPriority = (typeof crmPriority)[keyof typeof crmPriority];

export interface CrmScreen {
  name: string;
  priority: CrmPriority;
}

/** The step that the drop-off lead names: the closest to an order, and none once one was placed. */
export function dropOffScreen(crm: { crmScreens: CrmScreen[]; crmOrderPlaced: boolean }) {
  if (crm.crmOrderPlaced) return undefined;
  return [...crm.crmScreens].sort((one, other) => one.priority - other.priority)[0]?.name;
}
