import { Alert, type AlertButton } from 'react-native';
import { shieldDuration, shieldEverywhere, shieldFinger } from './TapShield';

/**
 * An alert of the phone, which stays until one of its buttons is pressed. The shield doesn't reach it, so a question comes only
 * once the second tap of a double one can't answer it any more.
 */
export function phoneAlert(
  title: string,
  message: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
): void {
  const shielding = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress() {
      shieldEverywhere();
      onPress?.();
    },
  }));
  const show = () => Alert.alert(title, message, shielding, { cancelable: false });
  if (buttons.length > 1) {
    shieldEverywhere();
    setTimeout(show, shieldDuration);
  } else {
    // The phone takes a moment to show it.
    shieldFinger();
    show();
  }
}
