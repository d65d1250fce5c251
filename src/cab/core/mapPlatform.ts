import { type JsonRecord, numberOf, recordOf, recordsOf, textOf } from '../../common/reading';
import { requestJson } from '../../common/request';
import { settings } from '../../shell/settings';
import { withQuery } from './client';
import type { Point } from './geography';

/** Asks the map platform. What it can't answer, or not soon, is nothing: the customer goes on without. */
export async function askMap(
  service: string,
  query: Record<string, string | number>,
): Promise<JsonRecord | undefined> {
  const url = withQuery(`${settings.mapUrl}/maps/api/${service}/json`, {
    ...query,
    key: settings.mapKey,
  });
  const outcome = await requestJson({ url, timeout: 10_000 });
  return outcome.ok ? recordOf(outcome.body) : undefined;
}

/** The address of a point; nothing when it has none. */
export async function addressOf(point: Point): Promise<string | undefined> {
  const reply = await askMap('geocode', { latlng: pairOf(point) });
  const [address] = recordsOf(reply?.results, entry => textOf(entry.formatted_address)) ?? [];
  return address || undefined;
}

export interface Way {
  points: Point[];
  /** How long a car takes; absent when the platform doesn't say. */
  seconds?: number;
}

/** The way by car; nothing when there is none. */
export async function routeBetween(from: Point, to: Point): Promise<Way | undefined> {
  const query = { origin: pairOf(from), destination: pairOf(to), mode: 'driving' };
  const reply = await askMap('directions', query);
  const [way] = recordsOf(reply?.routes, readWay) ?? [];
  return way && way.points.length > 0 ? way : undefined;
}

/** Without places on the way, all of it is one leg. */
function readWay({ overview_polyline, legs }: JsonRecord): Way {
  const [seconds] = recordsOf(legs, leg => numberOf(recordOf(leg.duration)?.value)) ?? [];
  return { points: decodePolyline(textOf(recordOf(overview_polyline)?.points)), seconds };
}

export function pairOf({ latitude, longitude }: Point): string {
  return `${latitude},${longitude}`;
}

/**
 * A line as the platform sends it: for each point its step from the one before, north and east, in
 * hundred-thousandths of a degree. A number takes five bits of each of its characters, the lowest first.
 */
export function decodePolyline(text: string): Point[] {
  const steps = (text.match(/[_-~]*[?-^]/g) ?? []).map(decodeNumber);
  const points: Point[] = [];
  let [north, east] = [0, 0];
  for (let index = 0; index + 1 < steps.length; index += 2) {
    north += steps[index] ?? 0;
    east += steps[index + 1] ?? 0;
    points.push({ latitude: north / 1e5, longitude: east / 1e5 });
  }
  return points;
}

/** The very first bit says that the number is negative. */
function decodeNumber(characters: string): number {
  const bits = [...characters].reduceRight(
    (sum, character) => sum * 32 + ((character.charCodeAt(0) - 63) & 0x1f),
    0,
  );
  return bits & 1 ? ~(bits >> 1) : bits >> 1;
}
