import { RentApi } from './api';
import { dashboard } from './dashboard';
import type { DropdownItem } from './dropdownItem';
import { sumInRupees } from './money';
import type { ListedPayment } from './payment';
import { getProperties, getProperty, type RentProperty } from './property';
import { type PropertyPaymentSummary, rentStore } from './store';

/**
 * Brings the store in step after a property was added, changed or deleted. What each has paid is worked out
 * for the records of `summarySource`; without any, the former sums stay.
 */
export function refreshPropertyLists(records: RentProperty[], summarySource: RentProperty[]): void {
  dashboard.changed(() => {
    const { dispatch } = rentStore;
    const byId = Object.fromEntries(records.map(record => [record.propertyId, record]));
    dispatch({ type: 'USER_PROPERTIES_DD', payload: getProperties(records).propertiesDD });
    dispatch({ type: 'FORMATTED_PROPERTIES', payload: byId });
    dispatch({ type: 'USER_PROPERTIES', payload: records });
    if (summarySource.length === 0) return;
    const { payments } = rentStore.read().dashboardData;
    const summaries = summarySource.map((record, id) => paymentSummary(record, id, payments));
    dispatch({ type: 'UPDATE_DASHBOARD_DATA_ARR', payload: summaries });
  });
}

/** A property as the bank has it now; once it is gone, as it was. */
export function storedProperty(property: RentProperty): RentProperty {
  return getProperty(property.propertyId, rentStore.read().properties)[0] ?? property;
}

/** Payments name their property; the last one counts. */
function paymentSummary(
  { name, rentAmount }: RentProperty,
  id: number,
  payments: ListedPayment[] = [],
): PropertyPaymentSummary {
  const paidAmount = payments.findLast(({ propertyName }) => propertyName === name)?.amount ?? 0;
  const unpaidAmount = sumInRupees(rentAmount, -paidAmount);
  return { id, name, paidAmount, unpaidAmount, totalAmount: rentAmount };
}

/**
 * Loads the properties of both sides. An empty list, like a failure, leaves the store as it was; the answer
 * tells the caller which it was. A screen may give its picker more than the name.
 */
export function loadPropertyList(itemOf: (property: RentProperty) => DropdownItem = namedItem) {
  return dashboard.loadPart(RentApi.getProperties, ({ body: { properties = [] } }) => {
    if (properties.length === 0) return;
    rentStore.dispatch({ type: 'USER_PROPERTIES', payload: properties });
    rentStore.dispatch({ type: 'USER_PROPERTIES_DD', payload: properties.map(itemOf) });
  });
}

function namedItem({ propertyId, name }: RentProperty): DropdownItem {
  return { id: propertyId, name, label: name };
}
