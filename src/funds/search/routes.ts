import type { NavigatorScreenParams } from '@react-navigation/native';
import type { DeepLinkTarget } from '../core/deepLinks';
import type { WithScreenProps } from '../navigation/routes';

export type SearchRoutes = {
  Funds: DeepLinkTarget | undefined;
  FundFactSheet: WithScreenProps & object;
  PopularInvestmentStack: object | undefined;
};

export type TabRoutes = {
  HomeScreen: undefined;
  MyMF: { isDeepLinking?: boolean } | undefined;
  Reports: undefined;
  PopularInvestment: undefined;
};

export type SearchDrawerRoutes = {
  Home: NavigatorScreenParams<TabRoutes> | undefined;
  NFO: { isDeepLinking?: boolean } | undefined;
  FAQs: undefined;
};
