import type { DropdownItem } from './dropdownItem';
import { sumInRupees } from './money';
import { rentSession } from './session';

/** The role on a property: "TNT" rents it, "LRD" owns it. */
export type RentSide = 'TNT' | 'LRD';

/** Monthly, quarterly, half-yearly, yearly; empty where nobody has said. */
export type Frequency = 'MN' | 'QT' | 'HY' | 'YR' | '';

/** A charge beside the rent. The newer screens use the first one only, for maintenance. */
export interface PropertyCharge {
  propertyChargeId: string;
  propertyId: string;
  amount: number;
  name: string;
  displayOrder?: number;
  status: string;
  dueDt: string;
  payFrequency: Frequency;
  isDueDateReq: 'Y' | 'N' | '';
  isFrequenceReq: 'Y' | 'N' | '';
}

/** A property as the server lists it. Days are "YYYY-MM-DD". */
export interface RentProperty {
  propertyId: string;
  rentUserId?: string;
  name: string;
  /** "r" residential, "C" commercial. */
  type: string;
  address: string;
  city: string;
  state: string;
  stateCode?: string;
  pin: string;
  aggrementStartDt?: string;
  aggrementEndDt?: string;
  rentAmount: number;
  dueDt?: string;
  payFrequency: Frequency;
  status?: string;
  userRole: RentSide;
  propertyCharge?: PropertyCharge[] | null;
  /** The day of the last rent payment. */
  lastPaymentDt?: string | null;
}

/** A charge as the forms write it: amounts as typed. */
export interface ChargeEntry
  extends Omit<PropertyCharge, 'amount' | 'displayOrder' | 'payFrequency'> {
  amount: string | number;
  order: string;
  payFrequency: string;
}

/**
 * A property as the forms write it. Charges go out as `additionalCharges` and come back as
 * `propertyCharge`; the role of a new property goes out as `user_role`.
 */
export interface PropertyEntry
  extends Partial<Omit<RentProperty, 'rentAmount' | 'propertyCharge' | 'payFrequency'>> {
  rentAmount: string | number;
  payFrequency?: string;
  additionalCharges: ChargeEntry[];
  user_role?: RentSide;
}

/** The dashboard lists properties as a map by id, every other reply as a list. */
export type PropertyCollection = RentProperty[] | Record<string, RentProperty> | null | undefined;

/** What is due for a period: the rent and the first charge beside it. */
export function rentDue(property: {
  rentAmount?: number | string;
  propertyCharge?: { amount?: number | string }[] | null;
}): number {
  return sumInRupees(property.rentAmount, property.propertyCharge?.[0]?.amount);
}

export function getProperties(collection: PropertyCollection) {
  const properties = listOf(collection);
  return { properties, propertiesDD: properties.map(propertyItem) };
}

/** The properties of the side shown. */
export function getPropertiesByRole(
  collection: PropertyCollection,
  isTenant: boolean,
): RentProperty[] {
  const side: RentSide = isTenant ? 'TNT' : 'LRD';
  return listOf(collection).filter(property => property.userRole === side);
}

/** Who is both tenant and owner sees all properties, everybody else those of the side shown. */
export function getPropertiesByTagging(
  collection: PropertyCollection,
  isTenant: boolean,
): RentProperty[] {
  const { tagging } = rentSession.user;
  if (tagging === 'TNT' || tagging === 'LRD') return getPropertiesByRole(collection, isTenant);
  return listOf(collection);
}

export function getPropertiesDdByRole(
  collection: PropertyCollection,
  isTenant: boolean,
): DropdownItem[] {
  return getPropertiesByRole(collection, isTenant).map(propertyItem);
}

export function getTenantProperties(collection: PropertyCollection): RentProperty[] {
  return getPropertiesByRole(collection, true);
}

export function getLanlordProperties(collection: PropertyCollection): RentProperty[] {
  return getPropertiesByRole(collection, false);
}

export function getProperty(propertyId: string, properties: RentProperty[]): RentProperty[] {
  return properties.filter(property => property.propertyId === propertyId);
}

const frequencyLabels: Record<string, string> = {
  MN: 'Monthly',
  QT: 'Quarterly',
  HY: 'Half Yearly',
};

export function getFrequencyLabelByTag(frequency: string | undefined): string {
  return frequencyLabels[frequency ?? ''] ?? 'Yearly';
}

function listOf(collection: PropertyCollection): RentProperty[] {
  return Object.values(collection ?? {});
}

function propertyItem({ propertyId, name }: RentProperty): DropdownItem {
  return { id: propertyId, name: propertyId, label: name };
}
