import { type Day, dayOf } from '../../common/kolkata';
import { type JsonRecord, recordsOf, textOf, textsOf, wordOf } from '../../common/reading';
import type { DropdownItem } from './dropdownItem';
import { amountOf, amountText, sumInRupees } from './money';
import { rentSession } from './session';

/** The role on a property: "TNT" rents it, "LRD" owns it. */
export type RentSide = 'TNT' | 'LRD';

export function sideOf(value: unknown): RentSide | undefined {
  return wordOf(value, 'TNT', 'LRD');
}

export const chargeTexts = [
  'propertyChargeId',
  'propertyId',
  'name',
  'status',
  'dueDt',
  'payFrequency',
  'isDueDateReq',
  'isFrequenceReq',
] as const;

type ChargeTexts = Record<(typeof chargeTexts)[number], string>;

/**
 * A charge beside the rent. The newer screens use the first one only, for maintenance. "Y" in
 * `isDueDateReq` and `isFrequenceReq`: it has a due date or a frequency of its own.
 */
export interface PropertyCharge extends ChargeTexts {
  amount: number;
}

const propertyTexts = [
  'propertyId',
  'rentUserId',
  'name',
  'type',
  'address',
  'city',
  'state',
  'stateCode',
  'pin',
  'aggrementStartDt',
  'aggrementEndDt',
  'dueDt',
  'payFrequency',
  'status',
  'lastPaymentDt',
] as const;

type PropertyTexts = Record<(typeof propertyTexts)[number], string>;

/**
 * A property as the server lists it. `type` is "r" for residential, "C" for commercial; days are
 * "YYYY-MM-DD", `lastPaymentDt` that of the last rent payment; `payFrequency` is "MN", "QT", "HY" or "YR".
 */
export interface RentProperty extends PropertyTexts {
  /** Absent when the server names neither side. */
  userRole?: RentSide;
  rentAmount: number;
  propertyCharge: PropertyCharge[];
}

export function readProperty(record: JsonRecord): RentProperty {
  return {
    ...record,
    ...textsOf(record, ...propertyTexts),
    // The newer form sends none: its rent is for a month.
    payFrequency: textOf(record.payFrequency) || 'MN',
    userRole: sideOf(record.userRole),
    rentAmount: amountOf(record.rentAmount),
    propertyCharge: recordsOf(record.propertyCharge, readCharge) ?? [],
  };
}

function readCharge(record: JsonRecord): PropertyCharge {
  return { ...record, ...textsOf(record, ...chargeTexts), amount: amountOf(record.amount) };
}

/** A charge as the forms write it: amounts as typed. */
export interface ChargeEntry extends Partial<ChargeTexts> {
  amount: string | number;
  name: string;
  order?: string;
}

/**
 * A property as the forms write it. Charges go out as `additionalCharges` and come back as
 * `propertyCharge`; the role of a new property goes out as `user_role`.
 */
export interface PropertyEntry
  extends Partial<PropertyTexts>,
    Partial<Pick<ChargeTexts, 'propertyChargeId' | 'isDueDateReq' | 'isFrequenceReq'>> {
  userRole?: RentSide;
  rentAmount: string | number;
  /** That of the first charge once more. */
  amount?: string | number;
  additionalCharges: ChargeEntry[];
  user_role?: RentSide;
}

/** The dashboard lists properties as a map by id, every other reply as a list. */
export type PropertyCollection = RentProperty[] | Record<string, RentProperty> | undefined;

/** A property, or a plan for one. */
interface WithRent {
  rentAmount?: number | string;
  propertyCharge?: { amount?: number | string }[];
}

/** What is due for a period: the rent and the first charge beside it. */
export function rentDue(property: WithRent): number {
  return sumInRupees(property.rentAmount, property.propertyCharge?.[0]?.amount);
}

/** The same for the customer. */
export function rentDueText(property: WithRent): string {
  return amountText(rentDue(property));
}

/** The months to pay or to collect for count from here. */
export function collectionDateOf({ lastPaymentDt }: RentProperty): Day {
  return lastPaymentDt || dayOf();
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
