import { OlaApi } from './api';
import { showAlert, showExitAlert, whileLoading } from './dialogs';
import { fareOf } from './fare';
import { getRegionFromCoordinates, type Place, type Point } from './geography';
import { addressOf } from './mapPlatform';
import { isFollowing, isPinAhead, panelRules } from './panels';
import { positionOfPhone } from './position';
import type { Category, Products } from './records';
import { type CabThunk, change, type LocationField, type Offer } from './store';

export const placeOf = { pickup: 'pickupLocation', dropoff: 'dropoffLocation' } as const;

/** Of requests that cross, only the answer to the latest counts. Each kind counts for itself. */
const latest = { products: 0, pickup: 0, dropoff: 0 };

function begin(kind: keyof typeof latest): () => boolean {
  latest[kind] += 1;
  const own = latest[kind];
  return () => latest[kind] === own;
}

/** Lets a field wait for its next place, or no longer. What was looked up for it before counts no more. */
function setAwaited(field: LocationField, isAwaited: boolean): CabThunk<() => boolean> {
  return (dispatch, read) => {
    dispatch(change({ awaited: { ...read().awaited, [field]: isAwaited } }));
    return begin(field);
  };
}

/** Finds out where the phone is, lets the ride begin there and loads the cabs around. */
export function getCurrentLocation(position = positionOfPhone()): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const isLatest = dispatch(setAwaited('pickup', true));
    const point = await position;
    if (!isLatest()) return;
    if (!point) {
      dispatch(setAwaited('pickup', false));
      const { pickupLocation } = read();
      const text =
        'Unable to fetch your location, please make sure device location settings are enabled or not.';
      // A ride goes on without it, and has the call for help. A new one can begin at the former pickup.
      const tell = pickupLocation ? showAlert : showExitAlert;
      if (!isFollowing(read())) dispatch(tell('Location Conflict', text));
      await dispatch(pickupLocation ? getProducts() : showProducts());
      return;
    }
    const loading = dispatch(getProducts(point));
    const asked = latest.products;
    const place = { ...point, description: await addressOf(point) };
    if (isLatest()) {
      // Until the home shows, there is no map to be moved.
      const isMapHere = read().mapRegion !== undefined;
      dispatch(
        change({
          currentLocation: place,
          pickupLocation: place,
          mapRegion: getRegionFromCoordinates([place]),
        }),
      );
      dispatch(setAwaited('pickup', false));
      const isFree = !isFollowing(read()) && !isPinAhead(read());
      if (isMapHere && isFree) dispatch(showOnMap(read().activeField ?? 'pickup'));
      // A drop that was chosen meanwhile has brought the cabs around the former pickup.
      if (latest.products !== asked) await dispatch(getProducts());
    }
    await loading;
  };
}

/** Loads the cabs around the pickup. With a drop they come with their fares. */
export function getProducts(around?: Point): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const isLatest = begin('products');
    const { pickupLocation, dropoffLocation } = read();
    const pickup = around ?? pickupLocation;
    const answer = await OlaApi.getProducts({ pickup, drop: dropoffLocation });
    if (!isLatest()) return;
    dispatch(showProducts(answer.ok ? answer.body : undefined));
    if (answer.ok) return;
    if (answer.isLost) dispatch(showAlert('Error', 'something went wrong'));
    else dispatch(showAlert(answer.code, answer.message));
  };
}

/** Where none could be loaded, those of a moment ago are better than none. */
function showProducts(loaded?: Products): CabThunk<void> {
  return (dispatch, read) => {
    const { products: former, category, activeModalName } = read();
    const products = loaded ?? former;
    dispatch(
      change({
        products,
        hasNoProducts: products === undefined,
        category: products && cabIn(products, category),
        activeModalName: activeModalName === 'NONE' ? 'TAXILIST' : activeModalName,
      }),
    );
  };
}

/** Asks once more for what the list of cabs lacks: the cabs, or a place to ask for. */
export function lookForCabs(): CabThunk<Promise<void>> {
  return (dispatch, read) => {
    dispatch(change({ hasNoProducts: false }));
    return dispatch(read().pickupLocation ? getProducts() : getCurrentLocation());
  };
}

/** The cabs that can come at once. */
export function ridesNow({ categories }: Products): Category[] {
  return categories.filter(({ ride_now_allowed }) => ride_now_allowed);
}

/** The chosen cab as it is offered now. Where there is none, or no longer, the first is chosen. */
function cabIn(products: Products, chosen?: Category): Category | undefined {
  const cabs = ridesNow(products);
  return cabs.find(({ id }) => id === chosen?.id) ?? cabs[0];
}

/** Makes a place the pickup or the drop. In the fare view it also needs a new fare. */
export function takePlace(field: LocationField, place: Place): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    dispatch(setAwaited(field, false));
    if (read().activeModalName === 'FAREVIEW') {
      await dispatch(getEstimates(field, place));
      // How soon each cab comes depends on the pickup alone.
      if (field === 'dropoff') return;
    } else dispatch(change({ [placeOf[field]]: place }));
    await dispatch(getProducts());
  };
}

