import { expect, test } from 'vitest';
import { partyEmail, plainEmail } from './emailPatterns';

test('an unfinished e-mail address of any length is judged at once', () => {
  const started = performance.now();
  for (const pattern of [plainEmail, partyEmail]) {
    expect(pattern.test('a.very.long.name.of-somebody@example.com')).toBe(true);
    expect(pattern.test('a'.repeat(5000))).toBe(false);
    expect(pattern.test(`${'a'.repeat(5000)}@${'b'.repeat(5000)}`)).toBe(false);
  }
  expect(performance.now() - started).toBeLessThan(500);
});
