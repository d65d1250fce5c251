import { Alert } from 'react-native';
import { endAlerts, phoneAlert } from '../common/phoneAlert';
import { createSessionKeeper } from '../common/sessionKeeper';
import { HostNativeLibrary } from './hostBridge';

/** What the feature adds for a customer whose session ends. */
let lastWord = () => '';

const keeper = createSessionKeeper({
  pingSeconds: 90,
  idleSeconds: 600,
  ping: () => HostNativeLibrary.extendSession('EXTENDSESSIOM'),
  expired() {
    // On Android a later alert takes the place of this one, whose button leads back to the host.
    endAlerts();
    const [expired, word] = ['your session is expired', lastWord()];
    // On Android an alert goes with the program that shows it. This one has to be read.
    const leave = [{ text: 'OK', onPress: returnToHost }];
    if (word) return phoneAlert('', `${expired}. ${word}`, leave);
    Alert.alert('', expired);
    returnToHost();
  },
});

export function startSessionTimer(word = () => '') {
  lastWord = word;
  return keeper.start();
}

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
