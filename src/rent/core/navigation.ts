import {
  type NavigationProp,
  StackActions,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BackHandler } from 'react-native';
import { returnTo } from '../../common/navigation';
import type { RentRoute, RentRoutes } from './routes';

/** There is one of each: opening it again returns to it. Every other route opens a fresh screen. */
const places: ReadonlySet<RentRoute> = new Set([
  'Home',
  'WelcomeScreen',
  'userDashboard',
  'NewDashboard',
  'MainContainer',
  'Dashboard',
  'LandlordHome',
  'TenantHome',
  'allProperty',
  'PropertyTnt',
  'Manage',
  'ScheduledPayCollect',
]);

type Opening<Name extends RentRoute> = undefined extends RentRoutes[Name]
  ? [name: Name, params?: RentRoutes[Name]]
  : [name: Name, params: RentRoutes[Name]];

export interface RentNavigation {
  open: <Name extends RentRoute>(...opening: Opening<Name>) => void;
  back: () => void;
}

/** The one way from a rent screen to the next. */
export function useRentNavigation(): RentNavigation {
  const navigation = useNavigation<NavigationProp<RentRoutes>>();
  return {
    open(...[name, params]) {
      if (places.has(name)) returnTo(navigation, name, params);
      else navigation.dispatch(StackActions.push(name, params));
    },
    back: () => navigation.goBack(),
  };
}

/** What the phone's back key does while this screen is in front, in place of going back. */
export function useBackKey(onPress: () => void): void {
  const press = useRef(onPress);
  press.current = onPress;
  useFocusEffect(
    useCallback(() => {
      const listener = BackHandler.addEventListener('hardwareBackPress', () => {
        press.current();
        return true;
      });
      return () => listener.remove();
    }, []),
  );
}
