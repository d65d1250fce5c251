import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { DrawerNavigationProp } from '@react-navigation/drawer';
import type { CompositeNavigationProp, NavigatorScreenParams } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { BuyingRoutes } from '../buying/routes';
import type { PortfolioDrawerRoutes, PortfolioRoutes } from '../portfolio/routes';
import type { SearchDrawerRoutes, SearchRoutes, TabRoutes } from '../search/routes';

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

/** What a tab of the home gets. */
export interface TabScreenProps {
  navigation: CompositeNavigationProp<
    BottomTabNavigationProp<TabRoutes>,
    CompositeNavigationProp<DrawerNavigationProp<DrawerRoutes>, RootNavigation>
  >;
}

/** What a screen of the side menu gets. */
export interface DrawerScreenProps {
  navigation: CompositeNavigationProp<DrawerNavigationProp<DrawerRoutes>, RootNavigation>;
}

// Each screen knows its own parameters; a table of screens can't name them all.
// biome-ignore lint/suspicious/noExplicitAny: see above
export type Screens<Routes> = { [Route in keyof Routes]: ComponentType<any> };
