import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Alert, Platform, ToastAndroid } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Loader } from '../kit/Loader';
import { getAuthToken } from './gateway/accessToken';
import { setAppNavigation } from './navigation/AppNavigation';
import { AppNavigator } from './navigation/AppNavigator';
import { canExit, useBackButtonHandler } from './navigation/backKey';
import { NAVIGATION_PERSISTENCE_KEY, useNavigationPersistence } from './navigation/navigationState';
import type { PlentoraRoutes } from './navigation/routes';
import { type Session, startSession } from './session';
import * as storage from './storage';
import { type RootStore, setupRootStore } from './stores/RootStore';
import { RootStoreProvider } from './stores/StoreContext';
import { readUserRecord } from './userData';

/** What the host app starts; `userdata` is the customer record as JSON text. */
export function AppRoot({ userdata }: { userdata?: string }) {
  const [session] = useState(() => startSession(readUserRecord(userdata)));
  const [rootStore, setRootStore] = useState<RootStore>();
  const [hasToken, setHasToken] = useState(false);
  const navigation = useRef<NavigationContainerRef<PlentoraRoutes>>(null);
  const { onNavigationStateChange } = useNavigationPersistence(storage, NAVIGATION_PERSISTENCE_KEY);
  useBackButtonHandler(navigation, canExit);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a start happens once
  useEffect(() => {
    if (userdata !== undefined) console.info('handshakeSucess');
    setAppNavigation(navigation);
    obtainToken(session).then(setHasToken);
    setupRootStore(session).then(setRootStore);
    return () => {
      session.ended = true;
    };
  }, []);

  if (!rootStore) return null;
  if (!hasToken) return <Loader loadingText="Financial Insights on your finger-tips" />;
  return (
    <RootStoreProvider value={rootStore}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <AppNavigator ref={navigation} onStateChange={onNavigationStateChange} />
      </SafeAreaProvider>
    </RootStoreProvider>
  );
}

/** Whether this start has its token. Without one the customer is told why and can only leave. */
async function obtainToken(session: Session): Promise<boolean> {
  const result = await getAuthToken(session);
  if (session.ended) return false;
  storage.save('userData', session.userRecord);
  if (!result) return false;
  if (result.ok) {
    session.accessToken = result.access_token;
    return true;
  }
  tellFailure(result.problem.kind);
  return false;
}

function tellFailure(kind: string) {
  if (Platform.OS === 'android') {
    ToastAndroid.show(`Error ! ${kind}`, ToastAndroid.SHORT);
    return;
  }
  Alert.alert('Error !', kind, [{ text: 'Cancel', style: 'cancel' }, { text: 'OK' }]);
}
