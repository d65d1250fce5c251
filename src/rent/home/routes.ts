import type { RentUser } from '../core/session';

/** The role choice, the dashboards and what is reached from them. */
export type HomeRoutes = {
  Home: undefined;
  userDashboard: undefined;
  /** The home of a new customer, until he has a property. */
  WelcomeScreen: undefined;
  userProfile: { user: RentUser };
  merchantEnrollment: undefined;
  DigitalLocker: undefined;
  /** "LNT" lists the topics of tenants and owners together. */
  HelperIndex: { screen?: string } | undefined;
  HelperPage: undefined;
};
