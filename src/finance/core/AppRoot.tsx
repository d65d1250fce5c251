import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import * as storage from '../../common/storage';
import { TapShield } from '../../common/TapShield';
import { LeaveProgram, Loader, Screen, Waiting } from '../kit';
import { getAuthToken } from './gateway/accessToken';
import { mainBridge } from './hostBridge';
import { setAppNavigation } from './navigation/AppNavigation';
import { AppNavigator } from './navigation/AppNavigator';
import { canExit, useBackButtonHandler } from './navigation/backKey';
import { FailurePage } from './navigation/FailurePage';
import { NAVIGATION_PERSISTENCE_KEY, useNavigationPersistence } from './navigation/navigationState';
import type { PlentoraRoutes } from './navigation/routes';
import { type Session, startSession } from './session';
import { type RootStore, setupRootStore } from './stores/RootStore';
import { RootStoreProvider } from './stores/StoreContext';
import { failureText, type StoreOutcome } from './stores/secureLoad';
import { useLoad, useRound } from './stores/useLoad';
import { readUserRecord, type UserRecord } from './userData';

/** What the host app starts; `userdata` is the customer record as JSON text. */
export function AppRoot({ userdata }: { userdata?: unknown }) {
  const [userRecord] = useState(() => readUserRecord(userdata));

  useEffect(() => {
    if (userdata !== undefined) console.info('handshakeSucess');
  }, [userdata]);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {/* Around the shield: who taps is there, also when the tap doesn't count. */}
      <View style={styles.whole} onStartShouldSetResponderCapture={reportActivity}>
        <TapShield>
          {userRecord ? (
            <Program userRecord={userRecord} />
          ) : (
            <FailurePage onRestart={() => mainBridge()?.resetartSdk()} />
          )}
        </TapShield>
      </View>
    </SafeAreaProvider>
  );
}

/** Sees each touch first, and leaves it to what lies below. */
function reportActivity(): boolean {
  console.info('active');
  mainBridge()?.increasedPlentoraSession();
  return false;
}

function Program({ userRecord }: { userRecord: UserRecord }) {
  const [session] = useState(() => startSession(userRecord));
  const [rootStore, setRootStore] = useState<RootStore>();
  const [round, tryAgain] = useRound();
  const token = useLoad(() => obtainToken(session), [session, round]);
  const navigation = useRef<NavigationContainerRef<PlentoraRoutes>>(null);
  const { onNavigationStateChange } = useNavigationPersistence(storage, NAVIGATION_PERSISTENCE_KEY);
  useBackButtonHandler(navigation, canExit);

  useEffect(() => {
    setAppNavigation(navigation);
    setupRootStore(session).then(setRootStore);
    return () => {
      session.ended = true;
    };
  }, [session]);

  if (!rootStore) return null;
  if (token?.ended !== 'done') {
    return <LoadingPage failure={failureText(token)} onRetry={tryAgain} />;
  }
  return (
    <RootStoreProvider value={rootStore}>
      <AppNavigator ref={navigation} onStateChange={onNavigationStateChange} />
    </RootStoreProvider>
  );
}

/** It stays while there is no token, and has a way out of the program. */
function LoadingPage({ failure, onRetry }: { failure: string; onRetry: () => void }) {
  return (
    <Screen statusBar="dark-content">
      {failure ? (
        <Waiting error={failure} onRetry={onRetry} style={styles.failure} />
      ) : (
        <Loader loadingText="Financial Insights on your finger-tips" />
      )}
      <LeaveProgram />
    </Screen>
  );
}

/** Gets the token of this start. Nothing shows without one. */
async function obtainToken(session: Session): Promise<StoreOutcome> {
  const result = await getAuthToken(session);
  if (session.ended) return { ended: 'overtaken' };
  storage.save('userData', session.userRecord);
  if (result?.ok) return { ended: 'done' };
  const isOffline = result?.problem.kind === 'cannot-connect';
  return isOffline ? { ended: 'refused', text: offline } : { ended: 'failed' };
}

const offline = 'We can’t reach the bank. Please check your internet connection and try again.';

const styles = StyleSheet.create({ whole: { flex: 1 }, failure: { flex: 1, padding: 24 } });
