import { recordOf, recordsOf, textsOf } from '../../common/reading';
import type { Place } from '../core/geography';
import { askMap, pairOf } from '../core/mapPlatform';
import { positionOfPhone } from '../core/position';
import { pointOf } from '../core/records';

/** A place that a typed text may mean. Where it lies is asked for once it is chosen. */
export interface Suggestion {
  place_id: string;
  description: string;
}

/** Nothing when the map platform doesn't answer. */
export async function suggestPlaces(typed: string): Promise<Suggestion[] | undefined> {
  const query = { input: typed, language: 'en', components: 'country:in' };
  const reply = await askMap('place/autocomplete', query);
  return recordsOf(reply?.predictions, entry => textsOf(entry, 'place_id', 'description'));
}

export async function placeOfSuggestion(suggestion: Suggestion): Promise<Place | undefined> {
  const { place_id, description } = suggestion;
  const query = { place_id, fields: 'formatted_address,geometry' };
  const reply = await askMap('place/details', query);
  const place = readPlace(reply?.result);
  return place && { ...place, description };
}

/** What is known within five kilometres of the phone. */
export async function placesNearby(): Promise<Place[] | undefined> {
  const here = await positionOfPhone();
  if (!here) return undefined;
  const reply = await askMap('place/nearbysearch', { location: pairOf(here), radius: 5000 });
  return recordsOf(reply?.results, readPlace)?.filter(place => place !== undefined);
}

function readPlace(value: unknown): Place | undefined {
  const { formatted_address, name } = textsOf(value, 'formatted_address', 'name');
  const { lat, lng } = recordOf(recordOf(recordOf(value)?.geometry)?.location) ?? {};
  const point = pointOf(lat, lng);
  return point && { ...point, description: formatted_address || name };
}
