import { dayOf } from '../../common/kolkata';
import { textsOf } from '../../common/reading';
import { dayIn } from './dates';
import {
  type ChargeEntry,
  chargeTexts,
  type PropertyCharge,
  type PropertyEntry,
  type RentProperty,
  type RentSide,
} from './property';

type Place = Pick<RentProperty, 'city' | 'state'>;

/**
 * What the newer form holds of a property: amounts as typed, days as they go out. A day out of a record is a
 * plain one, a picked day comes from `sentDay`.
 */
export interface PropertyForm {
  name: string;
  address: string;
  pin: string;
  rentAmount: string;
  /** Absent when there is none. */
  maintenance?: string;
  dueDt: string;
  aggrementEndDt: string;
}

/** The first charge of a property, as its form shows it. */
export function maintenanceOf({ propertyCharge }: RentProperty): string {
  return String(propertyCharge[0]?.amount || '');
}

/** The agreement of a new property starts today. */
export function newProperty(form: PropertyForm, place: Place, side: RentSide): PropertyEntry {
  return {
    propertyId: '',
    amount: form.maintenance || 0,
    rentAmount: form.rentAmount,
    name: form.name,
    pin: form.pin,
    type: 'r',
    address: form.address,
    city: place.city,
    state: place.state,
    aggrementStartDt: dayOf(),
    aggrementEndDt: form.aggrementEndDt,
    dueDt: form.dueDt,
    payFrequency: '',
    status: '',
    user_role: side,
    stateCode: '',
    additionalCharges: [newCharge(form)],
  };
}

/**
 * What the form doesn't show goes back as it came. So does the start of the agreement: a later one would
 * hide the payments before it.
 */
export function changedProperty(
  form: PropertyForm,
  place: Place,
  stored: RentProperty,
): PropertyEntry {
  const { propertyId, payFrequency } = stored;
  const [first, ...others] = stored.propertyCharge.map(charge =>
    keptCharge(charge, stored, { dueDt: form.dueDt, payFrequency }),
  );
  return {
    additionalCharges: [
      first ? changedCharge(first, form, stored) : { ...newCharge(form), payFrequency, propertyId },
      ...others,
    ],
    address: form.address,
    aggrementEndDt: form.aggrementEndDt,
    aggrementStartDt: stored.aggrementStartDt || dayOf(),
    city: place.city,
    dueDt: form.dueDt,
    isDueDateReq: '',
    isFrequenceReq: '',
    name: form.name,
    payFrequency,
    pin: form.pin,
    propertyChargeId: first?.propertyChargeId ?? '',
    propertyId,
    rentAmount: form.rentAmount,
    state: place.state,
    status: stored.status,
    type: stored.type,
    userRole: stored.userRole,
  };
}

/** Of the first charge the form shows the amount. It may have been named after the property. */
function changedCharge(kept: ChargeEntry, form: PropertyForm, { name }: RentProperty) {
  const isNamesake = kept.name === name;
  return { ...kept, amount: form.maintenance || 0, name: isNamesake ? form.name : kept.name };
}

type DueTimes = Pick<RentProperty, 'dueDt' | 'payFrequency'>;

/**
 * A stored charge as it goes back: also what no form shows of it stays. A new due day or frequency of the property is the
 * charge's, too, unless it has its own.
 */
export function keptCharge(charge: Charge, before: DueTimes, now: DueTimes): ChargeEntry {
  const hasNewDay = dayIn(now.dueDt) !== dayIn(before.dueDt);
  const hasNewFrequency = now.payFrequency !== before.payFrequency;
  const kept = {
    ...charge,
    ...(hasNewDay && !hasOwnDueDate(charge) && { dueDt: now.dueDt }),
    ...(hasNewFrequency && !hasOwnFrequency(charge) && { payFrequency: now.payFrequency }),
  };
  return { ...textsOf(kept, ...chargeTexts), amount: charge.amount || 0 };
}

/** The charge has the property's name, and the amount 0 when there is none. */
function newCharge({ maintenance, name, dueDt }: PropertyForm): ChargeEntry {
  return {
    amount: maintenance || 0,
    name,
    dueDt,
    isDueDateReq: '',
    isFrequenceReq: '',
    payFrequency: '',
    order: '',
    propertyChargeId: '',
    propertyId: '',
    status: '',
  };
}

type Charge = Omit<PropertyCharge, 'amount'> & Pick<ChargeEntry, 'amount'>;

export const hasOwnDueDate = ({ isDueDateReq }: Charge) => isDueDateReq === 'Y';
export const hasOwnFrequency = ({ isFrequenceReq }: Charge) => isFrequenceReq === 'Y';
