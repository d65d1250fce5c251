import { type DeepLinkTarget, getDeepLinkingScreen } from '../core/deepLinks';
import { Globals } from '../core/session';
import type { RootNavigation } from './routes';

type Entry = { name: string; params?: object };

/** Routes that lie inside the drawer, and those inside its tabs. */
const drawerRoutes = ['NFO', 'ReportsScreen'];
const tabRoutes = ['MyMF'];

/** Lets the customer in: to the drawer, and to where the host's deep link leads. */
export function enterProgram(navigation: RootNavigation): void {
  const target = getDeepLinkingScreen(Globals.DeepLinking);
  if (target.route) navigateToDeepLinking(target, navigation);
  else navigation.replace('AppDrawer');
}

/** Makes the drawer the first screen, with the target inside it or above it. */
export function navigateToDeepLinking(target: DeepLinkTarget, navigation: RootNavigation): void {
  const routes = deepLinkRoutes(target);
  navigation.reset({ index: routes.length - 1, routes: routes as { name: 'AppDrawer' }[] });
}

export function deepLinkRoutes(target: DeepLinkTarget): Entry[] {
  const { route = '' } = target;
  const params = { ...target, isDeepLinking: true };
  const inside = { screen: route, params };
  if (tabRoutes.includes(route)) {
    return [{ name: 'AppDrawer', params: { screen: 'Home', params: inside } }];
  }
  if (drawerRoutes.includes(route)) return [{ name: 'AppDrawer', params: inside }];
  return [{ name: 'AppDrawer' }, { name: route, params }];
}
