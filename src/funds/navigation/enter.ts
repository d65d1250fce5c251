import { returnTo } from '../../common/navigation';
import { type DeepLinkTarget, getDeepLinkingScreen } from '../core/deepLinks';
import { Globals } from '../core/session';
import type { TabRoutes } from '../search/routes';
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

function deepLinkRoutes(target: DeepLinkTarget): Entry[] {
  const { route = '' } = target;
  const params = { ...target, isDeepLinking: true };
  const inside = { screen: route, params };
  if (tabRoutes.includes(route)) {
    return [{ name: 'AppDrawer', params: { screen: 'Home', params: inside } }];
  }
  if (drawerRoutes.includes(route)) return [{ name: 'AppDrawer', params: inside }];
  return [{ name: 'AppDrawer' }, { name: route, params }];
}

/** Returns to the program's home from any of its screens, and shows one of the tabs. */
export function returnToTab(
  navigation: Parameters<typeof returnTo>[0],
  tab: keyof TabRoutes,
): void {
  returnTo(navigation, 'AppDrawer', { screen: 'Home', params: { screen: tab } });
}
