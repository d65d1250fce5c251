import { scaleLabel } from '../scaleLabel';

/** Between two ticks, which stand a step of money apart. */
export const tickGap = 48;

/** How high a share is drawn. Small ones keep the room that their words need. */
export function rowHeight(amount: number, step: number, least: number): number {
  return Math.max(least, (amount / step) * tickGap);
}

interface Tick {
  isLong: boolean;
  label: string;
}

/** The ticks of a share from the top, one for each step that it has begun. */
export function rulerTicks(amount: number, step: number, unit: number): Tick[] {
  // What an amount has beyond its paise begins no further step.
  const count = Math.ceil(amount / step - 1e-6);
  return Array.from({ length: Math.max(count, 0) }, (_, index) => {
    const fromBottom = count - index;
    const isLong = fromBottom % 2 === 0;
    return { isLong, label: isLong || index === 0 ? scaleLabel(fromBottom * unit) : '' };
  });
}
