import type { OrderValidationRecord, PortfolioHolding, SchemeRecord } from '../core/records';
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
  ReportDetail: { reportType: ReportTypeOption };
};

export type PortfolioDrawerRoutes = {
  SystematicTransactions: undefined;
  RiskProfileResult: undefined;
  ReportsScreen: { isDeepLinking?: boolean } | undefined;
  OrderHistory: undefined;
};
