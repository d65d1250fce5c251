import { expect, test } from 'vitest';
import { beginsWith } from './addresses';

test.each([
  ['https://bank.example/linked#access_token=1', true],
  ['HTTPS://Bank.example/linked?from=operator', true],
  ['https://bank.example:443/linked', true],
  ['https://bank.example:80/linked', false],
  ['https://bank.example/linked/done#access_token=1', true],
  ['https://bank.example/help?from=/linked', false],
  ['https://bank.example.evil.example/linked', false],
  ['https://bank.example@evil.example/linked', false],
  ['https://evil.example/?next=https://bank.example/linked', false],
])('"%s" is a page on which linking ends: %s', (address, isEnd) => {
  expect(beginsWith(address, 'https://bank.example/linked')).toBe(isEnd);
});

test('without an address to end on, linking does not end as the page opens', () => {
  expect(beginsWith('about:blank', '')).toBe(false);
});
