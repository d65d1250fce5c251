/**
 * The small city in which cabs drive here: Devnagar. The map server answers from it, the cars follow its
 * streets and the phone's map draws it. Its streets form a grid that is a little bent; a place in the grid
 * is a column from the west and a row from the north.
 */
export interface Point {
  latitude: number;
  longitude: number;
}

/** Metres east and south of the city's north-west corner. */
export interface Spot {
  east: number;
  south: number;
}

type GridPlace = readonly [column: number, row: number];

const corner: Point = { latitude: 22.03, longitude: 77.97 };
const metresOfLatitude = 110_700;
const metresOfLongitude = 103_200;

export function spotOf({ latitude, longitude }: Point): Spot {
  return {
    east: (longitude - corner.longitude) * metresOfLongitude,
    south: (corner.latitude - latitude) * metresOfLatitude,
  };
}

export function pointOf({ east, south }: Spot): Point {
  return {
    latitude: corner.latitude - south / metresOfLatitude,
    longitude: corner.longitude + east / metresOfLongitude,
  };
}

function spotAt([column, row]: GridPlace): Spot {
  return {
    east: 264 * column + 70 * Math.sin(row / 6),
    south: 185 * row - 34 * column + 40 * Math.sin(column / 3),
  };
}

const lastColumn = 24;
const lastRow = 38;

/** Main streets are drawn in yellow, roads wide, lanes narrow and without their name. */
export type StreetKind = 'main' | 'road' | 'lane';

type NamedStreets = Record<number, readonly [name: string, kind: StreetKind]>;

const namedColumns: NamedStreets = {
  2: ['Airport Road', 'road'],
  8: ['Ring Road', 'road'],
  12: ['Lake Road', 'main'],
  15: ['Temple Street', 'road'],
  20: ['Garden Road', 'road'],
};
const namedRows: NamedStreets = {
  3: ['North Road', 'road'],
  8: ['Hill Road', 'road'],
  13: ['Mill Lane', 'road'],
  18: ['College Road', 'main'],
  23: ['Fort Road', 'road'],
  28: ['Station Road', 'road'],
  34: ['South Road', 'road'],
};

const river = {
  name: 'Mahi River',
  width: 300,
  course: [
    [-2, 19],
    [2, 21],
    [5.6, 24],
    [6.9, 28],
    [6.2, 33],
    [6.8, 40],
  ].map(place => spotAt(place as unknown as GridPlace)),
};

interface Ground {
  name: string;
  /** The crossings at its north-west and south-east corner. */
  from: GridPlace;
  to: GridPlace;
}

const parks: Ground[] = [
  { name: 'Rose Garden', from: [9, 9], to: [12, 12] },
  { name: 'Town Square', from: [10, 16], to: [11, 18] },
  { name: 'Lotus Park', from: [14, 17], to: [18, 22] },
  { name: 'City Zoo', from: [17, 4], to: [20, 8] },
  { name: 'Race Course', from: [3, 5], to: [6, 9] },
  { name: 'Mango Grove', from: [16, 29], to: [19, 33] },
];
const lakes: Ground[] = [{ name: 'Lotus Lake', from: [15, 18.5], to: [17, 21] }];

const places: readonly (readonly [name: string, ...place: GridPlace])[] = [
  ['Town Hall', 12.4, 18.3],
  ['Central Station', 8.5, 17.7],
  ['Museum', 10.5, 13.3],
  ['City Hospital', 13.5, 14.4],
  ['Grand Market', 11.2, 23.3],
  ['Bus Terminal', 9.7, 28.3],
  ['Engineering College', 16.4, 15.3],
  ['Old Fort', 13.6, 22.7],
  ['Public Library', 9.3, 20.4],
  ['Liberty Cinema', 13.4, 26.3],
  ['Stadium', 4.5, 12.5],
  ['Airport', 1.6, 2.6],
  ['Lakshmi Temple', 15.3, 25.4],
  ['Hotel Riverside', 8.3, 25.6],
  ['Tech Park', 21.3, 12.4],
  ['Green Valley School', 18.5, 25.5],
  ['Hill View Apartments', 14.4, 8.4],
  ['Shanti Nursing Home', 5.4, 17.4],
  ['Lake View Hotel', 12.3, 10.4],
  ['South Mall', 11.5, 33.6],
  ['Court House', 10.4, 8.4],
  ['River Bridge Market', 3.5, 27.6],
  ['Sunrise Apartments', 21.5, 20.5],
  ['Power House', 13.5, 3.4],
];

