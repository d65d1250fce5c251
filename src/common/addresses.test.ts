import { expect, test } from 'vitest';
import { isSamePage } from './addresses';

test.each([
  ['https://bank.example/linked#access_token=1', true],
  ['HTTPS://Bank.example/linked?from=operator', true],
  ['https://bank.example:443/linked', true],
  ['https://bank.example:80/linked', false],
  ['https://bank.example/linked/more', false],
  ['https://bank.example.evil.example/linked', false],
  ['https://bank.example@evil.example/linked', false],
  ['https://evil.example/?next=https://bank.example/linked', false],
  ['about:blank', false],
])('"%s" is the page on which linking ends: %s', (address, isEnd) => {
  expect(isSamePage(address, 'https://bank.example/linked')).toBe(isEnd);
});
