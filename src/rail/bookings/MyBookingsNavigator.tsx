import { createStackNavigator } from '@react-navigation/stack';
import { PlainPage } from '../../common/PlainPage';
import type { MyBookingsRoutes } from '../core/routes';

const Stack = createStackNavigator<MyBookingsRoutes>();

const routes: (keyof MyBookingsRoutes)[] = [
  'MyBookings',
  'CancelTicketEntry',
  'CancelTicketDetails',
  'CancelTicketConfirm',
  'TDREntry',
  'TDRPassengers',
  'TDRConfirm',
];

/** The screens of the tab "My Bookings", which has a way of its own inside the rail home. */
export function MyBookingsNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {routes.map(name => (
        <Stack.Screen key={name} name={name}>
          {() => <PlainPage name={name} />}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}
