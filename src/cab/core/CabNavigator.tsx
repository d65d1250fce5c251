import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { pageLayout } from '../../common/TappablePage';
import { KitColorsContext } from '../../shell/kit/look';
import { cabColors } from '../kit/look';
import { PogressDialog } from '../kit/PogressDialog';
import type { CabRoutes } from './routes';
import { cabRoutes } from './screens';
import { change, createCabStore } from './store';

const Stack = createStackNavigator<CabRoutes>();

/** The map stays on the screen below other pages: an Android would bring it back where it was when they came. */
const screenOptions = { headerShown: false, detachPreviousScreen: Platform.OS !== 'android' };

/** The screens of the feature with what they share. */
export function CabNavigator() {
  const [store] = useState(createCabStore);
  useEffect(() => {
    store.dispatch(change({ hasLeft: false }));
    return () => void store.dispatch(change({ hasLeft: true }));
  }, [store]);

  return (
    <Provider store={store}>
      <KitColorsContext value={cabColors}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={screenOptions} screenLayout={pageLayout}>
            {Object.entries(cabRoutes).map(([name, screen]) => (
              <Stack.Screen
                key={name}
                name={name as keyof CabRoutes}
                component={screen as ComponentType<object>}
                options={name === 'PlacePicker' ? { animation: 'slide_from_bottom' } : undefined}
              />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
        <PogressDialog />
      </KitColorsContext>
    </Provider>
  );
}
