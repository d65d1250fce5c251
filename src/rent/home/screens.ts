import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';
import type { HomeRoutes } from './routes';

export const homeScreens: Screens<HomeRoutes> = {
  Home: ScreenToCome,
  userDashboard: ScreenToCome,
  WelcomeScreen: ScreenToCome,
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
