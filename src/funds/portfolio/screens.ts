import type { Screens } from '../navigation/routes';
import { screenToCome } from '../navigation/ScreenToCome';
import type { PortfolioDrawerRoutes, PortfolioRoutes } from './routes';

export const portfolioScreens: Screens<PortfolioRoutes> = {
  RiskProfile: screenToCome('Risk profile'),
  RoboAdvisory: screenToCome('Robo advisory'),
  Suggestions: screenToCome('Suggestions'),
  StopTransactions: screenToCome('Stop transactions'),
  Rebalancing: screenToCome('Rebalancing'),
  Sell: screenToCome('Sell'),
  SWP: screenToCome('SWP'),
  STP: screenToCome('STP'),
  Switch: screenToCome('Switch'),
  ReportDetail: screenToCome('Report'),
};

export const portfolioDrawerScreens: Screens<PortfolioDrawerRoutes> = {
  SystematicTransactions: screenToCome('Systematic Transactions'),
  RiskProfileResult: screenToCome('My Risk Profile'),
  ReportsScreen: screenToCome('Reports'),
  OrderHistory: screenToCome('Order History'),
};
