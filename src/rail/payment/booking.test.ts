import { expect, test } from 'vitest';
import { readBookedPassenger } from '../core/records';
import { overallStatus } from './bookingResult';
import { getFormattedTime } from './countdown';
import { paymentFault } from './payingAccounts';

test.each([
  [[], 'CNF'],
  [['CAN'], 'CAN'],
  [['CNF', 'CNF', 'CNF'], 'CNF'],
  [['CNF', 'RAC', 'CNF'], 'RAC'],
  [['GNWL', 'RLWL'], 'GNWL'],
  [['CNF', 'RSWL', 'RSWL'], 'RSWL'],
  [['CAN', 'CAN'], 'CNL'],
])('travellers with %j make the booking %s', (statuses, status) => {
  const passengers = statuses.map(currentStatus => readBookedPassenger({ currentStatus }));
  expect(overallStatus(passengers)).toBe(status);
});

test('the time left is shown to the nearest second', () => {
  expect([599_600, 598_000, 500, 400, 0].map(getFormattedTime)).toEqual([
    '10:00',
    '09:58',
    '00:01',
    '00:00',
    '00:00',
  ]);
});

test.each([
  [undefined, '123456', 'Please select account'],
  [{ accNo: '1', accType: 'SBA' }, '12345', 'Please enter 6 digits otp'],
  [{ accNo: '1', accType: 'SBA' }, '123456', undefined],
])('%j with the code %s can be debited unless: %s', (account, code, fault) => {
  expect(paymentFault(account, code)).toBe(fault);
});
