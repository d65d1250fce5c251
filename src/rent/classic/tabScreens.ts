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
  NewDashboard: onDemand(() =>
    import('./dashboard/NewDashboardScreen').then(file => file.NewDashboardScreen),
  ),
  Dashboard: onDemand(() =>
    import('./dashboard/DashboardScreen').then(file => file.DashboardScreen),
  ),
  LandlordHome: onDemand(() => homes().then(file => file.LandlordHomeScreen)),
  TenantHome: onDemand(() => homes().then(file => file.TenantHomeScreen)),
  FavStatement: onDemand(() =>
    import('./statements/FavouritesScreen').then(file => file.FavouritesScreen),
  ),
  Locker: onDemand(() => import('./locker/LockerScreen').then(file => file.LockerScreen)),
};
