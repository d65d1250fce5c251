import { RentApi } from './api';
import type { DropdownItem } from './dropdownItem';
import { sumInRupees } from './money';
import type { ListedPayment } from './payment';
import { getProperties, type RentProperty } from './property';
import { type PropertyPaymentSummary, rentStore } from './store';

/**
 * Brings the store in step after a property was added, changed or deleted. What each has paid is worked out
 * for the records of `summarySource`; without any, the former sums stay.
 */
export function refreshPropertyLists(records: RentProperty[], summarySource: RentProperty[]): void {
  const { dispatch } = rentStore;
  const byId = Object.fromEntries(records.map(record => [record.propertyId, record]));
  dispatch({ type: 'USER_PROPERTIES_DD', payload: getProperties(records).propertiesDD });
  dispatch({ type: 'FORMATTED_PROPERTIES', payload: byId });
  dispatch({ type: 'USER_PROPERTIES', payload: records });
  if (summarySource.length === 0) return;
  const { payments } = rentStore.read().dashboardData;
  const summaries = summarySource.map((record, id) => paymentSummary(record, id, payments));
  dispatch({ type: 'UPDATE_DASHBOARD_DATA_ARR', payload: summaries });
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
 * tells the caller which it was. What was changed meanwhile stays too. A screen may give its picker more than
 * the name.
 */
export async function loadPropertyList(
  itemOf: (property: RentProperty) => DropdownItem = namedItem,
) {
  const former = rentStore.read().properties;
  const answer = await RentApi.getProperties();
  const properties = answer.ended === 'done' ? (answer.body.properties ?? []) : [];
  if (properties.length > 0 && rentStore.read().properties === former) {
    rentStore.dispatch({ type: 'USER_PROPERTIES', payload: properties });
    rentStore.dispatch({ type: 'USER_PROPERTIES_DD', payload: properties.map(itemOf) });
  }
  return answer;
}

function namedItem({ propertyId, name }: RentProperty): DropdownItem {
  return { id: propertyId, name, label: name };
}
