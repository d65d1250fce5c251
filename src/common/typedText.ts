import { type InputModeOptions, type KeyboardTypeOptions, Platform } from 'react-native';

/** What a field takes. A word is a user id or an address; of a number, every digit counts. */
export type Entry = 'text' | 'word' | 'number' | 'mobile' | 'landline';

/** What a keyboard is for. */
const entries: Partial<Record<KeyboardTypeOptions | InputModeOptions, Entry>> = {
  'email-address': 'word',
  email: 'word',
  'number-pad': 'number',
  numeric: 'number',
  'decimal-pad': 'number',
  decimal: 'number',
  'phone-pad': 'mobile',
  tel: 'mobile',
};

export const entryWith = (keyboard: KeyboardTypeOptions | InputModeOptions = 'default'): Entry =>
  entries[keyboard] ?? 'text';

/** A number is never cut, which would make another one of it: a field takes more of it than it accepts. */
export const isNumber = (entry: Entry) => entry !== 'text' && entry !== 'word';

/** What the customer has typed or pasted, as the bank reads it. `shown` is what the field held before. */
export function typedText(text: string, entry: Entry, shown = ''): string {
  // A keyboard puts a blank behind a word that it proposes, and nobody sees it.
  if (!isNumber(entry)) return text.trim();
  const number = plainNumber(text);
  if (entry === 'number') return withPoint(number, shown);
  const dialled = number.replace(/[-\u2010-\u2015]/g, '');
  return indian[entry].exec(dialled)?.[1] ?? dialled;
}

/** Whatever stands before another number belongs to it: that one is refused as it is. */
const indian = {
  mobile: /^(?:(?:\+|00)?91|0)?([6-9]\d{9})$/,
  landline: /^(?:(?:\+|00)?91|0)?([1-9]\d{9})$/,
};

/** The zeros of Arabic, Urdu, and the Indian scripts from Devanagari to Meetei. Their other digits follow. */
const zeros = [
  0x660, 0x6f0, 0x966, 0x9e6, 0xa66, 0xae6, 0xb66, 0xbe6, 0xc66, 0xce6, 0xd66, 0x1c50, 0xabf0,
];

/** Without blanks, and the marks that nobody sees: address books put them around a number. */
function plainNumber(text: string): string {
  return text
    .replace(/[\s\u00ad\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g, '')
    .replace(/\u066b/g, '.')
    .replace(/[^\0-\x7f]/g, sign => {
      const digit = zeros.map(zero => sign.charCodeAt(0) - zero).find(to => to >= 0 && to <= 9);
      return String(digit ?? sign);
    });
}

/**
 * Where the keys for numbers have a comma and no point, the comma stands for it. Other commas part groups of digits, and
 * one of those is the last sign once the digits behind it are deleted. A fast typist's phone may still have the comma in
 * the field when the program shows its point already.
 */
function withPoint(text: string, shown: string): string {
  const comma = text.lastIndexOf(',');
  if (comma < 0 || text.includes('.') || !hasCommaKey()) return text;
  const [before, after] = [text.slice(0, comma), text.slice(comma + 1)];
  const [whole = '', decimals] = shown.split('.');
  const isTyped = digitsOf(before) === digitsOf(whole) && (!after || decimals !== undefined);
  return isTyped ? `${before}.${after}` : text;
}

/** Of the rupees: a field may write a 0 before a point that begins. */
const digitsOf = (text: string) => text.replace(/\D|^0+/g, '');

/** An iPhone shows either of the two, by settings that the engine doesn't know. An iPad has both. */
const hasCommaKey = () =>
  (Platform.OS === 'ios' && !Platform.isPad) || Intl.NumberFormat().format(1.5).includes(',');
