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
  MainContainer: onDemand(() =>
    import('./dashboard/MainContainerScreen').then(file => file.MainContainerScreen),
  ),
  Intro: onDemand(() => import('./dashboard/IntroScreen').then(file => file.IntroScreen)),
  Profile: onDemand(() => profile().then(file => file.RegistrationScreen)),
  UpdateProfile: onDemand(() => profile().then(file => file.ProfileChangeScreen)),
  Enroll: onDemand(() => import('./profile/EnrollScreen').then(file => file.EnrollScreen)),
  Manage: onDemand(() => import('./manage/ManageScreen').then(file => file.ManageScreen)),
  FormProperty: onDemand(() => propertyForm().then(file => file.NewPropertyScreen)),
  UpdateProperty: onDemand(() => propertyForm().then(file => file.StoredPropertyScreen)),
  FormOwner: onDemand(() => partyForm().then(file => file.NewLandlordScreen)),
  UpdateOwner: onDemand(() => partyForm().then(file => file.StoredLandlordScreen)),
  FormTenant: onDemand(() => partyForm().then(file => file.NewTenantScreen)),
  UpdateTenant: onDemand(() => partyForm().then(file => file.StoredTenantScreen)),
  FormReminder: onDemand(() => import('./forms/ReminderScreen').then(file => file.ReminderScreen)),
  ManageAccount: onDemand(() => import('./forms/AccountScreen').then(file => file.AccountScreen)),
  Preconfirmation: onDemand(() => placeholders().then(file => file.PreconfirmationScreen)),
  PayConfirmation: onDemand(() => placeholders().then(file => file.PayConfirmationScreen)),
  SamplePayment: onDemand(() =>
    import('./SamplePaymentScreen').then(file => file.SamplePaymentScreen),
  ),
};
