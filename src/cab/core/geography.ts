/** A place on the earth, in degrees. */
export interface Point {
  latitude: number;
  longitude: number;
}

/** A point that the customer has chosen or the phone has found, with its address once that is known. */
export interface Place extends Point {
  description?: string;
}

/** What a map shows: its centre, and how many degrees it spans. */
export interface Region extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** The region around points, with some room at its edges. Points that aren't known are left out. */
export function getRegionFromCoordinates(points: (Point | undefined)[]): Region {
  const known = points.filter(point => point !== undefined);
  const latitude = rangeOf(known.map(point => point.latitude));
  const longitude = rangeOf(known.map(point => point.longitude));
  return {
    latitude: latitude.middle,
    longitude: longitude.middle,
    latitudeDelta: Math.max(0.04, 1.35 * latitude.span),
    longitudeDelta: Math.max(0.02, 1.35 * longitude.span),
  };
}

function rangeOf(degrees: number[]) {
  const [least, most] = [Math.min(...degrees), Math.max(...degrees)];
  return { middle: (least + most) / 2, span: most - least };
}
