import { Alert, type AlertButton } from 'react-native';
import { shieldAfterAlert, shieldFinger } from './TapShield';

/** An alert of the phone, which stays until one of its buttons is pressed. */
export function phoneAlert(
  title: string,
  message: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
): void {
  const shielding = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress() {
      shieldAfterAlert();
      onPress?.();
    },
  }));
  // The phone takes a moment to show it.
  shieldFinger();
  Alert.alert(title, message, shielding, { cancelable: false });
}
