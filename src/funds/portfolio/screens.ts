import { onDemand } from '../../common/onDemand';
import type { Screens } from '../navigation/routes';
import type { PortfolioDrawerRoutes, PortfolioRoutes } from './routes';

/** In the side menu, and as a tab of the home. */
export const ReportTypesScreen = onDemand(
  async () => (await import('./reports/ReportTypesScreen')).ReportTypesScreen,
);

export const portfolioScreens: Screens<PortfolioRoutes> = {
  RiskProfile: onDemand(
    async () => (await import('./riskProfile/RiskProfileScreen')).RiskProfileScreen,
  ),
  RoboAdvisory: onDemand(
    async () => (await import('./advice/RoboAdvisoryScreen')).RoboAdvisoryScreen,
  ),
  Suggestions: onDemand(async () => (await import('./advice/SuggestionsScreen')).SuggestionsScreen),
  StopTransactions: onDemand(
    async () => (await import('./plans/StopTransactionsScreen')).StopTransactionsScreen,
  ),
  Rebalancing: onDemand(async () => (await import('./advice/RebalancingScreen')).RebalancingScreen),
  Sell: onDemand(async () => (await import('./selling/SellScreen')).SellScreen),
  SWP: onDemand(async () => (await import('./selling/SWPScreen')).SWPScreen),
  STP: onDemand(async () => (await import('./selling/STPScreen')).STPScreen),
  Switch: onDemand(async () => (await import('./selling/SwitchScreen')).SwitchScreen),
  ChoosePeriod: onDemand(
    async () => (await import('./history/ChoosePeriodScreen')).ChoosePeriodScreen,
  ),
  ReportDetail: onDemand(
    async () => (await import('./reports/ReportDetailScreen')).ReportDetailScreen,
  ),
};

export const portfolioDrawerScreens: Screens<PortfolioDrawerRoutes> = {
  SystematicTransactions: onDemand(
    async () => (await import('./plans/SystematicTransactionsScreen')).SystematicTransactionsScreen,
  ),
  RiskProfileResult: onDemand(
    async () => (await import('./riskProfile/RiskProfileResultScreen')).RiskProfileResultScreen,
  ),
  ReportsScreen: ReportTypesScreen,
  OrderHistory: onDemand(
    async () => (await import('./history/OrderHistoryStatusScreen')).OrderHistoryStatusScreen,
  ),
};
