import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';
import type { PropertyRoutes } from './routes';

export const propertyScreens: Screens<PropertyRoutes> = {
  allProperty: onDemand(() =>
    import('./OwnerPropertiesScreen').then(file => file.OwnerPropertiesScreen),
  ),
  PropertyTnt: onDemand(() =>
    import('./TenantPropertiesScreen').then(file => file.TenantPropertiesScreen),
  ),
  PropertyDetailsLrd: onDemand(() =>
    import('./PropertyDetailsScreen').then(file => file.PropertyDetailsScreen),
  ),
  VacantProperty: onDemand(() =>
    import('./VacantPropertyScreen').then(file => file.VacantPropertyScreen),
  ),
  AddProperty: ScreenToCome,
  AddTenantRevamp: ScreenToCome,
  AddTenant: ScreenToCome,
  AllTenantsPage: ScreenToCome,
  AddTenantConfirm: ScreenToCome,
  PropertyPageLrd: ScreenToCome,
};
