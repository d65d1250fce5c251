import { CommonActions, useNavigation } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { AnalysisRoutes } from '../../analysis/routes';
import type { BudgetRoutes } from '../../budget/routes';
import type { DemoRoutes } from '../../demo/routes';
import type { TransactionRoutes } from '../../transactions/routes';

/** Every screen by its route, with the parameters it takes. Each folder of the feature lists its own. */
export type PlentoraRoutes = AnalysisRoutes & TransactionRoutes & BudgetRoutes & DemoRoutes;

export type RouteName = keyof PlentoraRoutes;

export type PlentoraScreenProps<Name extends RouteName> = StackScreenProps<PlentoraRoutes, Name>;

/** The screen of each route of a folder. */
export type Screens<Routes> = {
  [Name in keyof Routes & RouteName]: ComponentType<PlentoraScreenProps<Name>>;
};

export type RouteParameters<Name extends RouteName> = undefined extends PlentoraRoutes[Name]
  ? [params?: PlentoraRoutes[Name]]
  : [params: PlentoraRoutes[Name]];

/**
 * Shows a screen. One that is already on the stack comes back with all that lies above it dropped: new
 * parameters replace its old ones, and without any it keeps its own.
 */
export function openRoute<Name extends RouteName>(
  navigation: { dispatch: (action: ReturnType<typeof CommonActions.navigate>) => void },
  name: Name,
  ...[params]: RouteParameters<Name>
): void {
  const options = { pop: true, merge: params === undefined };
  navigation.dispatch(CommonActions.navigate(name, params, options));
}

/** The same for what no screen hands its navigation: `const openRoute = useOpenRoute()`. */
export function useOpenRoute() {
  const navigation = useNavigation();
  return <Name extends RouteName>(name: Name, ...params: RouteParameters<Name>) =>
    openRoute(navigation, name, ...params);
}
