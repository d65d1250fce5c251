import { expect, test } from 'vitest';
import { readUserRecord, typedUserData } from './userData';

test('only a start without a record is the fallback customer; an unreadable one is nobody', () => {
  expect(readUserRecord()).toMatchObject({ userId: 'DEMO01' });
  const unreadable = ['', '{"userId":', 'null', '[]', '"ASHA01"', '{"userId":["ASHA01"]}'];
  for (const userdata of [null, 7, ...unreadable]) expect(readUserRecord(userdata)).toBeUndefined();
});

test('a record keeps all that the host sent; the program reads the texts that it knows', () => {
  const sent = '{"userId":"ASHA01","mobile":9820012345,"FedID":null,"extra":{"kept":true}}';
  const record = readUserRecord(sent) ?? {};
  expect(record).toEqual(JSON.parse(sent));
  const { userId, mobile, FedID, clientID } = typedUserData(record);
  expect([userId, mobile, FedID, clientID]).toEqual(['ASHA01', '9820012345', '', '']);
});
