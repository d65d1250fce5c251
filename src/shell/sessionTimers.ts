import { Alert } from 'react-native';
import { createSessionKeeper } from '../common/sessionKeeper';
import { HostNativeLibrary } from './hostBridge';

const keeper = createSessionKeeper({
  pingSeconds: 90,
  idleSeconds: 600,
  ping: () => HostNativeLibrary.extendSession('EXTENDSESSIOM'),
  expired() {
    Alert.alert('', 'your session is expired');
    returnToHost();
  },
});

export const startSessionTimer = keeper.start;

/** The customer was active: ten more minutes until the session ends. */
export const restartSessionExpiry = keeper.touch;

/** Ends the feature at the customer's wish. */
export function backToHarlune() {
  keeper.stop();
  returnToHost();
}

function returnToHost() {
  HostNativeLibrary.sendIntent('retunIntent');
}
