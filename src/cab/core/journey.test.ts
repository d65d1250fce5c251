import { beforeEach, expect, test, vi } from 'vitest';
import { confirmBooking, endSearch } from '../booking/booking';
import { followRide, pollRide, updateRide } from './currentRide';
import {
  getCurrentLocation,
  getEstimates,
  gotoNewRide,
  takePannedPoint,
  takePlace,
} from './journey';
import { isFollowing, isPinAhead } from './panels';
import { positionOfPhone } from './position';
import { type RideTrack, readTrack } from './records';
import { type CabDispatch, change, createCabStore, type OlaState } from './store';

vi.mock('./position');

const mini = {
  id: 'mini',
  display_name: 'Mini',
  eta: 4,
  time_unit: 'minute',
  ride_now_allowed: true,
};
const museum = { latitude: 22.01, longitude: 77.99, description: 'Museum' };
const station = { latitude: 22.02, longitude: 77.98, description: 'Station' };
const town = { latitude: 22.005, longitude: 77.995 };

/** What the servers answer, by a part of the address; a request waits until its answer is given. */
let waiting: { url: string; answer: (body: unknown) => Promise<void> }[];
let store: ReturnType<typeof createCabStore>;
let dispatch: CabDispatch;
const state = (): OlaState => store.getState();

beforeEach(() => {
  vi.spyOn(console, 'debug').mockReturnValue();
  vi.mocked(positionOfPhone).mockResolvedValue(town);
  waiting = [];
  vi.stubGlobal(
    'fetch',
    (url: string) =>
      new Promise(resolve => {
        waiting.push({
          url,
          async answer(body) {
            resolve(new Response(JSON.stringify(body)));
            await settle();
          },
        });
      }),
  );
  store = createCabStore();
  dispatch = store.dispatch;
});

const settle = () => new Promise(resolve => setTimeout(resolve, 5));

/** Answers the oldest open request to this service. */
async function answer(part: string, body: unknown) {
  const index = waiting.findIndex(({ url }) => url.includes(part));
  const [request] = index < 0 ? [] : waiting.splice(index, 1);
  if (!request) throw new Error(`Nobody has asked for ${part}`);
  await request.answer(body);
  return request.url;
}

const address = (text: string) => ({ results: [{ formatted_address: text }] });
const products = (...ids: string[]) => ({ categories: ids.map(id => ({ ...mini, id })) });
const fare = (amount_max: number) => ({
  ...products('mini'),
  ride_estimate: [{ category: 'mini', amount_max }],
});

test('a ride begins where the phone is, with the cabs around, also when the place has no address', async () => {
  dispatch(getCurrentLocation());
  await settle();
  await answer('/products', products('mini'));
  expect(state().mapRegion).toBeUndefined();
  await answer('/geocode', { results: [] });
  expect(state()).toMatchObject({
    activeModalName: 'TAXILIST',
    products: { categories: [mini] },
    category: mini,
    mapRegion: { latitudeDelta: 0.04, longitudeDelta: 0.02 },
  });
});

test('of two places taken one after the other, the cabs of the second stay', async () => {
  dispatch(takePlace('pickup', museum));
  dispatch(takePlace('pickup', station));
  const [first, second] = [...waiting];
  await second?.answer(products('auto'));
  await first?.answer(products('mini'));
  expect(state().pickupLocation).toBe(station);
  expect(state().products?.categories.map(({ id }) => id)).toEqual(['auto']);
  expect(state().category?.id).toBe('auto');
});

test('a new drop in the fare view comes with its fare, and the former stays when there is none', async () => {
  dispatch(change({ category: mini, pickupLocation: museum, dropoffLocation: station }));
  dispatch(getEstimates());
  expect(state().loading).toBe(1);
  await answer('/products', fare(100));
  expect(state()).toMatchObject({ activeModalName: 'FAREVIEW', loading: 0 });

  dispatch(takePannedPoint('dropoff', { latitude: 22.03, longitude: 77.97 }));
  await answer('/geocode', address('Far away'));
  await answer('/products', { code: 'NO_SERVICE', message: 'Too far' });
  expect(state().alerts).toMatchObject([{ title: 'Failed', message: 'NO_SERVICE , Too far' }]);
  expect(state()).toMatchObject({
    dropoffLocation: station,
    offer: { drop: station },
    mapTarget: { place: station },
  });

  dispatch(takePlace('dropoff', museum));
  await answer('/products', fare(250));
  expect(state()).toMatchObject({
    dropoffLocation: museum,
    offer: { drop: museum, estimate: { amount_max: 250 } },
  });
});

