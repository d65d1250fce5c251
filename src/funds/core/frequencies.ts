const frequencies = [
  { number: 0, letter: 'D', label: 'Daily' },
  { number: 1, letter: 'W', label: 'Weekly' },
  { number: 4, letter: 'M', label: 'Monthly' },
  { number: 5, letter: 'Q', label: 'Quarterly' },
  { number: 6, letter: 'H', label: 'Half-Yearly' },
  { number: 7, letter: 'Y', label: 'Annual' },
  { number: 8, letter: 'F', label: 'FortNightly' },
  { number: 9, letter: 'I', label: 'Irregular' },
];

type Texts = Record<string | number, string>;

/** Letter to label. */
export const frequencyMapping: Texts = Object.fromEntries(
  frequencies.map(({ letter, label }) => [letter, label]),
);
/** Number to label. */
export const frequencyNumberMapping: Texts = Object.fromEntries(
  frequencies.map(({ number, label }) => [number, label]),
);
/** Number to letter. */
export const frequencyLetterMapping: Texts = Object.fromEntries(
  frequencies.map(({ number, letter }) => [number, letter]),
);
