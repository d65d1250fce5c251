import { afterEach, expect, test, vi } from 'vitest';
import { readReminder } from './records';
import { reminderDateOf } from './reminders';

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
