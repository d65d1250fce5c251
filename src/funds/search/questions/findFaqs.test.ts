import { expect, test } from 'vitest';
import { faqs } from './faqs';
import { findFaqs } from './findFaqs';

test('a search looks through the questions for exactly what was typed', () => {
  const count = (text: string, clientType?: string) => findFaqs(clientType, text).length;
  expect([count(''), count('   '), count('', 'NRI')]).toEqual([27, 27, 25]);
  expect(findFaqs('NRI', '')).not.toContain(faqs[5]);
  expect(findFaqs('NRI', 'Ombrevia')).toEqual([]);
  expect(findFaqs(undefined, 'KYC')).toEqual(findFaqs(undefined, 'kyc'));
  expect(count('kyc')).toBe(1);
  // Only in answers.
  expect(count('passport')).toBe(0);
  expect(count('sip ')).toBeLessThan(count('sip'));
});
