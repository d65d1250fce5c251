import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';
import type { PropertyRoutes } from './routes';

export const propertyScreens: Screens<PropertyRoutes> = {
  allProperty: ScreenToCome,
  PropertyTnt: ScreenToCome,
  PropertyDetailsLrd: ScreenToCome,
  VacantProperty: ScreenToCome,
  AddProperty: ScreenToCome,
  AddTenantRevamp: ScreenToCome,
  AddTenant: ScreenToCome,
  AllTenantsPage: ScreenToCome,
  AddTenantConfirm: ScreenToCome,
  PropertyPageLrd: ScreenToCome,
};
