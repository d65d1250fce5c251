import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { onceKnown } from '../kit/known';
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
  AddProperty: onDemand(() => import('./PropertyFormScreen').then(file => file.PropertyFormScreen)),
  AddTenantRevamp: onceKnown(
    () => import('./PartyFormScreen').then(file => file.PartyFormScreen),
    ({ route }) => Boolean(route.params.landlordTenant),
  ),
  AddTenant: onDemand(() =>
    import('./previews/AddTenantPreview').then(file => file.AddTenantPreview),
  ),
  AllTenantsPage: onDemand(() =>
    import('./previews/AllTenantsPreview').then(file => file.AllTenantsPreview),
  ),
  AddTenantConfirm: onDemand(() =>
    import('./previews/TenantAddedPreview').then(file => file.TenantAddedPreview),
  ),
  PropertyPageLrd: onDemand(() =>
    import('./previews/PropertyPreview').then(file => file.PropertyPreview),
  ),
};
