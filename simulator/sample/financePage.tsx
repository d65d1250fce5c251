import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { startSession } from '../../src/finance/core/session';
import { createEnvironment } from '../../src/finance/core/stores/environment';
import { RootStoreModel } from '../../src/finance/core/stores/RootStore';
import { RootStoreProvider } from '../../src/finance/core/stores/StoreContext';
import { cardLook, SectionHeading } from '../../src/finance/kit';

const Stack = createStackNavigator();
const asha = { userId: 'ASHA01', FedID: 'FED-ASHA01', userSegment: 'DF' };
const store = RootStoreModel.create(
  { curatedStore: { userData: asha } },
  createEnvironment(startSession(asha)),
);

/** What a page of the personal-finance program finds around it. */
export function FinancePage({ Page }: { Page: ComponentType }) {
  return (
    <RootStoreProvider value={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="page" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreProvider>
  );
}

/** Shows one kind of widget. */
export function FinanceCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <SectionHeading title={title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ card: { ...cardLook, gap: 12 } });