test('a cab with a meter, for which the operator names no fare, can be booked as long as it is offered', async () => {
  dispatch(change({ category: mini, pickupLocation: museum, dropoffLocation: station }));
  dispatch(getEstimates());
  const unpriced = { ...products('mini'), ride_estimate: [{ category: 'mini', amount_max: null }] };
  await answer('/products', unpriced);
  await answer('/products', products('auto'));
  expect(state()).toMatchObject({ activeModalName: 'TAXILIST', alerts: [{ title: 'Failed' }] });
  dispatch(getEstimates());
  await answer('/products', unpriced);
  await answer('/products', unpriced);
  expect(state()).toMatchObject({ activeModalName: 'FAREVIEW', offer: { category: mini } });
});

test('a pan changes nothing once the panel no longer lets the field change', async () => {
  dispatch(change({ pickupLocation: museum }));
  dispatch(takePannedPoint('pickup', station));
  dispatch(change({ activeModalName: 'FAREVIEW' }));
  await answer('/geocode', address('Somewhere'));
  expect(state().pickupLocation).toBe(museum);
  expect(waiting).toEqual([]);
});

test('a pan that is named only when the fare is on its way goes back', async () => {
  dispatch(change({ category: mini, pickupLocation: museum, dropoffLocation: station }));
  dispatch(takePannedPoint('dropoff', { latitude: 22.03, longitude: 77.97 }));
  dispatch(getEstimates());
  await answer('/geocode', address('Somewhere'));
  await answer('/products', fare(100));
  expect(state()).toMatchObject({
    dropoffLocation: station,
    offer: { drop: station },
    mapTarget: { place: station },
  });
});

test('a fare that comes after a driver was found does not hide him', async () => {
  dispatch(change({ category: mini, pickupLocation: museum, dropoffLocation: station }));
  dispatch(getEstimates());
  dispatch(change({ activeModalName: 'DRIVERDTL' }));
  await answer('/products', fare(100));
  expect(state()).toMatchObject({ activeModalName: 'DRIVERDTL', loading: 0 });
});

test('a new ride shows the cabs when they have come, and leaves a ride that is followed alone', async () => {
  const mapRegion = { ...museum, latitudeDelta: 0.04, longitudeDelta: 0.02 };
  dispatch(change({ category: mini, dropoffLocation: museum, activeField: 'dropoff', mapRegion }));
  dispatch(gotoNewRide());
  await settle();
  expect(state()).toMatchObject({ activeModalName: 'NONE', dropoffLocation: undefined });
  await answer('/products', products('mini'));
  expect(state().activeModalName).toBe('TAXILIST');
  await answer('/geocode', address('Town Hall'));
  expect(state().mapTarget?.place).toMatchObject({ description: 'Town Hall' });

  dispatch(change({ activeModalName: 'DRIVERDTL' }));
  dispatch(getCurrentLocation());
  await settle();
  await answer('/products', products('mini'));
  expect(state().activeModalName).toBe('DRIVERDTL');
});

test('a new ride whose phone is no longer found can begin at the former pickup', async () => {
  vi.mocked(positionOfPhone).mockResolvedValueOnce(undefined);
  dispatch(change({ pickupLocation: museum }));
  dispatch(gotoNewRide());
  await settle();
  expect(state().alerts).toMatchObject([{ title: 'Location Conflict', exits: false }]);
  await answer('/products', products('mini'));
  expect(state()).toMatchObject({ activeModalName: 'TAXILIST', pickupLocation: museum });
  expect(isPinAhead(state())).toBe(false);
});

