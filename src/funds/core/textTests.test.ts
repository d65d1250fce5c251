import { expect, test } from 'vitest';
import { isAlphabetic, isValidPan } from './textTests';

test('words are letters with one blank between two of them', () => {
  const words = ['Pune', 'New Delhi', 'New  Delhi', ' Pune', 'Pune ', 'Pune1', ''];
  expect(words.filter(isAlphabetic)).toEqual(['Pune', 'New Delhi']);
});

test('a PAN is known by how it ends', () => {
  const numbers = ['ABCPV1234K', 'XXABCPV1234K', 'abcpv1234k', 'ABCPV1234', 'ABCPV1234KX', ''];
  expect(numbers.filter(isValidPan)).toEqual(['ABCPV1234K', 'XXABCPV1234K']);
});
