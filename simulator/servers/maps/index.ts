import settings from '../../../settings/simulator/QorviIrt.json';
import { type Answer, type Call, defineBackEnd, json } from '../backEnd';
import { addressOf, findPlaces, type KnownPlace, placesAround, placeWithId } from './places';
import { encodePolyline } from './polyline';
import { lengthOf, metresPerSecond, routeBetween } from './routes';

type MapCall = Call<object>;

/** The map platform: addresses, places and routes of the small city. */
export const maps = defineBackEnd({
  name: 'maps',
  createState: () => ({}),
  operations: {
    'GET /maps/api/geocode/json': withKey(({ query }) => {
      const point = pointIn(query.get('latlng'));
      return results(point && [{ formatted_address: addressOf(point), ...geometry(point) }]);
    }),

    'GET /maps/api/directions/json': withKey(({ query }) => {
      const [from, to] = [pointIn(query.get('origin')), pointIn(query.get('destination'))];
      if (!from || !to) return json({ status: 'NOT_FOUND', routes: [] });
      const route = routeBetween(from, to);
      const metres = lengthOf(route);
      const distance = { value: Math.round(metres) };
      const duration = { value: Math.round(metres / metresPerSecond) };
      const overview_polyline = { points: encodePolyline(route) };
      const legs = [{ distance, duration }];
      return json({ status: 'OK', routes: [{ overview_polyline, legs }] });
    }),

    'GET /maps/api/place/autocomplete/json': withKey(({ query }) => {
      const predictions = findPlaces(query.get('input') ?? '').map(place => ({
        place_id: place.id,
        description: `${place.name}, ${place.address}`,
      }));
      return json({ status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions });
    }),
    'GET /maps/api/place/details/json': withKey(({ query }) => {
      const place = placeWithId(query.get('place_id') ?? '');
      return json(place ? { status: 'OK', result: details(place) } : { status: 'NOT_FOUND' });
    }),
    'GET /maps/api/place/nearbysearch/json': withKey(({ query }) => {
      const point = pointIn(query.get('location'));
      return results(point && placesAround(point, Number(query.get('radius'))).map(details));
    }),
  },
});

/** The platform answers nobody without the key of the settings. */
function withKey(handler: (call: MapCall) => Answer): (call: MapCall) => Answer {
  return call => {
    if (call.query.get('key') === settings.mapKey) return handler(call);
    return json({ status: 'REQUEST_DENIED', error_message: 'The provided API key is invalid.' });
  };
}

function results(found: object[] | undefined): Answer {
  if (!found) return json({ status: 'INVALID_REQUEST', results: [] });
  return json({ status: found.length > 0 ? 'OK' : 'ZERO_RESULTS', results: found });
}

function pointIn(text: string | null) {
  const [latitude, longitude] = (text ?? '').split(',').map(Number);
  if (!latitude || !longitude) return undefined;
  return { latitude, longitude };
}

function details({ id, name, address, ...point }: KnownPlace) {
  return {
    place_id: id,
    name,
    vicinity: address,
    formatted_address: `${name}, ${address}`,
    ...geometry(point),
  };
}

function geometry({ latitude, longitude }: { latitude: number; longitude: number }) {
  return { geometry: { location: { lat: latitude, lng: longitude } } };
}
