import Geolocation, {
  type GeolocationResponse as Found,
  type GeolocationError,
} from '@react-native-community/geolocation';
import { PermissionsAndroid, Platform } from 'react-native';
import type { Point } from './geography';

/** After that the phone is taken not to know where it is. */
const timeout = 20_000;
/** For so long a rough place waits for an exact one. */
const patience = 4000;
const isExact = ({ coords }: Found) => coords.accuracy <= 100;

/** Whether the customer has been asked, since the program was loaded, if it may know where he is. */
let hasAsked = false;

/** Where the phone is, if it tells. */
export async function positionOfPhone(): Promise<Point | undefined> {
  const search = Platform.OS === 'ios' ? findIphone() : findAndroid();
  const found = await search.catch(() => undefined);
  return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
}

/** Networks tell an Android within a house where it is, and satellites out of doors, where there may be no networks. */
async function findAndroid(): Promise<Found> {
  Geolocation.setRNConfiguration({ skipPermissionRequests: true });
  const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;
  // The second alone gives a place up to a mile away. Who wants it so isn't asked again.
  if (!hasAsked || !(await PermissionsAndroid.check(ACCESS_COARSE_LOCATION))) {
    hasAsked = true;
    // Where the host closes the program meanwhile, no answer ever comes: a later start asks for itself.
    await PermissionsAndroid.requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  }
  const ask = (enableHighAccuracy: boolean, maximumAge = 1000) =>
    new Promise<Found>((tell, fail) => {
      Geolocation.getCurrentPosition(tell, fail, { enableHighAccuracy, timeout, maximumAge });
    });
  // The rough place is told anew every ten minutes at most.
  if (!(await PermissionsAndroid.check(ACCESS_FINE_LOCATION))) return ask(false, 600_000);
  const satellites = ask(true);
  const networks = ask(false).then(async place => {
    if (isExact(place)) return place;
    const pause = new Promise(end => setTimeout(end, patience));
    await Promise.race([satellites, pause]).catch(() => {});
    return place;
  });
  return Promise.race([satellites.catch(() => networks), networks.catch(() => satellites)]);
}

let search: Promise<Found | undefined> | undefined;

function findIphone(): Promise<Found | undefined> {
  // A second search would end the first.
  search ??= watchIphone().finally(() => {
    search = undefined;
  });
  return search;
}

/** An iPhone first tells where it was last, maybe before a journey, and then better and better where it is. */
async function watchIphone(): Promise<Found | undefined> {
  Geolocation.setRNConfiguration({
    skipPermissionRequests: false,
    authorizationLevel: 'whenInUse',
  });
  // It answers this once. Later it asks him by itself, where needed.
  if (!hasAsked) {
    hasAsked = true;
    await new Promise<void>((go, stop) => Geolocation.requestAuthorization(go, stop));
  }
  let best: Found | undefined;
  let watch = 0;
  await new Promise<void>(end => {
    const take = (place: Found) => {
      if (isOutdated(place)) return;
      if (!best) setTimeout(end, patience);
      best = place;
      if (isExact(place)) end();
    };
    // One that doesn't know yet says so, and goes on looking.
    const fail = (error: GeolocationError) => error.code === error.PERMISSION_DENIED && end();
    setTimeout(end, timeout);
    // It tells a refusal to the first call, and more than one place to the second. In the other order the first would end
    // the second.
    const options = { enableHighAccuracy: true, distanceFilter: 0, timeout };
    Geolocation.getCurrentPosition(take, fail, options);
    watch = Geolocation.watchPosition(take, fail, options);
  });
  Geolocation.clearWatch(watch);
  return best;
}

/** Who lets an iPhone tell only roughly gets no newer place for many minutes. Below zero, it doesn't know. */
const isOutdated = ({ coords: { accuracy }, timestamp }: Found) =>
  accuracy < 0 || (accuracy < 1000 && Date.now() - timestamp > 60_000);
