import type {
  OrderStatus,
  OrderValidationRecord,
  PortfolioHolding,
  SchemeRecord,
} from '../core/records';
import type { ChosenPeriod, Period } from './period/periods';
import type { ReportTypeOption } from './reports/reportTypes';

export type PortfolioRoutes = {
  RiskProfile: { popOnSave?: boolean; hideBackBtn?: boolean } | undefined;
  RoboAdvisory: { back?: boolean; title?: string } | undefined;
  Suggestions: { isDeepLinking?: boolean } | undefined;
  StopTransactions: { schemeDetails: PortfolioHolding };
  Rebalancing: undefined;
  Sell: { schemeDetails: PortfolioHolding };
  SWP: { schemeDetails: PortfolioHolding; selectedFund: OrderValidationRecord };
  STP: { portfolioDetails: PortfolioHolding; schemeDetails: SchemeRecord };
  Switch: { portfolioDetails: PortfolioHolding; schemeDetails: SchemeRecord };
  ChoosePeriod: { type: OrderStatus; selectedPeriod?: Period };
  ReportDetail: { reportType: ReportTypeOption };
};

export type PortfolioDrawerRoutes = {
  SystematicTransactions: undefined;
  RiskProfileResult: undefined;
  ReportsScreen: { isDeepLinking?: boolean } | undefined;
  /** The tab that is shown, and the periods that were chosen for each. */
  OrderHistory: ({ tab?: OrderStatus } & Partial<Record<OrderStatus, ChosenPeriod>>) | undefined;
};
