import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';
import type { ClassicRoutes } from './routes';

export const classicScreens: Screens<ClassicRoutes> = {
  LandlordHome: ScreenToCome,
  TenantHome: ScreenToCome,
  Profile: ScreenToCome,
  UpdateProfile: ScreenToCome,
  Enroll: ScreenToCome,
  Manage: ScreenToCome,
  FormProperty: ScreenToCome,
  UpdateProperty: ScreenToCome,
  FormOwner: ScreenToCome,
  UpdateOwner: ScreenToCome,
  FormTenant: ScreenToCome,
  UpdateTenant: ScreenToCome,
  FormReminder: ScreenToCome,
  ManageAccount: ScreenToCome,
  Locker: ScreenToCome,
  FavStatement: ScreenToCome,
};
