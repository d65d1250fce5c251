import { frequencyLetterMapping, frequencyMapping } from './frequencies';
import { entriesOf, formatSipDates } from './orderDays';

/** What a fund asks of payments at one frequency. */
export interface Terms {
  /** The frequency's letter; none for a single payment. */
  value: string;
  label: string;
  least?: number;
  most?: number;
  /** How many payments a plan has at least. */
  leastInstalments: number;
  /** The days of the month on which it can start; without them, any. */
  days?: number[];
}

/** How many payments a plan has. */
export interface InstalmentCount {
  label: string;
  value: string | number;
}

/** The plan goes on until it is stopped. */
export const PERPETUAL: InstalmentCount = { label: 'Perpetual', value: '999' };
const MOST_INSTALMENTS = 998;

/** How many payments a plan can have that ends. */
export const instalmentCounts = (least: number): InstalmentCount[] =>
  Array.from({ length: Math.max(0, MOST_INSTALMENTS + 1 - least) }, (_, index) => {
    const value = least + index;
    return { label: String(value), value };
  });

/** The terms of every frequency, from the lists in a scheme's rules: each has an entry for each frequency. */
export function termsByFrequency(lists: {
  frequencies?: string;
  least?: string;
  most?: string;
  instalments?: string;
  days?: string;
}): Terms[] {
  const least = entriesOf(lists.least);
  const most = entriesOf(lists.most);
  const instalments = entriesOf(lists.instalments);
  const days = entriesOf(lists.days, '|');
  return entriesOf(lists.frequencies)
    .map((code, place) => ({
      ...frequencyOf(code),
      least: limitOf(least[place]),
      most: limitOf(most[place]),
      leastInstalments: limitOf(instalments[place]) ?? 1,
      days: formatSipDates(days[place]),
    }))
    .filter(({ value }) => value);
}

/** New fund offers have numbers for the frequencies. */
export function frequencyOf(code: string) {
  const value = frequencyLetterMapping[code] ?? code;
  return { value, label: frequencyMapping[value] ?? value };
}

/** A limit of 0 is none. */
export const limitOf = (value: string | number | undefined) => Number(value) || undefined;
