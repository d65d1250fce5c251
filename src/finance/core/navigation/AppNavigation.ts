import type { NavigationState } from '@react-navigation/native';
import type { ContainerRef } from './backKey';
import { openRoute, type RouteName, type RouteParameters } from './routes';

/** Navigation for code that has no screen; until a container is bound it does nothing. */
export const AppNavigation = {
  navigate<Name extends RouteName>(_name: Name, ..._params: RouteParameters<Name>) {},
  goBack() {},
  resetRoot(_state: NavigationState) {},
  getRootState(): NavigationState | Record<string, never> {
    return {};
  },
};

/** Lets `AppNavigation` move whatever container the reference holds at the time of the call. */
export function setAppNavigation(container: ContainerRef): void {
  AppNavigation.navigate = (name, ...params) => {
    if (container.current) openRoute(container.current, name, ...params);
  };
  AppNavigation.goBack = () => container.current?.goBack();
  AppNavigation.resetRoot = state => container.current?.resetRoot(state);
  AppNavigation.getRootState = () => container.current?.getRootState() ?? {};
}
