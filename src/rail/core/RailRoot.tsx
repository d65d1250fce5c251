import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { PlainPage } from '../../common/PlainPage';
import { AddPassenger } from '../booking/AddPassenger';
import { PassengerDetailsM } from '../booking/PassengerDetailsM';
import { DialogHost } from '../kit/dialogs';
import { BookingSuccess } from '../payment/BookingSuccess';
import { ItenaryPayment } from '../payment/ItenaryPayment';
import { ReviewItenary } from '../payment/ReviewItenary';
import { WaitPage } from '../payment/WaitPage';
import { QuickBook } from '../search/QuickBook';
import { QuickBookDetails } from '../search/QuickBookDetails';
import { RecentSearches } from '../search/RecentSearches';
import { TrainList } from '../search/TrainList';
import { IrctcM } from './IrctcM';
import type { RailRoutes, RailScreenProps } from './routes';

const Stack = createStackNavigator<RailRoutes>();

const railRoutes: { [Name in keyof RailRoutes]: ComponentType<RailScreenProps<Name>> } = {
  IrctcM,
  TrainList,
  PassengerDetailsM,
  ReviewItenary,
  ItenaryPayment,
  RecentSearches,
  AddPassenger,
  BookingSuccess,
  IRCTCAccountCreationStep1: () => <PlainPage name="IRCTC account, step 1" />,
  IRCTCAccountCreationStep2: () => <PlainPage name="IRCTC account, step 2" />,
  IRCTCAccountCreationStep3: () => <PlainPage name="IRCTC account, step 3" />,
  WaitPage,
  Home: IrctcM,
  QuickBook,
  QuickBookDetails,
};

/** The rail feature: its screens, each with a busy sign and messages of its own. */
export function RailRoot() {
  return (
    <NavigationContainer>
      <Stack.Navigator
        initialRouteName="IrctcM"
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <DialogHost>{children}</DialogHost>}
      >
        {Object.entries(railRoutes).map(([name, screen]) => (
          <Stack.Screen
            key={name}
            name={name as keyof RailRoutes}
            component={screen as ComponentType<object>}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
