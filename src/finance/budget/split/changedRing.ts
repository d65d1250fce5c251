import { overspentColors, spentLooks } from '../../analysis/overspentRing';

interface RingLook {
  colors: readonly [start: string, end: string];
  /** The part that the ring leaves open. */
  track: string;
}

/** A changed budget as a part of the proposed one: the further it goes beyond, the darker. */
export function changedRing(ratio: number): RingLook {
  if (ratio === 1) return spentLooks.even;
  if (ratio < 1) return spentLooks.less;
  const { colors, track } = ratio <= 2.2 ? spentLooks.less : spentLooks.more;
  return { colors: overspentColors(ratio, colors[0]), track };
}
