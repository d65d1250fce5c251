import { expect, test } from 'vitest';
import { sessionRecord } from './sessionRecord';

test('what nobody knows yet outlasts a new start of the same customer, and of nobody else', () => {
  const fresh = () => ({ name: '', mayHavePaid: false });
  const { record, restart } = sessionRecord(fresh, { name: 'program' }, ['mayHavePaid']);
  const begin = (customer?: string) => {
    restart(customer);
    const found = { ...record };
    Object.assign(record, { name: 'Asha', mayHavePaid: true });
    return found;
  };
  const known = { name: '', mayHavePaid: true };
  expect(begin('asha')).toEqual(fresh());
  expect(begin('asha')).toEqual(known);
  expect(begin('ravi')).toEqual(fresh());
  expect(begin('asha')).toEqual(fresh());
  expect(begin()).toEqual(fresh());
  expect(begin()).toEqual(fresh());
});
