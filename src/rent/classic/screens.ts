import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import type { ClassicRoutes } from './routes';
import { tabScreens } from './tabScreens';

const placeholders = () => import('./PlaceholderScreens');
const profile = () => import('./profile/ProfileScreens');
const propertyForm = () => import('./forms/PropertyScreens');
const partyForm = () => import('./forms/PartyScreens');

/**
 * A classic screen stands in the `ClassicPage` of `kit/pages.tsx`, which brings its header, what the arrow and
 * the phone's back key do, and what happens when it opens. The rest is that of the newer screens: its buttons
 * are the page's `footer`, it asks the bank through `core/useChain.tsx`, and what pays, saves or deletes are
 * the same chains with other texts. `PlaceholderScreens.tsx` has the smallest ones.
 */
export const classicScreens: Screens<ClassicRoutes> = {
  ...tabScreens,
  MainContainer: onDemand(() => import('./dashboard/MainContainerScreen'), 'MainContainerScreen'),
  Intro: onDemand(() => import('./dashboard/IntroScreen'), 'IntroScreen'),
  Profile: onDemand(profile, 'RegistrationScreen'),
  UpdateProfile: onDemand(profile, 'ProfileChangeScreen'),
  Enroll: onDemand(() => import('./profile/EnrollScreen'), 'EnrollScreen'),
  Manage: onDemand(() => import('./manage/ManageScreen'), 'ManageScreen'),
  FormProperty: onDemand(propertyForm, 'NewPropertyScreen'),
  UpdateProperty: onDemand(propertyForm, 'StoredPropertyScreen'),
  FormOwner: onDemand(partyForm, 'NewLandlordScreen'),
  UpdateOwner: onDemand(partyForm, 'StoredLandlordScreen'),
  FormTenant: onDemand(partyForm, 'NewTenantScreen'),
  UpdateTenant: onDemand(partyForm, 'StoredTenantScreen'),
  FormReminder: onDemand(() => import('./forms/ReminderScreen'), 'ReminderScreen'),
  ManageAccount: onDemand(() => import('./forms/AccountScreen'), 'AccountScreen'),
  Preconfirmation: onDemand(placeholders, 'PreconfirmationScreen'),
  PayConfirmation: onDemand(placeholders, 'PayConfirmationScreen'),
  SamplePayment: onDemand(() => import('./SamplePaymentScreen'), 'SamplePaymentScreen'),
};
