import { getCountryName } from '../core/names';
import type { KnownPassenger, PassengerEntry } from '../core/records';
import { RailData } from '../core/session';

/** The traveller whom the customer is entering. */
export interface TravellerForm {
  /** "KID" is a child of up to four years, who travels without a seat. */
  type: 'ADULT' | 'KID';
  passenger: PassengerEntry;
  /** The customer knows what a berth for a child of five to eleven years costs. */
  isChild: boolean;
  /** That child gets a berth. */
  childBerthFlag: boolean;
  /** What the last check refused. Its field is marked until the customer changes something. */
  fault?: Fault;
}

interface Fault {
  text: string;
  field?: keyof PassengerEntry;
}

const freshPassenger: PassengerEntry = {
  passengerName: '',
  passengerAge: '',
  passengerGender: 'M',
  passengerBerthChoice: 'NC',
  berth: 'No Choice',
  passengerNationality: 'IN',
  country: 'Indian',
  passengerFoodChoice: '',
  snrDiscountOpted: false,
  saveFlag: true,
};

export function freshForm(type: TravellerForm['type'] = 'ADULT'): TravellerForm {
  return { type, passenger: freshPassenger, isChild: false, childBerthFlag: true };
}

/** A traveller whom the back end remembers, as an entry of this booking. */
export function entryOf(known: KnownPassenger): PassengerEntry {
  const hasBerth = hasBerthChoice(known.passengerBerthChoice);
  const berth = hasBerth ? known.passengerBerthChoice : 'NC';
  const nationality = known.passengerNationality || 'IN';
  return {
    ...freshPassenger,
    passengerName: known.passengerName,
    passengerAge: known.passengerAge,
    passengerGender: known.passengerGender,
    passengerBerthChoice: berth,
    berth: RailData.berthsKV[berth] ?? 'No Choice',
    passengerNationality: nationality,
    country: getCountryName(nationality),
    childBerthFlag: hasBerth,
    saveFlag: false,
  };
}

/** The back end writes "no preference" in several ways. */
export function hasBerthChoice(berth?: string): berth is string {
  return Boolean(berth) && berth !== 'NC' && berth !== 'null';
}

const nameFault = 'Please enter name min 3 characters and maximum 16 characters';
const childFare = 'Full fare will be charged if seat/berth is opted for child.';

/** The first thing that is missing or wrong, in the customer's words. */
function faultOf(form: TravellerForm, asksMeal: boolean): Fault | undefined {
  const { passenger, type } = form;
  const { length } = passenger.passengerName;
  const age = ageOf(passenger);
  const missing = (field: keyof PassengerEntry, text: string) => ({ field, text });
  if (length < 3 || length > 16) return missing('passengerName', nameFault);
  if (type === 'KID') {
    return age >= 1 && age <= 4
      ? undefined
      : missing('passengerAge', 'Please enter age, less than 5');
  }
  if (!(age >= 5 && age <= 125))
    return missing('passengerAge', 'Please enter age between 5 and 125');
  if (isSchoolChild(passenger) && form.childBerthFlag && !form.isChild) return { text: childFare };
  if (needsBerth(form) && !passenger.passengerBerthChoice)
    return missing('berth', 'Please select berth');
  if (!passenger.country) return missing('country', 'Please select country');
  if (asksMeal && !passenger.passengerFoodChoice) {
    return missing('passengerFoodChoice', 'Please select meal preference');
  }
  return undefined;
}

export type CheckedForm =
  { ok: true; passenger: PassengerEntry } | { ok: false; text: string; form: TravellerForm };

/** The traveller when the form is complete. The notice about a child's fare is given once. */
export function checkForm(form: TravellerForm, asksMeal: boolean): CheckedForm {
  const fault = faultOf(form, asksMeal);
  if (fault) {
    const isChild = form.isChild || fault.text === childFare;
    return { ok: false, text: fault.text, form: { ...form, isChild, fault } };
  }
  if (!isSchoolChild(form.passenger)) return { ok: true, passenger: form.passenger };
  const { childBerthFlag } = form;
  const { passengerBerthChoice, ...withoutBerth } = form.passenger;
  const passenger = childBerthFlag ? form.passenger : withoutBerth;
  return { ok: true, passenger: { ...passenger, childBerthFlag } };
}

/** The customer has finished typing the age: a child's fare has to be explained. */
export function endAge(form: TravellerForm): { form: TravellerForm; notice?: string } {
  const isChild = form.type === 'ADULT' && isSchoolChild(form.passenger);
  return { form: { ...form, isChild }, notice: isChild ? childFare : undefined };
}

/** Gives the child a berth or takes it away; the latter has to be explained. */
export function toggleChildBerth(form: TravellerForm): { form: TravellerForm; notice?: string } {
  const notice = form.childBerthFlag
    ? 'No berth will be allotted for child and half of the adult fare will be charged.'
    : undefined;
  return { form: { ...form, childBerthFlag: !form.childBerthFlag }, notice };
}

export function needsBerth({ type, passenger, childBerthFlag }: TravellerForm): boolean {
  return type === 'ADULT' && (!isSchoolChild(passenger) || childBerthFlag);
}

export function offersChildBerth({ type, passenger }: TravellerForm): boolean {
  return type === 'ADULT' && isSchoolChild(passenger);
}

const seniorDiscounts = {
  M: { from: 60, text: '40% off on base fare men' },
  F: { from: 58, text: '50% off on base fare women' },
  T: { from: 60, text: '40% off on base fare transgender' },
};

/** What the rail operator takes off for the traveller's age; nothing for the younger. */
export function seniorDiscount({ type, passenger }: TravellerForm): string | undefined {
  const { text } = seniorDiscounts[passenger.passengerGender];
  return type === 'ADULT' && isSenior(passenger) ? text : undefined;
}

export function isSenior(passenger: PassengerEntry): boolean {
  return ageOf(passenger) >= seniorDiscounts[passenger.passengerGender].from;
}

/** Not a number when the text is none, so that every comparison fails. */
function ageOf({ passengerAge }: Pick<PassengerEntry, 'passengerAge'>): number {
  return passengerAge.trim() === '' ? Number.NaN : Number(passengerAge);
}

/** Too small for a seat: travels on the booking of the others. */
export function isInfant(passenger: PassengerEntry): boolean {
  return ageOf(passenger) < 5;
}

/** Pays in full with a berth, and half without one. */
export function isSchoolChild(passenger: PassengerEntry): boolean {
  return !isInfant(passenger) && ageOf(passenger) < 12;
}
