import { expect, test } from 'vitest';
import { readPassenger } from '../core/records';
import {
  addPassenger,
  closeForm,
  commitForm,
  emptyParty,
  filterDuplicates,
  openForm,
  type Party,
  partyOf,
  removeAdult,
} from './party';
import { endAge, freshForm, toggleChildBerth } from './travellerForm';

const person = (passengerName: string, passengerAge = 34) =>
  readPassenger({
    passengerName,
    passengerAge,
    passengerGender: 'F',
    passengerBerthChoice: 'LB',
    passengerNationality: 'IN',
  });

const typed = (party: Party, passengerName: string, passengerAge: string): Party => {
  const form = party.form ?? freshForm();
  return {
    ...party,
    form: { ...form, passenger: { ...form.passenger, passengerName, passengerAge } },
  };
};

const six = partyOf(
  ['Ann', 'Bea', 'Cat', 'Dee', 'Eve', 'Fay'].map(name => person(name)),
  false,
);
const names = ({ adults, children }: Party) =>
  [...adults, ...children].map(one => one.passengerName);
const tooMany = 'Only 6 passangers are allowed for a booking.';

test('a seventh adult is refused, a small child typed into the form is not', () => {
  expect(commitForm(typed(six, 'Gia', '30'), false)).toMatchObject({ text: tooMany, done: true });
  const child = openForm(six, 'KID', false).party;
  expect(names(commitForm(typed(child, 'Kit', '3'), false).party)).toHaveLength(7);
  expect(addPassenger(six, person('Kit', 3), false)).toEqual({ party: six, text: tooMany });
});

test('nobody is listed twice, however the name is written', () => {
  const once = addPassenger(emptyParty, person('Asha'), false).party;
  expect(addPassenger(once, person('ASHA'), false)).toEqual({ party: once });
  const saved = [person('Asha'), person('asha'), person('Asha', 35)];
  expect(filterDuplicates(saved)).toEqual([saved[0], saved[2]]);
});

test('a complete traveller in the form is listed before a saved one', () => {
  const { party } = addPassenger(typed(emptyParty, 'Rohan', '36'), person('Asha'), false);
  expect(names(party)).toEqual(['Rohan', 'Asha']);
  expect(party.adults.map(({ saveFlag }) => saveFlag)).toEqual([true, false]);
  expect(party.form).toBeUndefined();
});

test('where meals are served a saved traveller enters a fresh form as a copy', () => {
  const saved = person('Asha');
  const { party } = addPassenger(emptyParty, saved, true);
  expect(party.adults).toEqual([]);
  expect(party.form).toMatchObject({ type: 'ADULT', isChild: false });
  expect(party.form?.passenger).toMatchObject({ passengerName: 'Asha', saveFlag: false });
  expect(saved).toEqual(person('Asha'));
});

test('a child without a preference stays in the form until it has its berth, whoever else is added', () => {
  const child = { ...person('Tara', 8), passengerBerthChoice: 'null' };
  const past = partyOf(
    [person('Asha'), child, person('Rohan'), { ...child, passengerAge: '6' }],
    false,
  );
  const again = addPassenger(addPassenger(past, child, false).party, person('Kamla'), false).party;
  expect(names(again)).toEqual(['Asha', 'Rohan', 'Kamla']);
  expect(again.form).toMatchObject({ childBerthFlag: true, passenger: { passengerAge: '8' } });
  const explained = commitForm(again, false);
  expect(explained.text).toContain('Full fare');
  const { party } = commitForm(explained.party, false);
  expect(party.adults.at(-1)).toMatchObject({ passengerName: 'Tara', childBerthFlag: true });
  expect(party.form).toMatchObject({ passenger: { passengerAge: '6' } });
});

test('who is ticked stands in the form, and whoever has a name and an age comes back after him', () => {
  const tick = (party: Party, ...ticked: string[]) =>
    ticked.reduce((current, name) => addPassenger(current, person(name), true).party, party);
  const inTurn = ({ form, waiting }: Party) =>
    [form, ...waiting].map(one => one?.passenger.passengerName);
  const nina = typed(emptyParty, 'Nina', '41');
  expect(inTurn(tick(nina, 'Asha', 'Rohan'))).toEqual(['Rohan', 'Asha', 'Nina']);
  expect(inTurn(tick(nina, 'Asha', 'Rohan', 'Asha'))).toEqual(['Asha', 'Rohan', 'Nina']);
  expect(inTurn(tick(typed(emptyParty, 'Nina', ''), 'Asha'))).toEqual(['Asha']);
  expect(inTurn(closeForm(tick(nina, 'Asha'), true).party)).toEqual(['Nina']);
  // Her fare hasn't been explained.
  const tara = addPassenger(typed(emptyParty, 'Tara', '8'), person('Asha'), false).party;
  expect([names(tara), inTurn(tara)]).toEqual([['Asha'], ['Tara']]);
});

test('a child typed in without a berth is booked once, as typed', () => {
  const { form } = toggleChildBerth(
    endAge(typed(emptyParty, 'Tara', '8').form ?? freshForm()).form,
  );
  const { party } = commitForm({ ...emptyParty, form }, false);
  const saved = { ...person('TARA', 8), passengerGender: 'M', passengerBerthChoice: 'NC' } as const;
  expect(addPassenger(party, saved, false)).toEqual({ party });
  expect(party.adults).toMatchObject([{ passengerName: 'Tara', childBerthFlag: false }]);
});

test('the form stays with its message until it is complete', () => {
  expect(openForm(emptyParty, 'KID', false)).toMatchObject({
    party: { form: { type: 'ADULT' } },
    text: expect.any(String),
  });
  const kid = openForm(six, 'KID', false).party;
  expect(openForm(typed(kid, 'Kit', ''), 'ADULT', false).party.form).toMatchObject({
    type: 'ADULT',
    passenger: { passengerName: 'Kit' },
  });
  expect(closeForm(kid, false).party.form).toBeUndefined();
  expect(closeForm(emptyParty, false).text).toBeTruthy();
});

test('a traveller of a past booking who stays at home makes room for the next one', () => {
  const past = partyOf([person('Asha'), person('Rohan')], true);
  const { party, text } = closeForm(past, true);
  expect(text).toBeUndefined();
  expect(party).toMatchObject({ adults: [], form: { passenger: { passengerName: 'Rohan' } } });
});

test('without any adult the form opens again', () => {
  const one = addPassenger(emptyParty, person('Asha'), false).party;
  expect(removeAdult(one, 0)).toMatchObject({ adults: [], form: { type: 'ADULT' } });
});
