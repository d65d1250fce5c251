import { createDrawerNavigator } from '@react-navigation/drawer';
import { TappablePage } from '../../common/TappablePage';
import { useMfSelector } from '../core/store/store';
import { portfolioDrawerScreens } from '../portfolio/screens';
import { searchDrawerScreens } from '../search/screens';
import { DrawerMenu } from './DrawerMenu';
import { drawerEntries } from './drawerEntries';
import type { DrawerRoutes, Screens } from './routes';

const screens: Screens<DrawerRoutes> = { ...searchDrawerScreens, ...portfolioDrawerScreens };

const Drawer = createDrawerNavigator<DrawerRoutes>();

// The coloured top of the menu takes part in its round corners.
const drawerStyle = { width: '85%', overflow: 'hidden' } as const;

/** The program behind its side menu, which opens only by the menu icon of a screen. */
export function AppDrawer() {
  const clientCode = useMfSelector(state => state.user.clientCode?.MWIClientCode);
  return (
    <Drawer.Navigator
      initialRouteName="Home"
      drawerContent={props => <DrawerMenu {...props} />}
      screenOptions={{ headerShown: false, swipeEnabled: false, drawerStyle }}
      // Every screen starts afresh for another client: nothing of the former one is left on it.
      screenLayout={({ children }) => <TappablePage key={clientCode}>{children}</TappablePage>}
    >
      {drawerEntries.map(({ route }) => (
        <Drawer.Screen key={route} name={route} component={screens[route]} />
      ))}
    </Drawer.Navigator>
  );
}
