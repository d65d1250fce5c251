import { expect, test } from 'vitest';
import { readReasons } from '../core/records';
import { getCategoryCancellationReasons } from './cancelReasons';

test.each([
  [{ cancel_reasons: { suv: ['Too late'], mini: ['Other'] } }, 'Too late'],
  [{ cancel_reasons: { suv: [], mini: ['Other'] } }, 'Other'],
  [{ cancel_reasons: { bike: ['Rain'] } }, 'Expected a shorter wait time'],
  [{ status: 'FAILURE' }, 'Expected a shorter wait time'],
])('after %j the first reason for a large cab is "%s"', (reply, reason) => {
  expect(getCategoryCancellationReasons(readReasons(reply), 'suv')[0]).toBe(reason);
});