test('a ride waits for the place of the phone, with the cabs around it, until another is chosen', async () => {
  dispatch(change({ pickupLocation: museum }));
  dispatch(getCurrentLocation());
  await settle();
  dispatch(takePlace('dropoff', station));
  expect(isPinAhead(state())).toBe(true);
  await answer('/geocode', address('Town Hall'));
  expect(isPinAhead(state())).toBe(false);
  expect(state().pickupLocation).toMatchObject({ ...town, description: 'Town Hall' });
  expect(waiting.at(-1)?.url).toContain('pickup_lat=22.005');

  dispatch(getCurrentLocation());
  dispatch(takePlace('pickup', museum));
  expect(isPinAhead(state())).toBe(false);
  await settle();
  expect(state().pickupLocation).toBe(museum);
});

test('a drop whose address comes after "New Ride" belongs to the former one', async () => {
  dispatch(change({ pickupLocation: museum }));
  dispatch(takePannedPoint('dropoff', station));
  dispatch(gotoNewRide());
  await answer('/geocode', address('Central Station'));
  expect(state().dropoffLocation).toBeUndefined();
});

test('of two pans whose addresses cross, the second place counts', async () => {
  dispatch(change({ pickupLocation: museum }));
  dispatch(takePannedPoint('pickup', { latitude: 22.03, longitude: 77.97 }));
  dispatch(takePannedPoint('pickup', station));
  const [first, second] = [...waiting];
  await second?.answer(address('Second'));
  await first?.answer(address('First'));
  expect(state().pickupLocation?.description).toBe('Second');
});

test('the host may close the feature while earlier rides are asked about: then nothing is booked', async () => {
  const offer = { category: mini, pickup: museum, drop: station };
  const estimate = { category: 'mini', amount_max: 100 };
  const former = { bookingId: 'CRN1', rideId: 'QR1', cabType: 'mini' };
  dispatch(change({ offer: { ...offer, estimate, previousCharges: 0 }, liveRides: [former] }));
  dispatch(confirmBooking({ accNo: '1', accType: 'SBA' }));
  dispatch(change({ hasLeft: true }));
  await answer('/track_ride', { status: 'SUCCESS', booking_status: 'COMPLETED' });
  expect(waiting).toEqual([]);
});

test('over the search for a driver stand the two ends of that ride, or none', () => {
  const track = readTrack({ status: 'SUCCESS', booking_status: 'ALLOTMENT_PENDING' }) as RideTrack;
  const offer = { category: mini, pickup: museum, drop: station, previousCharges: 0 };
  const ids = { bookingId: 'CRN1', rideId: 'QR1', cabType: 'mini' };
  const search = { ...ids, offer: { ...offer, estimate: { category: 'mini' } } };
  dispatch(change({ search, pickupLocation: museum, dropoffLocation: station }));
  dispatch(followRide(ids, track));
  expect(state().search).toBe(search);
  expect(isFollowing(state())).toBe(false);
  dispatch(change({ dropoffLocation: museum }));
  expect(isFollowing(state())).toBe(true);
  dispatch(followRide({ ...ids, rideId: 'QR2' }, track));
  expect(state().search).toEqual({ ...ids, rideId: 'QR2' });
  expect(isFollowing(state())).toBe(true);
});

test('when the driver gives the ride back, the search for another one shows, and then the cabs', () => {
  const ride = { bookingId: 'CRN1', rideId: 'QR1', cabType: 'mini' };
  const track = (booking_status: string) =>
    readTrack({ status: 'SUCCESS', booking_status }) as RideTrack;
  dispatch(followRide(ride, track('CALL_DRIVER')));
  dispatch(updateRide(track('ALLOTMENT_PENDING')));
  expect(state()).toMatchObject({ activeModalName: 'SEARCHDRIVER', search: ride });
  expect(state().liveRides).toHaveLength(1);
  dispatch(endSearch());
  expect(state().activeModalName).toBe('TAXILIST');
});

test('a ride is told as it stands: never from an overtaken answer, nor after the end', async () => {
  vi.useFakeTimers();
  const told: string[] = [];
  const { stop } = pollRide('CRN1', 5, answer => answer.ok && told.push(answer.body.status));
  vi.advanceTimersByTime(15_000);
  vi.useRealTimers();
  const [first, second, third] = waiting;
  const track = (booking_status: string) => ({ status: 'SUCCESS', booking_status });
  await second?.answer(track('CLIENT_LOCATED'));
  await first?.answer(track('CALL_DRIVER'));
  stop();
  await third?.answer(track('IN_PROGRESS'));
  expect(told).toEqual(['CLIENT_LOCATED']);
});
