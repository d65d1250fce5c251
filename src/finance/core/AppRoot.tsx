import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Alert, Platform, ToastAndroid } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { LeaveProgram, Loader, Screen } from '../kit';
import { getAuthToken } from './gateway/accessToken';
import { mainBridge } from './hostBridge';
import { setAppNavigation } from './navigation/AppNavigation';
import { AppNavigator } from './navigation/AppNavigator';
import { canExit, useBackButtonHandler } from './navigation/backKey';
import { FailurePage } from './navigation/FailurePage';
import { NAVIGATION_PERSISTENCE_KEY, useNavigationPersistence } from './navigation/navigationState';
import type { PlentoraRoutes } from './navigation/routes';
import { type Session, startSession } from './session';
import * as storage from './storage';
import { type RootStore, setupRootStore } from './stores/RootStore';
import { RootStoreProvider } from './stores/StoreContext';
import { readUserRecord, type UserRecord } from './userData';

/** What the host app starts; `userdata` is the customer record as JSON text. */
export function AppRoot({ userdata }: { userdata?: unknown }) {
  const [userRecord] = useState(() => readUserRecord(userdata));

  useEffect(() => {
    if (userdata !== undefined) console.info('handshakeSucess');
  }, [userdata]);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {userRecord ? (
        <Program userRecord={userRecord} />
      ) : (
        <FailurePage onRestart={() => mainBridge()?.resetartSdk()} />
      )}
    </SafeAreaProvider>
  );
}

function Program({ userRecord }: { userRecord: UserRecord }) {
  const [session] = useState(() => startSession(userRecord));
  const [rootStore, setRootStore] = useState<RootStore>();
  const [hasToken, setHasToken] = useState(false);
  const navigation = useRef<NavigationContainerRef<PlentoraRoutes>>(null);
  const { onNavigationStateChange } = useNavigationPersistence(storage, NAVIGATION_PERSISTENCE_KEY);
  useBackButtonHandler(navigation, canExit);

  useEffect(() => {
    setAppNavigation(navigation);
    obtainToken(session).then(setHasToken);
    setupRootStore(session).then(setRootStore);
    return () => {
      session.ended = true;
    };
  }, [session]);

  if (!rootStore) return null;
  if (!hasToken) return <LoadingPage />;
  return (
    <RootStoreProvider value={rootStore}>
      <AppNavigator ref={navigation} onStateChange={onNavigationStateChange} />
    </RootStoreProvider>
  );
}

/** It stays when there is no token, so it has a way out of the program. */
function LoadingPage() {
  return (
    <Screen statusBar="dark-content">
      <Loader loadingText="Financial Insights on your finger-tips" />
      <LeaveProgram />
    </Screen>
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
