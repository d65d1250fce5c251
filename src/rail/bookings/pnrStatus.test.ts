import { expect, test } from 'vitest';
import { getMostRepeatedElement } from './pnrStatus';

test.each([
  [['CNF', 'WL', 'WL'], 'WL'],
  [['CNF', 'WL', 'WL', 'CNF'], 'WL'],
  [['CNF', 'RAC'], 'CNF'],
  [[], undefined],
])('of the statuses %j the ticket has %s', (statuses, status) => {
  expect(getMostRepeatedElement(statuses)).toBe(status);
});
