import type { ChartUnit } from '../../core/amounts';

/** Where a value lies on an axis. */
export type Scale = (value: number) => number;

/** A straight scale from one span of values to a span of the screen. */
export function scaleOf(
  [low, high]: readonly [number, number],
  [from, to]: [number, number],
): Scale {
  const span = high - low || 1;
  return value => from + ((value - low) / span) * (to - from);
}

/** The values at which an axis has its lines: both ends and, evenly, between them. */
export function ticksOf([low, high]: readonly [number, number], count = 6): number[] {
  return Array.from({ length: count }, (_, index) => low + ((high - low) * index) / (count - 1));
}

/** Rupees as an axis counts them, as in "2.5l". */
export function tickText(value: number, { name }: ChartUnit, decimals: number): string {
  return `${value.toFixed(decimals)}${name.toLowerCase()}`;
}

/** The same on an axis of bars, whose foot reads "00". */
export function barTickText(value: number, unit: ChartUnit, decimals: number): string {
  return value === 0 ? '00' : tickText(value, unit, decimals);
}
