import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';
import type { HomeRoutes } from './routes';

export const homeScreens: Screens<HomeRoutes> = {
  Home: onDemand(() => import('./RoleChoiceScreen').then(file => file.RoleChoiceScreen)),
  userDashboard: onDemand(() =>
    import('./UserDashboardScreen').then(file => file.UserDashboardScreen),
  ),
  WelcomeScreen: onDemand(() => import('./WelcomeScreen').then(file => file.WelcomeScreen)),
  userProfile: ScreenToCome,
  merchantEnrollment: ScreenToCome,
  DigitalLocker: ScreenToCome,
  HelperIndex: ScreenToCome,
  HelperPage: ScreenToCome,
  NewDashboard: ScreenToCome,
  MainContainer: ScreenToCome,
  Dashboard: ScreenToCome,
  Intro: ScreenToCome,
};
