import {
  city,
  distanceOf,
  nearestOn,
  type Point,
  pointOf,
  type Spot,
  type Street,
  spotOf,
} from './city';

interface Crossing {
  spot: Spot;
  ways: { to: Crossing; metres: number }[];
}

/** Drivers rather take the larger streets. */
const haste: Record<Street['kind'], number> = { main: 0.7, road: 0.85, lane: 1 };

/** How fast cars drive here. */
export const metresPerSecond = 20;

const keyOf = ({ east, south }: Spot) => `${Math.round(east)} ${Math.round(south)}`;
const crossings = connected();

function connected(): Map<string, Crossing> {
  const all = new Map<string, Crossing>();
  function crossingAt(spot: Spot): Crossing {
    const key = keyOf(spot);
    const known = all.get(key) ?? { spot, ways: [] };
    all.set(key, known);
    return known;
  }
  for (const { course, kind } of city.streets) {
    for (const [index, spot] of course.slice(1).entries()) {
      const [one, other] = [crossingAt(course[index] ?? spot), crossingAt(spot)];
      const metres = distanceOf(one.spot, other.spot) * haste[kind];
      one.ways.push({ to: other, metres });
      other.ways.push({ to: one, metres });
    }
  }
  return all;
}

/** The way by car along the streets, from where the first point meets a street to where the second does. */
export function routeBetween(from: Point, to: Point): Point[] {
  const [start, end] = [onStreet(spotOf(from)), onStreet(spotOf(to))];
  const isSameBlock = start.ends.every(one => end.ends.includes(one));
  const between = isSameBlock ? [] : crossingsBetween(start, end);
  return [start.spot, ...between, end.spot].map(pointOf);
}

/** Where a spot meets its nearest street, and the crossings on both sides. */
export function onStreet(spot: Spot) {
  const [nearest] = city.streets
    .map(street => ({ street, ...nearestOn(street.course, spot) }))
    .sort((one, other) => one.distance - other.distance);
  if (!nearest) throw new Error('The city has no streets');
  const { street, index } = nearest;
  const ends = street.course
    .slice(index, index + 2)
    .flatMap(end => crossings.get(keyOf(end)) ?? []);
  return { ...nearest, ends };
}

type OnStreet = ReturnType<typeof onStreet>;

/** The shortest way, found from the start outwards. */
function crossingsBetween(start: OnStreet, end: OnStreet): Spot[] {
  const reached = new Map<Crossing, { metres: number; before?: Crossing }>();
  for (const crossing of start.ends) {
    reached.set(crossing, { metres: distanceOf(start.spot, crossing.spot) });
  }
  const open = new Set(start.ends);
  while (open.size > 0) {
    const metresTo = (crossing: Crossing) => reached.get(crossing)?.metres ?? 0;
    const next = [...open].reduce((one, other) => (metresTo(other) < metresTo(one) ? other : one));
    open.delete(next);
    if (end.ends.includes(next)) return wayTo(next, reached);
    for (const { to, metres } of next.ways) {
      const sum = metresTo(next) + metres;
      if (sum >= (reached.get(to)?.metres ?? Number.POSITIVE_INFINITY)) continue;
      reached.set(to, { metres: sum, before: next });
      open.add(to);
    }
  }
  return [];
}

function wayTo(last: Crossing, reached: Map<Crossing, { before?: Crossing }>): Spot[] {
  const way: Spot[] = [];
  for (let at: Crossing | undefined = last; at; at = reached.get(at)?.before) way.unshift(at.spot);
  return way;
}

/** How long a route is, in metres. */
export function lengthOf(route: readonly Point[]): number {
  const spots = route.map(spotOf);
  return spots.reduce((sum, spot, index) => sum + distanceOf(spots[index - 1] ?? spot, spot), 0);
}

/** Where a car is that has driven this part (0 to 1) of a route, and its heading in degrees from north. */
export function placeAlong(route: readonly Point[], part: number): Point & { bearing: number } {
  const spots = route.map(spotOf);
  const stretches = spots
    .slice(1)
    .map((to, index) => ({ from: spots[index] ?? to, to }))
    .map(ends => ({ ...ends, metres: distanceOf(ends.from, ends.to) }))
    .filter(({ metres }) => metres > 1);
  let driven = lengthOf(route) * Math.min(Math.max(part, 0), 1);
  for (const { from, to, metres } of stretches) {
    if (driven <= metres) return placeBetween(from, to, driven / metres);
    driven -= metres;
  }
  const { from, to } = stretches.at(-1) ?? { from: spots[0], to: spots[0] };
  if (!from || !to) throw new Error('A route has two ends');
  return placeBetween(from, to, 1);
}

function placeBetween(from: Spot, to: Spot, share: number): Point & { bearing: number } {
  const [east, south] = [to.east - from.east, to.south - from.south];
  const heading = (Math.atan2(east, -south) * 180) / Math.PI;
  const spot = { east: from.east + share * east, south: from.south + share * south };
  return { ...pointOf(spot), bearing: Math.round(heading + 360) % 360 };
}
