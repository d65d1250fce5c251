import { dayOf } from '../../common/kolkata';
import type {
  ChargeEntry,
  PropertyCharge,
  PropertyEntry,
  RentProperty,
  RentSide,
} from './property';

/**
 * What the newer form holds of a property: amounts as typed, days as they go out. A day out of a record is a
 * plain one, a picked day comes from `sentDay`.
 */
export interface PropertyForm {
  name: string;
  address: string;
  pin: string;
  city: string;
  state: string;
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
export function newProperty(form: PropertyForm, side: RentSide): PropertyEntry {
  return {
    propertyId: '',
    amount: form.maintenance || 0,
    rentAmount: form.rentAmount,
    name: form.name,
    pin: form.pin,
    type: 'r',
    address: form.address,
    city: form.city,
    state: form.state,
    aggrementStartDt: dayOf(),
    aggrementEndDt: form.aggrementEndDt,
    dueDt: form.dueDt,
    payFrequency: '',
    status: '',
    user_role: side,
    stateCode: '',
    additionalCharges: [maintenanceCharge(form)],
  };
}

/**
 * What the form doesn't show goes back as it came. So does the start of the agreement: a later one would
 * hide the payments before it.
 */
export function changedProperty(form: PropertyForm, stored: RentProperty): PropertyEntry {
  const { propertyId, payFrequency } = stored;
  const [first, ...others] = stored.propertyCharge;
  const propertyChargeId = first?.propertyChargeId ?? '';
  return {
    additionalCharges: [
      { ...maintenanceCharge(form), payFrequency, propertyChargeId, propertyId },
      ...others.map(chargeEntry),
    ],
    address: form.address,
    aggrementEndDt: form.aggrementEndDt,
    aggrementStartDt: stored.aggrementStartDt,
    city: form.city,
    dueDt: form.dueDt,
    isDueDateReq: '',
    isFrequenceReq: '',
    name: form.name,
    payFrequency,
    pin: form.pin,
    propertyChargeId,
    propertyId,
    rentAmount: form.rentAmount,
    state: form.state,
    status: stored.status,
    type: stored.type,
    userRole: stored.userRole,
  };
}

/** The charge has the property's name, and the amount 0 when there is none. */
function maintenanceCharge({ maintenance, name, dueDt }: PropertyForm): ChargeEntry {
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

/** A stored charge as it goes back, changed or not. */
export function chargeEntry(charge: Charge): ChargeEntry {
  const { amount, name, dueDt, payFrequency, propertyChargeId } = charge;
  return {
    amount: amount || 0,
    name,
    ...(hasOwnDueDate(charge) ? { dueDt, isDueDateReq: 'Y' } : { isDueDateReq: 'N' }),
    ...(hasOwnFrequency(charge) ? { payFrequency, isFrequenceReq: 'Y' } : { isFrequenceReq: 'N' }),
    ...(propertyChargeId && { propertyChargeId }),
  };
}
