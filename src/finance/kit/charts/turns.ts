import { interpolateColor } from 'react-native-reanimated';

/**
 * Angles on a chart are turns: 0 is at twelve o'clock, 0.25 at three, 1 is back at twelve.
 */
export interface Point {
  x: number;
  y: number;
}

/** The point on a circle around the centre. */
export function pointAt(centre: number, radius: number, turns: number): Point {
  'worklet';
  const angle = 2 * Math.PI * turns;
  return { x: centre + radius * Math.sin(angle), y: centre - radius * Math.cos(angle) };
}

export interface RingShape {
  centre: number;
  /** Of the line in the middle of the band. */
  radius: number;
  /** How far the band runs. Beyond 1 it winds on over itself. */
  turns: number;
  /** Where it begins. */
  from?: number;
  /** Along the way, from the beginning to the tip. */
  colors: readonly string[];
}

export interface RingPiece {
  path: string;
  length: number;
  /** Which part of the whole way it is, from 0 to 1. */
  start: number;
  end: number;
  colors: [start: string, end: string];
  from: Point;
  to: Point;
}

/** Pieces short enough that a straight gradient runs along each. */
const pieceTurns = 0.25;
/** The next piece covers the end of each, so that no seam shows. */
const overlap = 0.002;

/** How far a band is drawn: of one that winds many times only the last time and the rest show. */
export function drawnTurns(turns: number): number {
  if (turns <= 2) return Math.max(turns, 0);
  return 1 + (turns % 1 || 1);
}

/** The band of a ring as pieces to stroke, one after another. */
export function ringPieces({ centre, radius, turns, from = 0, colors }: RingShape): RingPiece[] {
  const way = drawnTurns(turns);
  const count = Math.ceil(way / pieceTurns - 1e-9);
  /** The colours run along the last turn; what lies under it has the first one. */
  const colorAt = (place: number) => {
    const coloured = Math.min(way, 1);
    const share = Math.max(0, (place - way + coloured) / coloured);
    const steps = colors.map((_, index) => index / Math.max(colors.length - 1, 1));
    if (steps.length < 2) return colors[0] ?? 'none';
    return interpolateColor(share, steps, [...colors]) as string;
  };
  return Array.from({ length: count }, (_, index) => {
    const [start, end] = [(way * index) / count, (way * (index + 1)) / count];
    const isLast = index === count - 1;
    const [begin, finish] = [from + start, from + end + (isLast ? 0 : overlap)];
    const [one, other] = [pointAt(centre, radius, begin), pointAt(centre, radius, finish)];
    return {
      path: `M${one.x},${one.y}A${radius},${radius},0,0,1,${other.x},${other.y}`,
      length: 2 * Math.PI * radius * (finish - begin),
      start: start / way,
      end: end / way,
      colors: [colorAt(start), colorAt(end)],
      from: one,
      to: other,
    };
  });
}
