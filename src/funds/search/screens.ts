import { onDemand } from '../../common/onDemand';
import type { Screens } from '../navigation/routes';
import { HomeTabs } from './HomeTabs';
import type { SearchDrawerRoutes, SearchRoutes } from './routes';

export const searchScreens: Screens<SearchRoutes> = {
  Funds: onDemand(async () => (await import('./lists/FundsScreen')).FundsScreen),
  FundFactSheet: onDemand(
    async () => (await import('../facts/FundFactSheetScreen')).FundFactSheetScreen,
  ),
  PopularInvestmentStack: onDemand(
    async () => (await import('./popular/PopularInvestmentScreen')).PopularInvestmentScreen,
  ),
};

export const searchDrawerScreens: Screens<SearchDrawerRoutes> = {
  Home: HomeTabs,
  NFO: onDemand(async () => (await import('./offers/NFOScreen')).NFOScreen),
  FAQs: onDemand(async () => (await import('./questions/FAQsScreen')).FAQsScreen),
};
