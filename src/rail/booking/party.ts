import type { KnownPassenger, PassengerEntry } from '../core/records';
import {
  type CheckedForm,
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
  /** Remembered travellers who enter the form one after another, once it is free. */
  waiting: PassengerEntry[];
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
  return { ...withNext(listed(party, checked)), done: true };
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
  return withNext({ party: { ...party, form: undefined } });
}

/**
 * Adds somebody whom the back end remembers. Where meals are served, and for a child without a preference, the
 * form has something to ask first. Only who was typed in incompletely makes room there.
 */
export function addPassenger(party: Party, known: KnownPassenger, asksMeal: boolean): PartyChange {
  const passenger = entryOf(known);
  if (party.adults.length >= mostAdults) return { party, text: tooMany };
  if (isInfant(passenger)) return { party: withInfant(party, passenger) };
  const committed = commitForm(party, asksMeal);
  const before = committed.done ? committed.party : party;
  const form = before.form?.passenger.saveFlag ? undefined : before.form;
  const travellers = [...before.adults, ...(form ? [form.passenger] : []), ...before.waiting];
  if (isListed(travellers, passenger)) return { party };
  if (travellers.length >= mostAdults) return { party, text: tooMany };
  if (asksMeal || (isSchoolChild(passenger) && !passenger.childBerthFlag)) {
    return withNext({ party: { ...before, form, waiting: [...before.waiting, passenger] } });
  }
  return { party: { ...before, form, adults: [...before.adults, passenger] } };
}

/** The travellers of a past booking that is booked again. */
export function partyOf(travellers: KnownPassenger[], asksMeal: boolean): Party {
  return travellers.reduce(
    (party, known) => addPassenger(party, known, asksMeal).party,
    emptyParty,
  );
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

function listed(party: Party, { passenger }: Extract<CheckedForm, { ok: true }>): PartyChange {
  const closed = { ...party, form: undefined };
  if (isInfant(passenger)) return { party: withInfant(closed, passenger) };
  if (party.adults.length >= mostAdults) return { party: closed, text: tooMany };
  if (isListed(party.adults, passenger)) return { party: closed };
  return { party: { ...closed, adults: [...party.adults, passenger] } };
}

function withNext(change: PartyChange): PartyChange {
  const [next, ...waiting] = change.party.waiting;
  if (!next || change.party.form) return change;
  return {
    ...change,
    party: { ...change.party, waiting, form: { ...freshForm(), passenger: next } },
  };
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
