import { Alert, type AlertButton, AppState, BackHandler } from 'react-native';
import { mayTapAgain, shieldDuration, shieldEverywhere, shieldFinger } from './TapShield';

/**
 * An alert of the phone, which stays until one of its buttons is pressed. The shield doesn't reach it, so a question comes only
 * once the second tap of a double one can't answer it any more.
 */
export function phoneAlert(
  title: string,
  message: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
): void {
  const isQuestion = buttons.length > 1;
  const shielding = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress() {
      // The first tap has closed another alert, above this question: it comes again.
      if (isQuestion && mayTapAgain()) return phoneAlert(title, message, buttons);
      shieldEverywhere();
      onPress?.();
    },
  }));
  const show = () =>
    whenInFront(() => Alert.alert(title, message, shielding, { cancelable: false }));
  if (isQuestion && mayTapAgain()) {
    shieldEverywhere();
    // Nobody leaves the page that asks, or has it ask twice.
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => true);
    setTimeout(() => {
      backKey.remove();
      show();
    }, shieldDuration);
  } else {
    // The phone takes a moment to show it.
    shieldFinger();
    show();
  }
}

/** How many programs have ended since the code was loaded. */
let ended = 0;

/** For the end of a program: the next one may be another customer's, and what still waits isn't for him. */
export function endAlerts() {
  ended += 1;
}

/** Once the customer is back from another app, where Android loses an alert. Not at all when the program ends before. */
export function whenInFront(show: () => void) {
  if (AppState.currentState !== 'background') return show();
  const endedBefore = ended;
  const returning = AppState.addEventListener('change', state => {
    if (state === 'background') return;
    returning.remove();
    // A session that has run out meanwhile ends by the same event, maybe after this.
    queueMicrotask(() => {
      if (ended === endedBefore) show();
    });
  });
}
