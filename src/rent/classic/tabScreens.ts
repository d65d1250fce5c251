import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import type { ClassicRoutes } from './routes';

const homes = () => import('./HomeScreens');

type TabRoutes = Pick<
  ClassicRoutes,
  'NewDashboard' | 'Dashboard' | 'LandlordHome' | 'TenantHome' | 'FavStatement' | 'Locker'
>;

/** The classic screens that stand by themselves: each is also a tab of `MainContainer`. */
export const tabScreens: Screens<TabRoutes> = {
  NewDashboard: onDemand(() => import('./dashboard/NewDashboardScreen'), 'NewDashboardScreen'),
  Dashboard: onDemand(() => import('./dashboard/DashboardScreen'), 'DashboardScreen'),
  LandlordHome: onDemand(homes, 'LandlordHomeScreen'),
  TenantHome: onDemand(homes, 'TenantHomeScreen'),
  FavStatement: onDemand(() => import('./statements/FavouritesScreen'), 'FavouritesScreen'),
  Locker: onDemand(() => import('./locker/LockerScreen'), 'LockerScreen'),
};
