import type { StackScreenProps } from '@react-navigation/stack';
import type { RideRecord } from './records';
import type { LocationField } from './store';

/** Every cab screen with what it must be told. */
export type CabRoutes = {
  OlaInitView: undefined;
  OlaHome: undefined;
  WaitPage: undefined;
  MyRides: undefined;
  RideDetails: { ride: RideRecord };
  AccountSelection: undefined;
  DezUzuderu: undefined;
  PlacePicker: { field: LocationField };
  RateRide: undefined;
};

export type CabScreenProps<Name extends keyof CabRoutes> = StackScreenProps<CabRoutes, Name>;
export type CabNavigation = CabScreenProps<keyof CabRoutes>['navigation'];
