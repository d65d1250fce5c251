import { expect, test } from 'vitest';
import { rentAddress } from '../core/api';
import { cardResultOf } from './cardResult';

const success = rentAddress('success');

test.each([
  [`${success}?payment=7`, 'Success'],
  [rentAddress('failure'), 'Failure'],
  [`${rentAddress('callBack')}/7`, 'Callback'],
  [rentAddress('callback'), undefined],
  ['https://elsewhere.example/rentapp/success', undefined],
  [`https://cards.example/pay?return=${success}`, undefined],
])('the card page at %s has ended with %s', (address, result) => {
  expect(cardResultOf(address)?.event[2]).toBe(result);
});
