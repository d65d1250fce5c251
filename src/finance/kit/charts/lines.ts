import { area, curveMonotoneX, line } from 'd3-shape';
import type { Point } from './turns';

const pathOf = line<Point>(
  ({ x }) => x,
  ({ y }) => y,
).curve(curveMonotoneX);

/** A smooth line through all points; it never swings beyond them. */
export function lineThrough(points: readonly Point[]): string {
  return pathOf(points) ?? '';
}

/** What lies between such a line and a height. */
export function areaUnder(points: readonly Point[], floor: number): string {
  const shape = area<Point>(
    ({ x }) => x,
    floor,
    ({ y }) => y,
  ).curve(curveMonotoneX);
  return shape(points) ?? '';
}
