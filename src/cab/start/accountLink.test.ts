import { expect, test } from 'vitest';
import { readCabAccount } from '../core/records';
import { OlaUtil } from '../core/session';
import { parseOlaResponse, populateScript } from './accountLink';

test.each([
  ['#access_token=ab==&token_type=bearer', { access_token: 'ab==', token_type: 'bearer' }],
  ['#state=a%20b&access_token=x%26y', { state: 'a b', access_token: 'x%26y' }],
  ['#access_token=50%', { access_token: '50%' }],
  ['?access_token=1', {}],
])('the operator hands over "%s"', (end, record) => {
  expect(parseOlaResponse(`https://bank.example/linked${end}`)).toEqual(record);
});

test.each([
  ['https://cabs.example', 1],
  ['https://cabs.example.evil.example', 0],
])('a page of %s is told %i times who the customer is', (origin, times) => {
  OlaUtil.authObj = readCabAccount({ oauthUrl: 'https://Cabs.example/link?user=', olaUserId: '7' });
  const told: unknown[] = [];
  const populateFields = (...values: unknown[]) => told.push(values);
  new Function('location', 'populateFields', populateScript())({ origin }, populateFields);
  expect(told).toHaveLength(times);
});
