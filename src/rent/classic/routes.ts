import type { BankAccount, LandlordTenant } from '../core/party';
import type { RentProperty } from '../core/property';
import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';

/** The older screens for the same records, behind `NewDashboard`. */
export type ClassicRoutes = {
  LandlordHome: undefined;
  TenantHome: undefined;
  Profile: undefined;
  UpdateProfile: undefined;
  Enroll: undefined;
  Manage: undefined;
  FormProperty: undefined;
  UpdateProperty: { rProperties: RentProperty };
  FormOwner: undefined;
  UpdateOwner: { ulandlord: LandlordTenant };
  FormTenant: undefined;
  UpdateTenant: { utenant: LandlordTenant };
  FormReminder: undefined;
  ManageAccount: { from: 'FormOwner'; account?: BankAccount; landlordTenantId?: string };
  Locker: undefined;
  FavStatement: undefined;
};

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
