import { afterEach, expect, test, vi } from 'vitest';
import { readReminder } from './records';
import { reminderDateOf, reminderDay } from './reminders';

afterEach(() => {
  vi.useRealTimers();
});

test('a rent has a reminder until its day has passed', () => {
  const reminders = [
    { propertyId: '7', reminderDt: '2024-01-03' },
    { propertyId: '7', reminderDt: '2024-02-21T06:30:00.000Z' },
    { propertyId: '7', reminderDt: '2024-12-01', reminderType: 'Agreement' },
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

test('who lives on after his agreement has ended is reminded on the day that he picks', () => {
  vi.useFakeTimers({ now: new Date('2024-07-03T10:00:00+05:30') });
  const picked = (agreementEnd: string) => reminderDay('2024-08-04', agreementEnd);
  expect([picked('2024-06-30'), picked('2024-07-31')]).toEqual(['2024-08-04', '2024-07-04']);
});
