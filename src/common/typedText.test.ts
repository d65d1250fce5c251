import { Platform } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { typedText } from './typedText';

afterEach(() => vi.restoreAllMocks());

test.each([
  ['9876543210', '9876543210'],
  ['+91 98765 43210', '9876543210'],
  ['0091-98765-43210', '9876543210'],
  ['919876543210', '9876543210'],
  ['09876543210', '9876543210'],
  ['\u202a+91\u00a098765\u201143210\u202c', '9876543210'],
  ['۰۹۸۷۶۵۴۳۲۱۰', '9876543210'],
  // It begins like a country code, and is whole.
  ['9198765432', '9198765432'],
  // Somebody else's if it were cut.
  ['98765432101', '98765432101'],
  ['91987654321', '91987654321'],
  ['+1 987 654 3210', '+19876543210'],
  ['911234567890', '911234567890'],
  ['+9109876543210', '+9109876543210'],
])('of the mobile number "%s", "%s" is left', (text, number) => {
  expect(typedText(text, 'mobile')).toBe(number);
});

test('a landline is one of ten digits, whatever is dialled before it', () => {
  const written = ['011-23456789', '+91 11 2345 6789', '1123456789'];
  for (const text of written) expect(typedText(text, 'landline')).toBe('1123456789');
  expect(typedText('23456789', 'landline')).toBe('23456789');
});

test.each([
  ['0123 4567 8901 2345 67', '012345678901234567'],
  ['\u200e3098 1122\u20097744\n', '309811227744'],
  ['SBIN 0042', 'SBIN0042'],
  ['०१२३४५६७८९', '0123456789'],
  ['۱۲۵۰٫۵', '1250.5'],
  ['٠٩ ০৯ ੦੯ ૦૯ ୦୯ ௦௯ ౦౯ ೦೯ ൦൯ ᱐᱙ ꯰꯹', '09'.repeat(11)],
  ['5,500', '5,500'],
  ['5,', '5,'],
])('of the number "%s", "%s" is left', (text, number) => {
  expect(typedText(text, 'number')).toBe(number);
});

test.each([
  ['follows the rupees', '5,', '5', '5.'],
  ['follows grouped rupees', '1,234,', '1,234', '1,234.'],
  ['begins', ',', '', '.'],
  ['is in the field when the next digit comes', '1234,5', '1,234.', '1234.5'],
  ['begins, and is still in the field then', ',5', '0.', '.5'],
  ['was put between groups', '1,2345', '1,234', '1,2345'],
  ['is left by the digits behind it', '10,', '100', '10,'],
  ['follows a point', '5.5,', '5.5', '5.5,'],
])('on an iPhone, a comma that %s: "%s" is "%s"', (_, text, shown, number) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  expect(typedText(text, 'number', shown)).toBe(number);
  Object.assign(Platform, { isPad: true });
  expect(typedText(text, 'number', shown)).toBe(text);
  Object.assign(Platform, { isPad: false });
});
