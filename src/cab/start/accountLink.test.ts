import { expect, test } from 'vitest';
import { parseOlaResponse } from './accountLink';

test.each([
  ['#access_token=ab==&token_type=bearer', { access_token: 'ab==', token_type: 'bearer' }],
  ['#state=a%20b&access_token=x%26y', { state: 'a b', access_token: 'x%26y' }],
  ['#access_token=50%', { access_token: '50%' }],
  ['?access_token=1', {}],
])('the operator hands over "%s"', (end, record) => {
  expect(parseOlaResponse(`https://bank.example/linked${end}`)).toEqual(record);
});
