import type { BankAccount, LandlordTenant } from '../core/party';
import type { RentProperty } from '../core/property';
import type { RentUser } from '../core/session';

/** The older screens for the same records: `NewDashboard` and what lies behind it. */
export type ClassicRoutes = {
  NewDashboard: undefined;
  MainContainer: undefined;
  Dashboard: undefined;
  Intro: undefined;
  LandlordHome: undefined;
  TenantHome: undefined;
  Profile: undefined;
  UpdateProfile: { user: RentUser };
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
  Preconfirmation: undefined;
  PayConfirmation: undefined;
  SamplePayment: undefined;
};
