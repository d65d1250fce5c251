import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { type ComponentType, useState } from 'react';
import { Easing } from 'react-native';
import { pageLayout } from '../../common/TappablePage';
import { classicScreens } from '../classic/screens';
import { homeScreens } from '../home/screens';
import { paymentScreens } from '../payments/screens';
import { propertyScreens } from '../properties/screens';
import { quickPayScreens } from '../quickpay/screens';
import { Landing } from './Landing';
import { homes, newContainer } from './navigation';
import type { RentRoute, RentRoutes, Screens } from './routes';
import { rentTheme } from './theme';

const screens: Screens<RentRoutes> = {
  Landing,
  ...homeScreens,
  ...propertyScreens,
  ...paymentScreens,
  ...quickPayScreens,
  ...classicScreens,
};

const slide = {
  animation: 'timing',
  config: { duration: 400, easing: Easing.out(Easing.cubic) },
} as const;

const options: StackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  transitionSpec: { open: slide, close: slide },
};

const Stack = createStackNavigator<RentRoutes>();

export function RentNavigator() {
  const [container] = useState(newContainer);
  return (
    <NavigationContainer ref={container} theme={rentTheme}>
      <Stack.Navigator initialRouteName="Landing" screenOptions={options} screenLayout={pageLayout}>
        {Object.entries(screens).map(([name, screen]) => (
          <Stack.Screen
            key={name}
            name={name as RentRoute}
            component={screen as ComponentType<object>}
            // On an iPhone a swipe from the edge would lead to what the customer is done with.
            options={{ gestureEnabled: !homes.has(name as RentRoute) }}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
