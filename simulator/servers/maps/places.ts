import { city, distanceOf, type Point, pointOf, type Spot, spotOf } from './city';
import { onStreet } from './routes';

export interface KnownPlace extends Point {
  id: string;
  name: string;
  address: string;
}

const places: KnownPlace[] = city.places.map(({ name, ...spot }, index) => ({
  id: `place-${index}`,
  name,
  address: streetAddress(spot),
  ...pointOf(spot),
}));

/** A place that stands there is named before its street. */
export function addressOf(point: Point): string {
  const [place] = placesAround(point, 60);
  const address = streetAddress(spotOf(point));
  return place ? `${place.name}, ${address}` : address;
}

function streetAddress(spot: Spot): string {
  const { street, index, spot: door } = onStreet(spot);
  const fromCorner = distanceOf(street.course[index] ?? door, door);
  const number = 1 + 20 * index + Math.round(fromCorner / 14);
  const [quarter] = byDistance(city.quarters, spot);
  return `${number} ${street.name}, ${quarter?.name}, Devnagar 460021`;
}

/** The places whose name or address has every word that was typed. */
export function findPlaces(typed: string): KnownPlace[] {
  const words = typed.toLowerCase().split(/\s+/);
  return places
    .filter(({ name, address }) => {
      const text = `${name} ${address}`.toLowerCase();
      return words.every(word => text.includes(word));
    })
    .slice(0, 5);
}

export function placeWithId(id: string): KnownPlace | undefined {
  return places.find(place => place.id === id);
}

/** The places within so many metres, the nearest first. */
export function placesAround(point: Point, metres: number): KnownPlace[] {
  const here = spotOf(point);
  return byDistance(
    places.map(place => ({ place, ...spotOf(place) })),
    here,
  )
    .filter(spot => distanceOf(spot, here) <= metres)
    .map(({ place }) => place);
}

function byDistance<Kind extends Spot>(spots: Kind[], here: Spot): Kind[] {
  return [...spots].sort((one, other) => distanceOf(one, here) - distanceOf(other, here));
}
