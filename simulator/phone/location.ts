import type Geolocation from '@react-native-community/geolocation';
import type { GeolocationError, GeolocationResponse } from '@react-native-community/geolocation';
import { townHall } from '../servers/maps/city';
import { isAllowed } from './device';
import { start } from './start';

const isIphone = () => start.choice.os === 'ios';
const isRefused = () => start.choice.position === 'refused';

const codes = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 };
const fault = (name: keyof typeof codes): GeolocationError => ({
  ...codes,
  code: codes[name],
  message: name,
});

/** Why the phone doesn't even look where it is. */
function refusal(exactness: 'FINE' | 'COARSE'): GeolocationError | undefined {
  if (isIphone()) return isRefused() ? fault('PERMISSION_DENIED') : undefined;
  const isKnown = isAllowed(`android.permission.ACCESS_${exactness}_LOCATION`);
  return isKnown ? undefined : fault('POSITION_UNAVAILABLE');
}

function placeNear(accuracy: number, degrees = 0, age = 0): GeolocationResponse {
  const unknown = { altitude: null, altitudeAccuracy: null, heading: null, speed: null };
  const point = { ...townHall, latitude: townHall.latitude + degrees };
  return { coords: { ...point, accuracy, ...unknown }, timestamp: Date.now() - age };
}

/**
 * The phone lies in the town hall, where it knows the networks around, but hears no satellite. An iPhone first tells
 * where it was ten minutes ago. Who may know only roughly hears of a place up to a mile away, some minutes old.
 */
function placesHeard(): GeolocationResponse[] {
  const { position } = start.choice;
  if (position === 'none') return [];
  if (position === 'rough' || refusal('FINE')) return [placeNear(2000, 0.01, 300_000)];
  return [...(isIphone() ? [placeNear(65, 0.01, 600_000)] : []), placeNear(18)];
}

let hasAnswered = false;
let watches = 0;
let current = 0;

const location: Omit<typeof Geolocation, 'stopObserving'> = {
  setRNConfiguration() {},
  requestAuthorization(succeed, fail) {
    // An iPhone answers the first time only.
    if (hasAnswered) return;
    hasAnswered = true;
    setTimeout(() => (isRefused() ? fail?.(fault('PERMISSION_DENIED')) : succeed?.()));
  },
  getCurrentPosition(take, fail, { enableHighAccuracy, timeout, maximumAge = 0 } = {}) {
    // On an iPhone, this ends a watch that runs.
    if (isIphone()) current = 0;
    const reason = refusal(enableHighAccuracy ? 'FINE' : 'COARSE');
    const [place] = isIphone() || !enableHighAccuracy ? placesHeard() : [];
    const isNews = place && (isIphone() || Date.now() - place.timestamp < maximumAge);
    if (reason) setTimeout(() => fail?.(reason));
    else if (isNews) setTimeout(() => take(place));
    else setTimeout(() => fail?.(fault('TIMEOUT')), timeout);
  },
  watchPosition(take, fail) {
    watches += 1;
    const own = watches;
    current = own;
    const reason = refusal('COARSE');
    // An iPhone says nothing then.
    if (reason && !isIphone()) setTimeout(() => fail?.(reason));
    for (const [index, place] of reason ? [] : placesHeard().entries()) {
      setTimeout(() => current === own && take(place), 300 * index);
    }
    return own;
  },
  clearWatch(watch) {
    if (current === watch) current = 0;
  },
};

export default location;
