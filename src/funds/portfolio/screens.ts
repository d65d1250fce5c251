import { onDemand } from '../../common/onDemand';
import type { Screens } from '../navigation/routes';
import type { PortfolioDrawerRoutes, PortfolioRoutes } from './routes';

export const portfolioScreens: Screens<PortfolioRoutes> = {
  RiskProfile: onDemand(() => import('./riskProfile/RiskProfileScreen'), 'RiskProfileScreen'),
  RoboAdvisory: onDemand(() => import('./advice/RoboAdvisoryScreen'), 'RoboAdvisoryScreen'),
  Suggestions: onDemand(() => import('./advice/SuggestionsScreen'), 'SuggestionsScreen'),
  StopTransactions: onDemand(
    () => import('./plans/StopTransactionsScreen'),
    'StopTransactionsScreen',
  ),
  Rebalancing: onDemand(() => import('./advice/RebalancingScreen'), 'RebalancingScreen'),
  Sell: onDemand(() => import('./selling/SellScreen'), 'SellScreen'),
  SWP: onDemand(() => import('./selling/SWPScreen'), 'SWPScreen'),
  STP: onDemand(() => import('./selling/STPScreen'), 'STPScreen'),
  Switch: onDemand(() => import('./selling/SwitchScreen'), 'SwitchScreen'),
  ChoosePeriod: onDemand(() => import('./history/ChoosePeriodScreen'), 'ChoosePeriodScreen'),
  ReportDetail: onDemand(() => import('./reports/ReportDetailScreen'), 'ReportDetailScreen'),
};

export const portfolioDrawerScreens: Screens<PortfolioDrawerRoutes> = {
  SystematicTransactions: onDemand(
    () => import('./plans/SystematicTransactionsScreen'),
    'SystematicTransactionsScreen',
  ),
  RiskProfileResult: onDemand(
    () => import('./riskProfile/RiskProfileResultScreen'),
    'RiskProfileResultScreen',
  ),
  ReportsScreen: onDemand(() => import('./reports/ReportTypesScreen'), 'ReportTypesScreen'),
  OrderHistory: onDemand(
    () => import('./history/OrderHistoryStatusScreen'),
    'OrderHistoryStatusScreen',
  ),
};
