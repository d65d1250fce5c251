import type { RentProperty } from '../core/property';

/** Properties with their landlords and tenants, on the newer screens. */
export type PropertyRoutes = {
  allProperty: undefined;
  PropertyTnt: undefined;
  PropertyDetailsLrd: { rProperties: RentProperty };
  VacantProperty: { rProperties: RentProperty } | undefined;
  /** With `rProperties` it changes that property, else it adds one. */
  AddProperty:
    | {
        rProperties: RentProperty;
        /** The amount of the first charge; empty when there is none. */
        propertyCharge: string;
        /** The `landlordTenantId` of the linked party; empty when there is none. */
        landlordTenant: string;
      }
    | undefined;
  AddTenantRevamp: {
    property: RentProperty;
    /** Set when the form follows the saving of the property. */
    screen?: 'addProperty';
    /** The `landlordTenantId` of the party to change. */
    landlordTenant?: string;
  };
  AddTenant: undefined;
  AllTenantsPage: undefined;
  AddTenantConfirm: undefined;
  PropertyPageLrd: undefined;
};
