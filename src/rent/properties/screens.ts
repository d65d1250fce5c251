import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { onceKnown } from '../kit/known';
import type { PropertyRoutes } from './routes';

export const propertyScreens: Screens<PropertyRoutes> = {
  allProperty: onDemand(() => import('./OwnerPropertiesScreen'), 'OwnerPropertiesScreen'),
  PropertyTnt: onDemand(() => import('./TenantPropertiesScreen'), 'TenantPropertiesScreen'),
  PropertyDetailsLrd: onDemand(() => import('./PropertyDetailsScreen'), 'PropertyDetailsScreen'),
  VacantProperty: onDemand(() => import('./VacantPropertyScreen'), 'VacantPropertyScreen'),
  AddProperty: onDemand(() => import('./PropertyFormScreen'), 'PropertyFormScreen'),
  AddTenantRevamp: onceKnown(
    () => import('./PartyFormScreen'),
    'PartyFormScreen',
    ({ route }) => Boolean(route.params.landlordTenant),
  ),
  AddTenant: onDemand(() => import('./previews/AddTenantPreview'), 'AddTenantPreview'),
  AllTenantsPage: onDemand(() => import('./previews/AllTenantsPreview'), 'AllTenantsPreview'),
  AddTenantConfirm: onDemand(() => import('./previews/TenantAddedPreview'), 'TenantAddedPreview'),
  PropertyPageLrd: onDemand(() => import('./previews/PropertyPreview'), 'PropertyPreview'),
};
