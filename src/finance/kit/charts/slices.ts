import { arc, type PieArcDatum, pie } from 'd3-shape';
import { type Point, pointAt } from './turns';

export interface Slice {
  path: string;
  /** The same slice as a thin line, from which it grows. */
  seed: string;
  /** The middle of the slice, in the middle of the band. */
  middle: Point;
  /** The middle of the slice, in turns from twelve o'clock. */
  turns: number;
  /** How long the slice is along its band. */
  length: number;
}

export interface SliceShape {
  centre: number;
  inner: number;
  outer: number;
  /** How far the chosen slice stands out on both sides. */
  growth?: number;
  chosen?: number;
}

/** A slice for every value, clockwise from twelve o'clock in the order given. */
export function pieSlices(
  values: readonly number[],
  { centre, inner, outer, growth = 0, chosen }: SliceShape,
): Slice[] {
  const slices = pie<number>()
    .sort(null)
    .value(value => Math.max(value, 0))([...values]);
  const between = (from: number, to: number) =>
    arc<PieArcDatum<number>>().innerRadius(from).outerRadius(to).cornerRadius(2);
  const radius = (inner + outer) / 2;
  return slices.map((slice, index) => {
    const extra = index === chosen ? growth : 0;
    const turns = (slice.startAngle + slice.endAngle) / 4 / Math.PI;
    return {
      path: between(inner - extra, outer + extra)(slice) ?? '',
      seed: between(radius - 2, radius + 2)(slice) ?? '',
      middle: pointAt(centre, radius, turns),
      turns,
      length: (slice.endAngle - slice.startAngle) * radius,
    };
  });
}

/** Which slice lies at a point of the chart; -1 beside the band, where a finger has some room more. */
export function sliceAt(
  { x, y }: Point,
  values: readonly number[],
  { centre, inner, outer }: SliceShape,
): number {
  const distance = Math.hypot(x - centre, y - centre);
  if (distance < inner - 14 || distance > outer + 14) return -1;
  const turns = (Math.atan2(x - centre, centre - y) / 2 / Math.PI + 1) % 1;
  const whole = values.reduce((sum, value) => sum + Math.max(value, 0), 0);
  let end = 0;
  return values.findIndex(value => {
    end += Math.max(value, 0) / whole;
    return turns < end;
  });
}
