import type { KnownPassenger, PassengerEntry } from '../core/records';
import {
  checkForm,
  entryOf,
  freshForm,
  hasBerthChoice,
  isInfant,
  isSchoolChild,
  type TravellerForm,
} from './travellerForm';

/** Everybody who travels on one booking, and whom the customer is entering just now. */
export interface Party {
  /** Five years and more. */
  adults: PassengerEntry[];
  /** Up to four years, without a seat. */
  children: PassengerEntry[];
  /** Open while there is one. */
  form?: TravellerForm;
  /** Those who come into the form one after another, once it is free. */
  waiting: TravellerForm[];
}

/** What an action leaves, and what the customer is told about it. */
export interface PartyChange {
  party: Party;
  text?: string;
}

const mostAdults = 6;
const tooMany = 'Only 6 passangers are allowed for a booking.';

export const emptyParty: Party = { adults: [], children: [], form: freshForm(), waiting: [] };

/**
 * Lists the traveller in the form when he is complete; the next one who waits takes his place. A closed
 * form is done as soon as somebody travels.
 */
export function commitForm(party: Party, asksMeal: boolean): PartyChange & { done: boolean } {
  if (!party.form) return { party, done: party.adults.length > 0 };
  const checked = checkForm(party.form, asksMeal);
  if (!checked.ok) {
    return { party: { ...party, form: checked.form }, text: checked.text, done: false };
  }
  return { ...listed(withForms(party, party.waiting), checked.passenger), done: true };
}

/** Opens an empty form; what the open one holds is listed first, or stays with its message. */
export function openForm(
  party: Party,
  type: TravellerForm['type'],
  asksMeal: boolean,
): PartyChange {
  if (!party.form) return { party: { ...party, form: freshForm(type) } };
  const committed = commitForm(party, asksMeal);
  if (committed.done) {
    const form = committed.party.form ?? freshForm(type);
    return { ...committed, party: { ...committed.party, form } };
  }
  const { form } = committed.party;
  if (!form || type === 'KID') return committed;
  return { ...committed, party: { ...committed.party, form: { ...form, type } } };
}

/** The form can only be closed when somebody travels already, or waits to enter it. */
export function closeForm(party: Party, asksMeal: boolean): PartyChange {
  const others = [...party.adults, ...party.waiting];
  if (others.length === 0) return openForm(party, 'ADULT', asksMeal);
  return { party: withForms(party, party.waiting) };
}

/**
 * Adds somebody whom the back end remembers. When there is something to ask first, a meal or a child's berth, he
 * stands in the form, and who stood there comes back next. Only a form that is hardly begun makes room.
 */
export function addPassenger(party: Party, known: KnownPassenger, asksMeal: boolean): PartyChange {
  const passenger = entryOf(known);
  if (party.adults.length >= mostAdults) return { party, text: tooMany };
  if (isInfant(passenger)) return { party: withInfant(party, passenger) };
  const committed = commitForm(party, asksMeal);
  const before = committed.done ? committed.party : party;
  const forms = formsOf(before).filter(isBegun);
  const own = forms.find(form => adultKey(form.passenger) === adultKey(passenger));
  const others = forms.filter(form => form !== own);
  if (isListed(before.adults, passenger)) return { party };
  if (before.adults.length + others.length >= mostAdults) return { party, text: tooMany };
  if (own || asksMeal || (isSchoolChild(passenger) && !passenger.childBerthFlag)) {
    return { party: withForms(before, [own ?? { ...freshForm(), passenger }, ...others]) };
  }
  return { party: withForms({ ...before, adults: [...before.adults, passenger] }, others) };
}

/** The travellers of a past booking that is booked again, who enter the form in their order. */
export function partyOf(travellers: KnownPassenger[], asksMeal: boolean): Party {
  const party = travellers.reduce(
    (current, known) => addPassenger(current, known, asksMeal).party,
    emptyParty,
  );
  return withForms(party, formsOf(party).reverse());
}

/** Takes an adult away; without any, the form opens for the next. */
export function removeAdult(party: Party, position: number): Party {
  const adults = party.adults.filter((_, index) => index !== position);
  return { ...party, adults, form: party.form ?? (adults.length === 0 ? freshForm() : undefined) };
}

export function removeChild(party: Party, position: number): Party {
  return { ...party, children: party.children.filter((_, index) => index !== position) };
}

/** The saved list may hold one person several times. */
export function filterDuplicates(saved: KnownPassenger[]): KnownPassenger[] {
  const keys = saved.map(known => adultKey(entryOf(known)));
  return saved.filter((_, index) => keys.indexOf(keys[index] ?? '') === index);
}

/** "Asha Verma, F, 34, LB, IN" */
export function describeAdult(passenger: PassengerEntry): string {
  const { passengerName, passengerGender, passengerAge, passengerBerthChoice } = passenger;
  const berth = hasBerthChoice(passengerBerthChoice) ? [passengerBerthChoice] : [];
  return [
    passengerName,
    passengerGender,
    passengerAge,
    ...berth,
    passenger.passengerNationality,
  ].join(', ');
}

export function describeChild(child: PassengerEntry): string {
  return [child.passengerName, child.passengerGender, child.passengerAge].join(', ');
}

function listed(party: Party, passenger: PassengerEntry): PartyChange {
  if (isInfant(passenger)) return { party: withInfant(party, passenger) };
  if (party.adults.length >= mostAdults) return { party, text: tooMany };
  if (isListed(party.adults, passenger)) return { party };
  return { party: { ...party, adults: [...party.adults, passenger] } };
}

/** Who is being entered: the first stands in the form, the others wait. */
function formsOf({ form, waiting }: Party): TravellerForm[] {
  return form ? [form, ...waiting] : [];
}

function withForms(party: Party, [form, ...waiting]: TravellerForm[]): Party {
  return { ...party, form, waiting };
}

function isBegun({ passenger }: TravellerForm): boolean {
  return Boolean(passenger.passengerName && passenger.passengerAge);
}

function withInfant(party: Party, child: PassengerEntry): Party {
  const known = party.children.some(one => childKey(one) === childKey(child));
  return known ? party : { ...party, children: [...party.children, child] };
}

function isListed(adults: PassengerEntry[], passenger: PassengerEntry): boolean {
  return adults.some(one => adultKey(one) === adultKey(passenger));
}

/** Who is described alike is the same, however his name is written. */
function adultKey(passenger: PassengerEntry): string {
  return describeAdult(passenger).toUpperCase();
}

function childKey(child: PassengerEntry): string {
  return describeChild(child).toUpperCase();
}
