import type { ComponentType } from 'react';
import { onDemand } from '../../common/onDemand';
import { OlaHome } from '../home/OlaHome';
import { OlaInitView } from '../start/OlaInitView';
import type { CabRoutes, CabScreenProps } from './routes';

type Screens = { [Name in keyof CabRoutes]: ComponentType<CabScreenProps<Name>> };

/** The first shows first. Start-up and home are there from the start; the others load when they are opened. */
export const cabRoutes: Screens = {
  OlaInitView,
  OlaHome,
  WaitPage: onDemand(() => import('../start/WaitPage'), 'WaitPage'),
  MyRides: onDemand(() => import('../history/MyRides'), 'MyRides'),
  RideDetails: onDemand(() => import('../history/RideDetails'), 'RideDetails'),
  AccountSelection: onDemand(() => import('../booking/AccountSelection'), 'AccountSelection'),
  DezUzuderu: onDemand(() => import('../support/DezUzuderu'), 'DezUzuderu'),
  PlacePicker: onDemand(() => import('../places/PlacePicker'), 'PlacePicker'),
  RateRide: onDemand(() => import('../history/RateRide'), 'RateRide'),
};
