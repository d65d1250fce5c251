import { expect, test } from 'vitest';
import { getPNROverallStatus, readPnrStatus } from './pnrStatus';

test.each([
  [['CNF', 'WL', 'WL'], 'WL'],
  [['CNF', 'WL', 'WL', 'CNF'], 'WL'],
  [['CNF', 'RAC'], 'CNF'],
  [['CAN', 'CAN', 'RAC/4'], 'RAC/4'],
  [['CAN', 'CAN'], 'CAN'],
  [[], undefined],
])('of the statuses %j the ticket has %s', (statuses, status) => {
  const passengerList = statuses.map(currentStatus => ({ currentStatus }));
  const ticket = readPnrStatus({ passengerList });
  expect(getPNROverallStatus(ticket?.passengerList ?? [])).toBe(status);
});
