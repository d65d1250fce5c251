import { expect, test } from 'vitest';
import { placeBars } from './bars';
import { pathBetween, pathTween } from './pathTween';
import { scaleOf, ticksOf, tickText } from './scales';
import { pieSlices, sliceAt } from './slices';
import { drawnTurns, pointAt, ringPieces } from './turns';

const rounded = (value: number) => Math.round(value * 100) / 100;

test.each([
  [-1, 0],
  [0, 0],
  [0.4, 0.4],
  [1, 1],
  [1.35, 1.35],
  [2, 2],
  [3.4, 1.4],
  [5, 2],
])('a band of %s turns ends where it should, drawn as %s turns', (turns, drawn) => {
  expect(rounded(drawnTurns(turns))).toBe(drawn);
});

test('the pieces of a ring join, and take its colours from the beginning to the tip', () => {
  const shape = { centre: 100, radius: 80, colors: ['#ff0000', '#0000ff'] };
  const pieces = ringPieces({ ...shape, turns: 0.5 });
  expect(pieces.map(({ start, end }) => [start, end])).toEqual([
    [0, 0.5],
    [0.5, 1],
  ]);
  expect(pieces[0]?.colors[1]).toBe(pieces[1]?.colors[0]);
  const { x, y } = pieces[1]?.to ?? pointAt(0, 0, 0);
  expect([rounded(x), rounded(y)]).toEqual([100, 180]);
  expect(ringPieces({ ...shape, turns: 0 })).toEqual([]);

  // What lies under the second time round shows the first colour alone.
  const [lowest] = ringPieces({ ...shape, turns: 1.5 });
  expect(new Set(lowest?.colors).size).toBe(1);
});

test('a touch on the band finds its slice, also where one is nothing', () => {
  const shape = { centre: 100, inner: 60, outer: 80 };
  const values = [25, 0, 50, 25];
  const at = (turns: number, radius = 70) => sliceAt(pointAt(100, radius, turns), values, shape);
  expect([0.1, 0.3, 0.7, 0.8, 0.99].map(turns => at(turns))).toEqual([0, 2, 2, 3, 3]);
  expect([at(0.1, 20), at(0.1, 110)]).toEqual([-1, -1]);
  const [first] = pieSlices(values, shape);
  expect([rounded(first?.turns ?? 0), rounded(first?.length ?? 0)]).toEqual([0.13, 109.96]);
});

test('a path moves to another of the same shape, and jumps to one of another', () => {
  const way = pathTween('M0,0L10,20', 'M10,-10L10,40');
  expect(pathBetween(way, 0.5)).toBe('M5,-5L10,30');
  expect(pathBetween(pathTween('M0,0L10,20', 'M1,1'), 0)).toBe('M1,1');
});

test('bars of a stack stand on one another, others side by side on the axis', () => {
  const heightOf = scaleOf([0, 10], [100, 0]);
  const bars = [
    { name: 'part', value: 2, color: 'red' },
    { name: 'rest', value: 3, color: 'blue' },
  ];
  const places = (isStacked: boolean) =>
    placeBars(bars, { x: 50, width: 20, isStacked, heightOf }).map(({ x, y }) => [x, y]);
  expect(places(true)).toEqual([
    [50, 80],
    [50, 50],
  ]);
  expect(places(false)).toEqual([
    [40, 80],
    [60, 70],
  ]);
});

test('an axis has its lines evenly between both ends', () => {
  const ticks = ticksOf([0, 45]);
  expect(ticks.map(tick => tickText(tick, { name: 'K', divisor: 1000 }, 1))).toEqual([
    '0.0k',
    '9.0k',
    '18.0k',
    '27.0k',
    '36.0k',
    '45.0k',
  ]);
});
