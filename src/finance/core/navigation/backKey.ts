import type {
  NavigationContainerRef,
  NavigationState,
  PartialState,
} from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import type { PlentoraRoutes } from './routes';

export type ContainerRef = RefObject<NavigationContainerRef<PlentoraRoutes> | null>;

/** Whether the hardware back key leaves the program here, which is the host's business. */
export function canExit(routeName: string): boolean {
  return routeName === 'dashboard';
}

/** The name of the innermost route that shows. */
export function getActiveRouteName(state: NavigationState | PartialState<NavigationState>): string {
  const route = state.routes[state.index ?? 0];
  if (!route) return '';
  return route.state ? getActiveRouteName(route.state) : route.name;
}

/** Goes back a screen at each press of the hardware key, unless `isExit` leaves the press to the host. */
export function useBackButtonHandler(
  container: ContainerRef,
  isExit: (routeName: string) => boolean,
): void {
  const latestTest = useRef(isExit);
  latestTest.current = isExit;

  useEffect(() => {
    function press() {
      const navigation = container.current;
      const state = navigation?.getRootState();
      if (!navigation || !state || latestTest.current(getActiveRouteName(state))) return false;
      if (!navigation.canGoBack()) return false;
      navigation.goBack();
      return true;
    }
    const listener = BackHandler.addEventListener('hardwareBackPress', press);
    return () => listener.remove();
  }, [container]);
}
