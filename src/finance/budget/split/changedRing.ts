interface RingLook {
  colors: readonly [start: string, end: string];
  /** The part that the ring leaves open. */
  track: string;
}

const kept: RingLook = {
  colors: ['rgb(255, 146, 90)', 'rgb(250, 74, 52)'],
  track: 'rgb(255, 216, 197)',
};
const below: RingLook = {
  colors: ['rgb(253, 133, 80)', 'rgb(246, 95, 48)'],
  track: 'rgb(253, 189, 155)',
};
const farAbove: RingLook = {
  colors: ['rgb(246, 95, 48)', 'rgb(104, 3, 3)'],
  track: 'rgb(255, 216, 197)',
};

/** Up to so many times the proposed budget, the colour of the ring's tip. */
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

/** A changed budget as a part of the proposed one: the further it goes beyond, the darker. */
export function changedRing(ratio: number): RingLook {
  if (ratio === 1) return kept;
  if (ratio < 1) return below;
  const tip = tips.find(([upTo]) => ratio <= upTo)?.[1];
  if (!tip) return { ...farAbove, colors: [farAbove.colors[1], farAbove.colors[1]] };
  const { colors, track } = ratio <= 2.2 ? below : farAbove;
  return { colors: [colors[0], tip], track };
}