/**
 * The same for the middle of a panned map, once it has an address. Without one the map goes back, and also when
 * the customer has gone on meanwhile: what loads then is for the place that the field had.
 */
export function takePannedPoint(field: LocationField, point: Point): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const isLatest = dispatch(setAwaited(field, true));
    const description = await addressOf(point);
    if (!isLatest()) return;
    dispatch(setAwaited(field, false));
    const { activeModalName, loading } = read();
    if (!panelRules[activeModalName].edits.includes(field)) return;
    if (description && loading === 0) await dispatch(takePlace(field, { ...point, description }));
    else dispatch(showOnMap(field));
  };
}

/**
 * Asks what the ride costs and opens the fare view with it. A field may get a new place for it: that takes the place of
 * the former only with its fare.
 */
export function getEstimates(field?: LocationField, place?: Place): CabThunk<Promise<void>> {
  return async (dispatch, read) => {
    const { pickupLocation, dropoffLocation, offer: former } = read();
    const category = field ? former?.category : read().category;
    const pickup = field === 'pickup' ? place : pickupLocation;
    const drop = field === 'dropoff' ? place : dropoffLocation;
    if (!category || !pickup || !drop) return;
    const { answer, offer } = await dispatch(
      whileLoading(() => askOffer({ category, pickup, drop })),
    );
    // A driver has been found for an earlier booking: the customer sees him, and books no second cab unawares.
    if (read().activeModalName === 'DRIVERDTL') return;
    if (offer) {
      const places = { pickupLocation: pickup, dropoffLocation: drop };
      dispatch(change({ offer, ...places, activeModalName: 'FAREVIEW' }));
      return;
    }
    if (field) dispatch(showOnMap(field));
    if (answer.ok || answer.isLost) dispatch(showAlert('Failed', 'Something went wrong.'));
    else dispatch(showAlert('Failed', `${answer.code} , ${answer.message}`));
  };
}

/**
 * Puts the fare of now in place of the one on offer, which may have run out. Gives what is on offer then: without an
 * answer or a figure, and when the customer has chosen otherwise meanwhile, the former.
 */
export function renewFare(former: Offer): CabThunk<Promise<Offer>> {
  return async (dispatch, read) => {
    const { offer } = await askOffer(former, 5000);
    if (!offer || fareOf(offer).ride === 0 || read().offer !== former) return former;
    dispatch(change({ offer }));
    return offer;
  };
}

/**
 * What the ride costs, by the name of the cab, or else what the operator names first. Where it names nothing, the list
 * of cabs may. A cab with a meter has no fare before the ride, and one that is no longer offered has no ride.
 */
async function askOffer(ride: Pick<Offer, 'category' | 'pickup' | 'drop'>, timeout?: number) {
  const { pickup, drop, category } = ride;
  const answer = await OlaApi.getEstimates({ pickup, drop, category: category.id }, timeout);
  if (!answer.ok || answer.body.categories.length === 0) return { answer };
  const { rideEstimates, previousCharges } = answer.body;
  let estimate = rideEstimates[category.id] ?? Object.values(rideEstimates)[0];
  if (!estimate) {
    const list = await OlaApi.getProducts({ pickup, drop }, timeout);
    if (!list.ok || !list.body.categories.some(({ id }) => id === category.id)) return { answer };
    estimate = list.body.rideEstimates[category.id] ?? { category: category.id };
  }
  return { answer, offer: { ...ride, estimate, previousCharges } };
}

/** Takes the map to the place that a field has now. Without a drop it is chosen from around the pickup. */
export function showOnMap(field: LocationField): CabThunk<void> {
  return (dispatch, read) => {
    const place = read()[placeOf[field]] ?? read().pickupLocation;
    if (place) dispatch(change({ mapTarget: { place, zoomFactor: 5 } }));
  };
}

/** A new ride from where the phone is now, to a place that is still to be chosen. */
export function gotoNewRide(): CabThunk<Promise<void>> {
  return dispatch => {
    dispatch(setAwaited('dropoff', false));
    dispatch(change({ dropoffLocation: undefined }));
    return dispatch(chooseCabAnew());
  };
}

/** Another cab to the same place, from where the phone is now. */
export function chooseCabAnew(): CabThunk<Promise<void>> {
  return dispatch => {
    dispatch(
      change({
        activeModalName: 'NONE',
        category: undefined,
        activeField: 'pickup',
        editMode: undefined,
      }),
    );
    return dispatch(getCurrentLocation());
  };
}

/** Shows the cabs again, and on the map the place that is being chosen: a ride has taken it elsewhere. */
export function backToCabs(): CabThunk<void> {
  return (dispatch, read) => {
    const { activeModalName, activeField = 'pickup' } = read();
    dispatch(change({ activeModalName: 'TAXILIST' }));
    if (activeModalName === 'DRIVERDTL') dispatch(showOnMap(activeField));
  };
}
