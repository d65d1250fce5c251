import {
  type AlertButton,
  type AlertOptions,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { render } from 'react-native-web';
import { Modal } from './Modal';
import { Platform } from './platform';

interface ShownAlert {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options?: AlertOptions;
}

let shown: ShownAlert[] = [];
let draw: ((alerts: ShownAlert[]) => void) | undefined;
let lastId = 0;

export const Alert = {
  alert(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) {
    // While another app is in front, an Android loses it.
    if (Platform.OS === 'android' && document.hidden) return;
    lastId += 1;
    const all = buttons?.length ? buttons : [{ text: 'OK' }];
    show([...shown, { id: lastId, title, message, buttons: all, options }]);
  },
};

function show(alerts: ShownAlert[]) {
  shown = alerts;
  if (!draw) {
    const place = document.body.appendChild(document.createElement('div'));
    const root = render(<View />, place);
    draw = all => root.render(all.map(alert => <AlertDialog key={alert.id} {...alert} />));
  }
  draw(shown);
}

/** Takes the alerts of an ended program away. */
export function clearAlerts() {
  if (shown.length > 0) show([]);
}

function AlertDialog({ id, title, message, buttons, options }: ShownAlert) {
  const ios = Platform.OS === 'ios';
  const close = () => show(shown.filter(alert => alert.id !== id));

  function dismiss() {
    if (ios || !options?.cancelable) return;
    close();
    options.onDismiss?.();
  }

  function press(button: AlertButton) {
    close();
    button.onPress?.();
  }

  return (
    <Modal transparent visible onRequestClose={dismiss}>
      <Pressable accessible={false} style={styles.backdrop} onPress={dismiss}>
        <View
          role="alertdialog"
          aria-label={title || message}
          onStartShouldSetResponder={() => true}
          style={[styles.box, ios && styles.iosBox]}
        >
          {title ? <Text style={[styles.title, ios && styles.centred]}>{title}</Text> : null}
          {message ? <Text style={[styles.message, ios && styles.centred]}>{message}</Text> : null}
          <View style={[styles.buttons, ios && styles.iosButtons]}>
            {buttons.map((button, index) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of an alert never change
                key={index}
                accessibilityRole="button"
                style={[styles.button, ios && styles.iosButton, ios && index > 0 && styles.iosNext]}
                onPress={() => press(button)}
              >
                <Text style={[styles.label, ios && styles.iosLabel]}>{button.text ?? 'OK'}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
  box: {
    width: 300,
    maxWidth: '90%',
    backgroundColor: '#fff',
    borderRadius: 20,
    paddingTop: 22,
    paddingBottom: 10,
    paddingHorizontal: 24,
  },
  iosBox: { width: 270, borderRadius: 14, paddingHorizontal: 0, paddingBottom: 0 },
  title: { fontSize: 18, fontWeight: '600', color: '#1c1b1f', marginBottom: 8 },
  message: { fontSize: 14, lineHeight: 20, color: '#49454f' },
  centred: { textAlign: 'center', paddingHorizontal: 16, color: '#000' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 18 },
  iosButtons: { borderTopWidth: 0.5, borderTopColor: '#c6c6c8' },
  button: { paddingVertical: 10, paddingHorizontal: 12 },
  iosButton: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  iosNext: { borderLeftWidth: 0.5, borderLeftColor: '#c6c6c8' },
  label: { fontSize: 14, fontWeight: '600', color: '#3d5a9e' },
  iosLabel: { fontSize: 17, fontWeight: '400', color: '#007aff' },
});
