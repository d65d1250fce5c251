import { Alert } from 'react-native';
import { createSessionKeeper } from '../../common/sessionKeeper';
import { HostNativeLibrary } from '../../shell/hostBridge';

const keeper = createSessionKeeper({
  pingSeconds: 90,
  idleSeconds: 360,
  ping: () => HostNativeLibrary.extendSession('EXTENDSESSION'),
  expired: tellExpiry,
});

/** Keeps the host's session alive from now on. */
export const startSessionTimer = keeper.start;

/** The customer was active: six more minutes until the session ends. Every request does this itself. */
export const restartSessionExpiry = keeper.touch;

/** Ends pings and expiry when the host has closed the program by itself. */
export const stopSessionTimers = keeper.stop;

/** Ends the rent feature and gives control back to the host. */
export function leaveToHost(): void {
  keeper.stop();
  HostNativeLibrary.sendIntent('retunIntent');
}

function tellExpiry() {
  const buttons = [{ text: 'OK', onPress: leaveToHost }];
  Alert.alert('Session Expired', 'Your session has been timed out', buttons, { cancelable: false });
}
