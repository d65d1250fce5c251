import { classicAmountField, classicRemarksField } from './rentEntry';

/** What both classic forms that ask a tenant for rent have in common. */
export const collectForm = {
  side: 'tenants',
  propertyPicker: { label: 'Property Name', placeholder: 'Please select Property Name' },
  partyPicker: { label: 'Collect From', placeholder: 'Please select collect from' },
  amount: classicAmountField,
  remarks: classicRemarksField,
} as const;

/** In the order in which the customer is told. */
export const collectChecks = [
  ['property', 'Please Select property Name'],
  ['own', 'Please Select your vpa'],
  ['party', 'Please Select Tenant'],
  ['amount', 'Please Enter valid rent amount'],
  ['address', 'Please Enter valid vpa'],
  ['unlinked', 'Please select a property which is linked to tenant'],
] as const;