const quarters: readonly (readonly [name: string, ...place: GridPlace])[] = [
  ['Civil Lines', 12, 17],
  ['Hill Side', 12, 6],
  ['Station Area', 8, 27],
  ['Old Town', 13, 23],
  ['University', 19, 13],
  ['Garden Colony', 20, 22],
  ['West Bank', 2, 28],
  ['Airport Area', 3, 6],
  ['South City', 13, 34],
];

export interface Area {
  name: string;
  corners: Spot[];
}

export interface Street {
  name: string;
  kind: StreetKind;
  /** Its crossings, one after the other. A park or the river interrupts a lane. */
  course: Spot[];
}

export interface NamedSpot extends Spot {
  name: string;
}

export const city = {
  parks: parks.map(areaOf),
  lakes: lakes.map(areaOf),
  river,
  streets: [
    ...numbers(lastColumn).flatMap(column =>
      streetsOf(namedColumns[column] ?? [`${ordinal(column + 1)} Main`, 'lane'], lastRow, row => [
        column,
        row,
      ]),
    ),
    ...numbers(lastRow).flatMap(row =>
      streetsOf(namedRows[row] ?? [`${ordinal(row + 1)} Cross`, 'lane'], lastColumn, column => [
        column,
        row,
      ]),
    ),
  ] satisfies Street[],
  places: places.map(([name, ...place]): NamedSpot => ({ name, ...spotAt(place) })),
  quarters: quarters.map(([name, ...place]): NamedSpot => ({ name, ...spotAt(place) })),
};

/** Where the phone is. */
export const townHall = pointOf(spotAt([12, 18]));

function areaOf({ name, from: [west, north], to: [east, south] }: Ground): Area {
  const edge = 0.12;
  const corners: GridPlace[] = [
    [west + edge, north + edge],
    [east - edge, north + edge],
    [east - edge, south - edge],
    [west + edge, south - edge],
  ];
  return { name, corners: corners.map(spotAt) };
}

function streetsOf(
  [name, kind]: readonly [string, StreetKind],
  last: number,
  placeAt: (step: number) => GridPlace,
): Street[] {
  const courses: Spot[][] = [[]];
  for (const step of numbers(last)) {
    const place = placeAt(step);
    const before = placeAt(step - 0.5);
    if (kind === 'lane' && isInterrupted(before)) courses.push([]);
    courses.at(-1)?.push(spotAt(place));
  }
  return courses.filter(({ length }) => length > 1).map(course => ({ name, kind, course }));
}

function isInterrupted(place: GridPlace): boolean {
  const [column, row] = place;
  const inPark = parks.some(
    ({ from, to }) => column > from[0] && column < to[0] && row > from[1] && row < to[1],
  );
  return inPark || nearestOn(river.course, spotAt(place)).distance < river.width / 2 + 60;
}

/** The place on a line that is nearest to a spot, with the corner of the line before it. */
export function nearestOn(course: readonly Spot[], spot: Spot) {
  let nearest = { spot, distance: Number.POSITIVE_INFINITY, index: 0 };
  for (const [index, start] of course.slice(0, -1).entries()) {
    const end = course[index + 1] ?? start;
    const [east, south] = [end.east - start.east, end.south - start.south];
    const along =
      ((spot.east - start.east) * east + (spot.south - start.south) * south) /
      (east ** 2 + south ** 2);
    const share = Math.min(Math.max(along, 0), 1);
    const there = { east: start.east + share * east, south: start.south + share * south };
    const distance = distanceOf(there, spot);
    if (distance < nearest.distance) nearest = { spot: there, distance, index };
  }
  return nearest;
}

/** Metres in a straight line. */
export function distanceOf(one: Spot, other: Spot): number {
  return Math.hypot(one.east - other.east, one.south - other.south);
}

function numbers(last: number): number[] {
  return Array.from({ length: last + 1 }, (_, number) => number);
}

function ordinal(number: number): string {
  const isTeen = number > 10 && number < 14;
  return `${number}${(!isTeen && ['', 'st', 'nd', 'rd'][number % 10]) || 'th'}`;
}
