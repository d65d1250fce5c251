import {
  configureStore,
  createAction,
  type Middleware,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import type { AccountEntry } from '../../shell/startRecord';
import type { Place, Point, Region } from './geography';
import type { Category, Products, RideEstimate, RideIds, RideTrack } from './records';

/** What stands at the foot of the home: the cabs, the fare, the search, the ride; nothing for a moment. */
export type Panel = 'TAXILIST' | 'FAREVIEW' | 'SEARCHDRIVER' | 'DRIVERDTL' | 'NONE';
export type LocationField = 'pickup' | 'dropoff';

/** What the customer was shown a fare for. Exactly this is booked. */
export interface Offer {
  category: Category;
  pickup: Place;
  drop: Place;
  estimate: RideEstimate;
  previousCharges: number;
}

/** The ride that the customer follows. */
export interface CurrentRide extends RideIds {
  /** As it was when the ride was opened; a cancellation sends it along. */
  trackDtl: RideTrack;
  /** As it is now. */
  track: RideTrack;
  /** How long the cab still drives to where it goes now; absent while nobody knows. */
  secondsAway?: number;
}

export interface DriverSearch extends RideIds {
  /** Seconds that the operator looks for a driver. Only the answer to the booking tells. */
  bookingTimeout?: number;
  /** What was booked; absent for a ride of an earlier start. */
  offer?: Offer;
}

export interface OlaState {
  /** Where the phone is. */
  currentLocation?: Place;
  pickupLocation?: Place;
  dropoffLocation?: Place;
  /** What the map begins with. */
  mapRegion?: Region;
  /** Where the map is to fly; each new record makes it fly once. A larger factor shows more. */
  mapTarget?: { place: Point; zoomFactor: number };
  /** The field above the map that is marked, with a pin in the middle of the map. */
  activeField?: LocationField;
  /** The field that a pan of the map moves; none before the customer has looked for a place. */
  editMode?: LocationField;
  /** The customer's finger moves the map, or it still glides. */
  isMapMoving: boolean;
  /** Whose next place is still looked up: where the phone is, or the address of the middle of a panned map. */
  awaited: Record<LocationField, boolean>;

  /** Absent until they have come. */
  products?: Products;
  /** They could not be loaded. */
  hasNoProducts: boolean;
  category?: Category;
  offer?: Offer;
  selectedAccount?: AccountEntry;

  activeModalName: Panel;
  /** The booking that a driver is sought for, whatever ride is followed meanwhile. */
  search?: DriverSearch;
  ride?: CurrentRide;
  /** The rides that may still bring a cab, whatever shows. Each is asked about before another is booked. */
  liveRides: RideIds[];
  /** The host has closed the feature: whatever still runs books nothing any more. */
  hasLeft: boolean;

  /** How many requests cover the screen until they end. */
  loading: number;
  /** What the customer is told, one after another. */
  alerts: CabAlert[];
}

export interface CabAlert {
  title: string;
  message: string;
  /** Closing it leaves the feature: it can't go on. */
  exits: boolean;
}

const initialState: OlaState = {
  activeField: 'pickup',
  isMapMoving: false,
  awaited: { pickup: false, dropoff: false },
  hasNoProducts: false,
  liveRides: [],
  hasLeft: false,
  activeModalName: 'TAXILIST',
  loading: 0,
  alerts: [],
};

/** Replaces the fields that are named; one given as undefined is cleared. */
export const change = createAction<Partial<OlaState>>('CHANGE');

export function olaReducer(state = initialState, action: UnknownAction): OlaState {
  return change.match(action) ? { ...state, ...action.payload } : state;
}

/** Shows what changes, while developing. It holds addresses and accounts, so customers' phones never log it. */
const logging: Middleware = () => next => action => {
  if (change.match(action)) console.debug('cab', action.payload);
  return next(action);
};

/** One for each showing of the feature: what comes late for a former customer ends in a store that has gone. */
export function createCabStore() {
  return configureStore({
    reducer: olaReducer,
    middleware: standard => {
      const stages = standard({ serializableCheck: false, immutableCheck: false });
      return __DEV__ ? stages.concat(logging) : stages;
    },
  });
}

export type CabDispatch = ReturnType<typeof createCabStore>['dispatch'];

/** What the feature does beyond one screen: `dispatch` runs it, `read` gives the state of each moment. */
export type CabThunk<Result> = (dispatch: CabDispatch, read: () => OlaState) => Result;

export const useCabDispatch = () => useDispatch<CabDispatch>();

/** Reads from the store, and draws anew when what it reads has changed. */
export function useCabState<Value>(read: (state: OlaState) => Value): Value {
  return useSelector(read);
}
