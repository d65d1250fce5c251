import type { NavigatorScreenParams } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { BuyingRoutes } from '../buying/routes';
import type { PortfolioDrawerRoutes, PortfolioRoutes } from '../portfolio/routes';
import type { SearchDrawerRoutes, SearchRoutes } from '../search/routes';

export type DrawerRoutes = SearchDrawerRoutes & PortfolioDrawerRoutes;

/** The routes of the stack with their parameters. */
export type RootRoutes = {
  LogicalScreen: undefined;
  SelectAccount: undefined;
  AppDrawer: NavigatorScreenParams<DrawerRoutes> | undefined;
  LinkWebView: { url: string };
} & BuyingRoutes &
  SearchRoutes &
  PortfolioRoutes;

export type RootNavigation = StackNavigationProp<RootRoutes>;

/** What a screen of the stack gets. */
export interface FundScreenProps<Route extends keyof RootRoutes> {
  navigation: StackNavigationProp<RootRoutes, Route>;
  route: { params: RootRoutes[Route] };
}

// Each screen knows its own parameters; a table of screens can't name them all.
// biome-ignore lint/suspicious/noExplicitAny: see above
export type Screens<Routes> = { [Route in keyof Routes]: ComponentType<any> };
