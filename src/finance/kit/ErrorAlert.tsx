import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalMessage } from '../core/stores/secureLoads';
import { Button } from './Button';
import { SpringDialog } from './SpringDialog';
import { Text } from './Text';
import { color, palette, typography } from './theme';

interface Acknowledgement {
  /** Who shows the alert. The wizard's last step, "budget-3", has nothing to stay for: OK leads back. */
  name?: string;
  /** Told false when the customer has read the alert. */
  removeFAQScreen?: (isShown: boolean) => void;
}

function useAcknowledge({ name, removeFAQScreen }: Acknowledgement) {
  const navigation = useNavigation();
  return () => (name === 'budget-3' ? navigation.goBack() : removeFAQScreen?.(false));
}

interface ErrorAlertProps extends Acknowledgement {
  header?: string;
  message?: string;
  footer?: string;
}

/** What a `ModalPop` tells the customer, who can only acknowledge it. */
export function ErrorAlert({ header, message, footer, ...acknowledgement }: ErrorAlertProps) {
  const acknowledge = useAcknowledge(acknowledgement);
  return (
    <View accessibilityRole="alert" style={styles.alert}>
      <Text accessibilityRole="header" text={header || 'Alert'} style={styles.header} />
      <Text text={message || generalMessage} style={styles.message} />
      <Button
        preset="link"
        text={footer || 'OK'}
        textStyle={styles.footerText}
        style={styles.footer}
        onPress={acknowledge}
      />
    </View>
  );
}

interface ModalPopProps {
  visible: boolean;
  /** For the system's back key, which does the same as the button of the content. */
  onClose: () => void;
  children: ReactNode;
}

/** A message that springs up over the page. */
export function ModalPop({ visible, onClose, children }: ModalPopProps) {
  return (
    <SpringDialog visible={visible} name="Alert" onClose={onClose} style={styles.card}>
      {children}
    </SpringDialog>
  );
}

interface Message {
  text: string;
  onRead?: () => void;
}

/** For what a screen has to tell after a press: `tell` shows it in the `alert` that the screen draws. */
export function useAlert() {
  const [message, tell] = useState<Message>();

  function close() {
    tell(undefined);
    message?.onRead?.();
  }

  const alert = (
    <ModalPop visible={message !== undefined} onClose={close}>
      <ErrorAlert message={message?.text} removeFAQScreen={close} />
    </ModalPop>
  );
  return { tell, alert };
}

/** An alert that is there as soon as it is mounted, and once only. */
export function ModalError({ message, name }: { message: string; name?: string }) {
  const [isShown, setShown] = useState(true);
  const alert = { name, removeFAQScreen: setShown };
  return (
    <ModalPop visible={isShown} onClose={useAcknowledge(alert)}>
      <ErrorAlert message={message} {...alert} />
    </ModalPop>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0 },
  alert: { alignItems: 'center', paddingTop: 24 },
  header: { fontFamily: typography.MulishExtraBold, fontSize: 18, lineHeight: 24 },
  message: {
    paddingHorizontal: 24,
    paddingTop: 8,
    paddingBottom: 24,
    fontFamily: typography.MulishMedium,
    lineHeight: 22,
    textAlign: 'center',
  },
  footer: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 52,
    borderTopWidth: 1,
    borderTopColor: color.line,
  },
  footerText: { fontFamily: typography.MulishExtraBold, fontSize: 15, color: palette.darkRed },
});
