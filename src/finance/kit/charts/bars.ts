import type { Scale } from './scales';

export interface Bar {
  /** Sets it apart from the other bars of its group. */
  name: string;
  value: number;
  color: string;
}

export interface PlacedBar {
  name: string;
  path: string;
  /** The bar without any height. */
  seed: string;
  color: string;
  /** The middle of its upper edge. */
  x: number;
  y: number;
}

export interface BarLayout {
  /** The middle of the group. */
  x: number;
  width: number;
  /** Puts the bars on top of one another; else they stand side by side. */
  isStacked?: boolean;
  heightOf: Scale;
}

/** The bars of one group; the uppermost of a stack has round corners, like bars that stand alone. */
export function placeBars(bars: readonly Bar[], layout: BarLayout): PlacedBar[] {
  const { x, width, isStacked, heightOf } = layout;
  const last = bars.findLastIndex(({ value }) => value > 0);
  let below = 0;
  return bars.map(({ name, value, color }, index) => {
    const foot = isStacked ? below : 0;
    below += value;
    const left = isStacked ? x - width / 2 : x + (index - bars.length / 2) * width;
    const [bottom, top] = [heightOf(foot), heightOf(foot + value)];
    const radius = !isStacked || index === last ? Math.min(5, width / 2) : 0;
    const floor = heightOf(0);
    return {
      name,
      path: barPath(left, width, bottom, top, radius),
      seed: barPath(left, width, floor, floor, radius),
      color,
      x: left + width / 2,
      y: top,
    };
  });
}

function barPath(left: number, width: number, bottom: number, top: number, corner: number): string {
  const radius = Math.min(corner, bottom - top);
  const right = left + width;
  return `M${left},${bottom}L${left},${top + radius}Q${left},${top},${left + radius},${top}L${right - radius},${top}Q${right},${top},${right},${top + radius}L${right},${bottom}Z`;
}
