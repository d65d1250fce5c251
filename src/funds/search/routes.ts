import type { NavigatorScreenParams } from '@react-navigation/native';
import type { DeepLinkTarget } from '../core/deepLinks';

export type SearchRoutes = {
  Funds: DeepLinkTarget | undefined;
  FundFactSheet: { amfiCode?: string };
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
