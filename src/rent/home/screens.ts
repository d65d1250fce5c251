import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { onceKnown } from '../kit/known';
import type { HomeRoutes } from './routes';

const help = () => import('./HelpScreen').then(file => file.HelpScreen);

const dashboard = () => import('./UserDashboardScreen');

export const homeScreens: Screens<HomeRoutes> = {
  Home: onDemand(() => import('./RoleChoiceScreen').then(file => file.RoleChoiceScreen)),
  userDashboard: onDemand(() => dashboard().then(file => file.UserDashboardScreen)),
  WelcomeScreen: onDemand(() => dashboard().then(file => file.NewcomerHomeScreen)),
  userProfile: onDemand(() => import('./ProfileScreen').then(file => file.ProfileScreen)),
  merchantEnrollment: onceKnown(() =>
    import('./MerchantEnrolmentScreen').then(file => file.MerchantEnrolmentScreen),
  ),
  DigitalLocker: onDemand(() =>
    import('./DigitalLockerScreen').then(file => file.DigitalLockerScreen),
  ),
  HelperIndex: onDemand(help),
  HelperPage: onDemand(help),
};
