import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { pageLayout } from '../../../common/TappablePage';
import { analysisScreens } from '../../analysis/screens';
import { budgetScreens } from '../../budget/screens';
import { demoScreens } from '../../demo/screens';
import { color } from '../../kit/theme';
import { transactionScreens } from '../../transactions/screens';
import { ActivityErrorBoundary } from './ActivityErrorBoundary';
import type { ContainerRef } from './backKey';
import type { PlentoraRoutes, RouteName, Screens } from './routes';

const screens: Screens<PlentoraRoutes> = {
  ...analysisScreens,
  ...transactionScreens,
  ...budgetScreens,
  ...demoScreens,
};

const Stack = createStackNavigator<PlentoraRoutes>();

/** What shows behind a transparent screen, below its wallpaper. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: color.background },
};

/** So near to the edge a swipe back begins on an iPhone. Further in it would take the thumb of a budget that is still 0. */
const backSwipe = 30;

interface AppNavigatorProps {
  ref: ContainerRef;
  onStateChange: (state: NavigationState | undefined) => void;
}

/** All screens of the program in one stack; it always opens on the dashboard. */
export function AppNavigator({ ref, onStateChange }: AppNavigatorProps) {
  return (
    <NavigationContainer ref={ref} theme={theme} onStateChange={onStateChange}>
      <ActivityErrorBoundary>
        <Stack.Navigator
          initialRouteName="dashboard"
          screenOptions={{ headerShown: false, gestureResponseDistance: backSwipe }}
          screenLayout={pageLayout}
        >
          {Object.entries(screens).map(([name, screen]) => (
            <Stack.Screen
              key={name}
              name={name as RouteName}
              component={screen as ComponentType<object>}
            />
          ))}
        </Stack.Navigator>
      </ActivityErrorBoundary>
    </NavigationContainer>
  );
}
