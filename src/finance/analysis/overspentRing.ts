/** A ring of what was spent, beside what there was for it: less, as much, or more. */
export const spentLooks = {
  less: { colors: ['rgb(253, 133, 80)', 'rgb(246, 95, 48)'], track: 'rgb(253, 189, 155)' },
  even: { colors: ['rgb(255, 146, 90)', 'rgb(250, 74, 52)'], track: 'rgb(255, 216, 197)' },
  more: { colors: ['rgb(246, 95, 48)', 'rgb(104, 3, 3)'], track: 'rgb(255, 216, 197)' },
} as const;

/** Up to so many turns, the colour in which an overspent ring ends. */
const tips: [upTo: number, color: string][] = [
  [1.2, 'rgb(233, 87, 44)'],
  [1.4, 'rgb(220, 78, 40)'],
  [1.6, 'rgb(207, 70, 36)'],
  [1.8, 'rgb(194, 62, 32)'],
  [2, 'rgb(181, 53, 28)'],
  [2.2, 'rgb(169, 45, 23)'],
  [2.4, 'rgb(156, 36, 19)'],
  [2.6, 'rgb(143, 28, 15)'],
  [2.8, 'rgb(130, 20, 11)'],
  [2.9, 'rgb(117, 11, 7)'],
  [3.2, 'rgb(115, 10, 6)'],
  [3.4, 'rgb(113, 8, 6)'],
  [3.6, 'rgb(111, 7, 5)'],
  [3.8, 'rgb(108, 6, 4)'],
  [4, 'rgb(106, 4, 4)'],
];

/** The colours of an overspent ring: the further it goes, the darker, and in the end all dark. */
export function overspentColors(turns: number, start: string): [start: string, end: string] {
  const [, darkest] = spentLooks.more.colors;
  const tip = tips.find(([upTo]) => turns <= upTo)?.[1];
  return tip ? [start, tip] : [darkest, darkest];
}
