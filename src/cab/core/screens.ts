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
  WaitPage: onDemand(() => import('../start/WaitPage').then(file => file.WaitPage)),
  MyRides: onDemand(() => import('../history/MyRides').then(file => file.MyRides)),
  RideDetails: onDemand(() => import('../history/RideDetails').then(file => file.RideDetails)),
  AccountSelection: onDemand(() =>
    import('../booking/AccountSelection').then(file => file.AccountSelection),
  ),
  DezUzuderu: onDemand(() => import('../support/DezUzuderu').then(file => file.DezUzuderu)),
  PlacePicker: onDemand(() => import('../places/PlacePicker').then(file => file.PlacePicker)),
  RateRide: onDemand(() => import('../history/RateRide').then(file => file.RateRide)),
};
