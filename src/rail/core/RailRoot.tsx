import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { onDemand } from '../../common/onDemand';
import { startSessionTimer } from '../../shell/sessionTimers';
import { IrctcM } from '../home/IrctcM';
import type { RailRoutes, RailScreenProps } from './routes';
import { ScreenStack } from './ScreenStack';

type Screens = { [Name in keyof RailRoutes]: ComponentType<RailScreenProps<Name>> };

/** Only the home is there from the start; the others load when they are opened. */
const railRoutes: Screens = {
  IrctcM,
  Home: IrctcM,
  TrainList: onDemand(() => import('../search/TrainList').then(file => file.TrainList)),
  RecentSearches: onDemand(() =>
    import('../home/RecentSearches').then(file => file.RecentSearches),
  ),
  QuickBook: onDemand(() => import('../home/QuickBook').then(file => file.QuickBook)),
  QuickBookDetails: onDemand(() =>
    import('../home/QuickBookDetails').then(file => file.QuickBookDetails),
  ),
  PassengerDetailsM: onDemand(() =>
    import('../booking/PassengerDetailsM').then(file => file.PassengerDetailsM),
  ),
  AddPassenger: onDemand(() => import('../booking/AddPassenger').then(file => file.AddPassenger)),
  ReviewItenary: onDemand(() =>
    import('../payment/ReviewItenary').then(file => file.ReviewItenary),
  ),
  ItenaryPayment: onDemand(() =>
    import('../payment/ItenaryPayment').then(file => file.ItenaryPayment),
  ),
  WaitPage: onDemand(() => import('../payment/WaitPage').then(file => file.WaitPage)),
  BookingSuccess: onDemand(() =>
    import('../payment/BookingSuccess').then(file => file.BookingSuccess),
  ),
  IRCTCAccountCreationStep1: onDemand(() =>
    import('../registration/IRCTCAccountCreationStep1').then(
      file => file.IRCTCAccountCreationStep1,
    ),
  ),
  IRCTCAccountCreationStep2: onDemand(() =>
    import('../registration/IRCTCAccountCreationStep2').then(
      file => file.IRCTCAccountCreationStep2,
    ),
  ),
  IRCTCAccountCreationStep3: onDemand(() =>
    import('../registration/IRCTCAccountCreationStep3').then(
      file => file.IRCTCAccountCreationStep3,
    ),
  ),
};

/** The rail feature. */
export function RailRoot() {
  // The host may close the program without being asked, and keep its code running.
  useEffect(startSessionTimer, []);

  return (
    <NavigationContainer>
      <ScreenStack screens={railRoutes} />
    </NavigationContainer>
  );
}
