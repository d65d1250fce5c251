import { afterEach, expect, test, vi } from 'vitest';
import { bankReply, stubBank } from './bankStub';
import { endingOf } from './chain';
import { quiet } from './endings';
import { readReminder } from './records';
import { reminderDateOf, reminderSaving } from './reminders';

afterEach(() => {
  vi.useRealTimers();
});

test('a property has a reminder until its day has passed', () => {
  const reminders = [
    { propertyId: '7', reminderDt: '2024-01-03' },
    { propertyId: '7', reminderDt: '2024-02-21T06:30:00.000Z' },
    { propertyId: '8', reminderDt: '2024-12-01' },
  ].map(readReminder);
  for (const [today, day] of [
    ['2024-01-03', '03/01/2024'],
    ['2024-01-04', '21/02/2024'],
    ['2024-02-22', undefined],
  ]) {
    vi.useFakeTimers({ now: new Date(`${today}T10:00:00+05:30`) });
    expect(reminderDateOf('7', reminders)).toBe(day);
  }
});

test('after a lost answer only the reminder for the same day is taken for set', async () => {
  const bank = stubBank();
  const entry = { name: 'Rent', propertyId: '7', reminderType: null };
  const reminders = [{ ...entry, reminderDt: '2024-02-01' }];
  const set = (reminderDt: string, name = 'Rent') =>
    endingOf(
      reminderSaving(
        { ...entry, name, reminderDt },
        { saved: quiet, refused: quiet, unanswered: quiet, tellsOutcome: false },
      ),
    );
  bank.answers = { addReminder: 'busy', getReminders: bankReply({ reminders }) };
  for (const day of ['2024-02-01', '2024-02-08', '2024-02-01', '2024-02-08']) await set(day);
  const sent = bank.bodies.filter((_, index) => bank.sent[index] === 'addReminder');
  expect(sent.map(body => body.reminderDt)).toEqual(['2024-02-01', '2024-02-08', '2024-02-08']);

  // Under another name it may be the one that got lost: the customer looks first.
  await set('2024-02-01');
  bank.sent = [];
  await set('2024-02-01', 'Rent of the flat');
  expect(bank.sent).not.toContain('addReminder');

  // A bank that has none may say so by a code.
  bank.answers.getReminders = bankReply({}, '147');
  await set('2024-02-15');
  bank.sent = [];
  await set('2024-02-15');
  expect(bank.sent).toEqual(['getReminders', 'addReminder', 'getReminders']);
});
