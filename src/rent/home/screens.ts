import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { onceKnown } from '../kit/known';
import type { HomeRoutes } from './routes';

const help = onDemand(() => import('./HelpScreen'), 'HelpScreen');

const dashboard = () => import('./UserDashboardScreen');

export const homeScreens: Screens<HomeRoutes> = {
  Home: onDemand(() => import('./RoleChoiceScreen'), 'RoleChoiceScreen'),
  userDashboard: onDemand(dashboard, 'UserDashboardScreen'),
  WelcomeScreen: onDemand(dashboard, 'NewcomerHomeScreen'),
  userProfile: onDemand(() => import('./ProfileScreen'), 'ProfileScreen'),
  merchantEnrollment: onceKnown(
    () => import('./MerchantEnrolmentScreen'),
    'MerchantEnrolmentScreen',
  ),
  DigitalLocker: onDemand(() => import('./DigitalLockerScreen'), 'DigitalLockerScreen'),
  HelperIndex: help,
  HelperPage: help,
};
