import {
  DefaultTheme,
  type EventArg,
  type NavigationAction,
  NavigationContainer,
} from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useState } from 'react';
import { pageLayout } from '../../common/TappablePage';
import { buyingScreens } from '../buying/screens';
import { useMfSelector } from '../core/store/store';
import { LogicalScreen } from '../entry/LogicalScreen';
import { SelectAccount } from '../entry/SelectAccount';
import { palette } from '../kit/theme';
import { portfolioScreens } from '../portfolio/screens';
import { searchScreens } from '../search/screens';
import { AppDrawer } from './AppDrawer';
import { LinkWebView } from './LinkWebView';
import { RiskProfileReminder } from './RiskProfileReminder';
import type { RootRoutes, Screens } from './routes';

const screens: Screens<RootRoutes> = {
  LogicalScreen,
  SelectAccount,
  AppDrawer,
  ...searchScreens,
  ...buyingScreens,
  ...portfolioScreens,
  LinkWebView,
};

const options: StackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'slide_from_right',
};

const whiteScreens = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: palette.white },
};

const RootStack = createStackNavigator<RootRoutes>();

/** Nobody goes back from the result of an order to the page that placed it, not even before the result is drawn. */
function stayAtResult(event: EventArg<'beforeRemove', true, { action: NavigationAction }>) {
  if (event.data.action.type === 'GO_BACK') event.preventDefault();
}

/** The top of the screen tree. The entry gate comes first and lets the customer in. */
export function AppNavigator() {
  const client = useMfSelector(state => state.user.clientCode);
  const profileChanges = useMfSelector(state => state.riskProfile.changeRiskProfile);
  const [isLetIn, setIsLetIn] = useState(false);
  return (
    <NavigationContainer
      theme={whiteScreens}
      onStateChange={state => setIsLetIn(state?.routes[0]?.name === 'AppDrawer')}
    >
      <RootStack.Navigator
        initialRouteName="LogicalScreen"
        screenOptions={options}
        screenLayout={pageLayout}
      >
        {Object.entries(screens).map(([name, screen]) => (
          <RootStack.Screen
            key={name}
            name={name as keyof RootRoutes}
            component={screen}
            listeners={name === 'CartOrderStatus' ? { beforeRemove: stayAtResult } : undefined}
          />
        ))}
      </RootStack.Navigator>
      {isLetIn && client && (
        // Looks anew for another client, and after a profile was saved.
        <RiskProfileReminder key={`${client.MWIClientCode} ${profileChanges}`} />
      )}
    </NavigationContainer>
  );
}
