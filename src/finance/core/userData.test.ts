import { expect, test } from 'vitest';
import { readUserRecord, typedUserData } from './userData';

test('only a start without a record is the fallback customer', () => {
  expect(readUserRecord()).toMatchObject({ userId: 'DEMO01' });
  for (const unreadable of ['', '{"userId":', 'null', '[]', '"ASHA01"']) {
    expect(readUserRecord(unreadable)).toEqual({});
  }
});

test('a record keeps all that the host sent; the program reads the texts that it knows', () => {
  const record = readUserRecord('{"userId":"ASHA01","mobile":9820012345,"extra":"kept"}');
  expect(record).toEqual({ userId: 'ASHA01', mobile: 9820012345, extra: 'kept' });
  expect(typedUserData(record)).toEqual({ userId: 'ASHA01' });
});
