import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationProp,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { returnTo } from '../../common/navigation';
import type { RentRoute, RentRoutes } from './routes';

/** Here the customer's roads begin and end; the way back from here leads to the host. */
export const homes: ReadonlySet<RentRoute> = new Set([
  'WelcomeScreen',
  'userDashboard',
  'NewDashboard',
  'MainContainer',
]);

/** There is one of each: opening it again returns to it. Every other route opens a fresh screen. */
const places: ReadonlySet<RentRoute> = new Set([
  ...homes,
  'Home',
  'Dashboard',
  'LandlordHome',
  'TenantHome',
  'allProperty',
  'PropertyTnt',
  'Manage',
  'ScheduledPayCollect',
]);

type Opening<Name extends RentRoute> = undefined extends RentRoutes[Name]
  ? [name: Name, params?: RentRoutes[Name]]
  : [name: Name, params: RentRoutes[Name]];

export interface RentNavigation {
  open: <Name extends RentRoute>(...opening: Opening<Name>) => void;
  /** The next screen takes the place of this one, so that nothing leads back to what is done with. */
  replace: <Name extends RentRoute>(...opening: Opening<Name>) => void;
  /** One screen back. From the first one there is no way back, and the customer stays. */
  back: () => void;
  /** Shows the page that tells how something ended. Below it lies home, and no form that could do it again. */
  finish: <Name extends RentRoute>(...result: Opening<Name>) => void;
}

/** The one way from a rent screen to the next. */
export function useRentNavigation(): RentNavigation {
  const navigation = useNavigation<NavigationProp<RentRoutes>>();
  return {
    open: (...[name, params]) => openRoute(navigation, name, params),
    replace: (...[name, params]) => navigation.dispatch(StackActions.replace(name, params)),
    // An alert may lead back when the customer has already left.
    back: () => navigation.isFocused() && navigation.canGoBack() && navigation.goBack(),
    finish: (...[name, params]) => endRoad({ name, params }),
  };
}

/** The screens that the customer sees. */
export let rentContainer = createNavigationContainerRef<RentRoutes>();

/** For those of a new start. On Android the former ones go only once these are there, and would take these with them. */
export function newContainer() {
  rentContainer = createNavigationContainerRef<RentRoutes>();
  return rentContainer;
}

/** Where the customer's road began. Nothing leads back to what he has done. */
export function goHome(): void {
  endRoad();
}

export function openHelp(): void {
  openRoute(rentContainer, 'HelperIndex');
}

function endRoad(result?: { name: RentRoute; params?: object }) {
  rentContainer.dispatch(state => {
    const home = state.routes.findLastIndex(({ name }) => homes.has(name as RentRoute));
    const routes = [...state.routes.slice(0, Math.max(home, 0) + 1), ...(result ? [result] : [])];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
  });
}

export function openRoute(
  navigation: Pick<NavigationProp<RentRoutes>, 'dispatch'>,
  name: RentRoute,
  params?: object,
): void {
  if (places.has(name)) returnTo(navigation, name, params);
  else navigation.dispatch(StackActions.push(name, params));
}
