import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { buyingScreens } from '../buying/screens';
import { LogicalScreen } from '../entry/LogicalScreen';
import { SelectAccount } from '../entry/SelectAccount';
import { palette } from '../kit/theme';
import { portfolioScreens } from '../portfolio/screens';
import { searchScreens } from '../search/screens';
import { AppDrawer } from './AppDrawer';
import { LinkWebView } from './LinkWebView';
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

/** The top of the screen tree. The entry gate comes first and lets the customer in. */
export function AppNavigator() {
  return (
    <NavigationContainer theme={whiteScreens}>
      <RootStack.Navigator initialRouteName="LogicalScreen" screenOptions={options}>
        {Object.entries(screens).map(([name, screen]) => (
          <RootStack.Screen key={name} name={name as keyof RootRoutes} component={screen} />
        ))}
      </RootStack.Navigator>
    </NavigationContainer>
  );
}
