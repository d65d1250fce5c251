import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { onDemand } from '../../common/onDemand';
import { startSessionTimer } from '../../shell/sessionTimers';
import { IrctcM } from '../home/IrctcM';
import { lastWord } from '../payment/debits';
import type { RailRoutes, RailScreenProps } from './routes';
import { ScreenStack } from './ScreenStack';

type Screens = { [Name in keyof RailRoutes]: ComponentType<RailScreenProps<Name>> };

/** Only the home is there from the start; the others load when they are opened. */
const railRoutes: Screens = {
  IrctcM,
  Home: IrctcM,
  TrainList: onDemand(() => import('../search/TrainList'), 'TrainList'),
  RecentSearches: onDemand(() => import('../home/RecentSearches'), 'RecentSearches'),
  QuickBook: onDemand(() => import('../home/QuickBook'), 'QuickBook'),
  QuickBookDetails: onDemand(() => import('../home/QuickBookDetails'), 'QuickBookDetails'),
  PassengerDetailsM: onDemand(() => import('../booking/PassengerDetailsM'), 'PassengerDetailsM'),
  AddPassenger: onDemand(() => import('../booking/AddPassenger'), 'AddPassenger'),
  ReviewItenary: onDemand(() => import('../payment/ReviewItenary'), 'ReviewItenary'),
  ItenaryPayment: onDemand(() => import('../payment/ItenaryPayment'), 'ItenaryPayment'),
  WaitPage: onDemand(() => import('../payment/WaitPage'), 'WaitPage'),
  BookingSuccess: onDemand(() => import('../payment/BookingSuccess'), 'BookingSuccess'),
  IRCTCAccountCreationStep1: onDemand(
    () => import('../registration/IRCTCAccountCreationStep1'),
    'IRCTCAccountCreationStep1',
  ),
  IRCTCAccountCreationStep2: onDemand(
    () => import('../registration/IRCTCAccountCreationStep2'),
    'IRCTCAccountCreationStep2',
  ),
  IRCTCAccountCreationStep3: onDemand(
    () => import('../registration/IRCTCAccountCreationStep3'),
    'IRCTCAccountCreationStep3',
  ),
};

/** The rail feature. */
export function RailRoot() {
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    function end() {
      setIsOver(true);
      return lastWord();
    }
    // The host may close the program without being asked, and keep its code running.
    return startSessionTimer(end);
  }, []);

  // What is still on its way would come up above his last word.
  if (isOver) return null;
  return (
    <NavigationContainer>
      <ScreenStack screens={railRoutes} />
    </NavigationContainer>
  );
}
