import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { startSession } from '../../src/finance/core/session';
import { createEnvironment } from '../../src/finance/core/stores/environment';
import { RootStoreModel } from '../../src/finance/core/stores/RootStore';
import { RootStoreProvider } from '../../src/finance/core/stores/StoreContext';

const Stack = createStackNavigator();
const asha = { userId: 'ASHA01', FedID: 'FED-ASHA01', userSegment: 'DF' };
const store = RootStoreModel.create(
  { curatedStore: { userData: asha } },
  createEnvironment(startSession(asha)),
);

/** What a page of the personal-finance program finds around it. */
export function FinancePage({ Page }: { Page: ComponentType }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <RootStoreProvider value={store}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="page" component={Page} />
          </Stack.Navigator>
        </NavigationContainer>
      </RootStoreProvider>
    </SafeAreaProvider>
  );
}
