import { onDemand } from '../../common/onDemand';
import type { Screens } from '../navigation/routes';
import { HomeTabs } from './HomeTabs';
import type { SearchDrawerRoutes, SearchRoutes } from './routes';

export const searchScreens: Screens<SearchRoutes> = {
  Funds: onDemand(() => import('./lists/FundsScreen'), 'FundsScreen'),
  FundFactSheet: onDemand(() => import('../facts/FundFactSheetScreen'), 'FundFactSheetScreen'),
  PopularInvestmentStack: onDemand(
    () => import('./popular/PopularInvestmentScreen'),
    'PopularInvestmentScreen',
  ),
};

export const searchDrawerScreens: Screens<SearchDrawerRoutes> = {
  Home: HomeTabs,
  NFO: onDemand(() => import('./offers/NFOScreen'), 'NFOScreen'),
  FAQs: onDemand(() => import('./questions/FAQsScreen'), 'FAQsScreen'),
};
