import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/Button';
import { Text } from '../../kit/Text';
import { palette, typography } from '../../kit/theme';
import { trackEvent } from '../analytics';
import { useStores } from '../stores/StoreContext';

const apology =
  'The app ran into a problem and could not continue. We apologise for any inconvenience this has caused! Press the button below to restart the app and sign back in. Please contact us if this issue persists.';

export function ErrorScreen({ error, onRestart }: { error: unknown; onRestart: () => void }) {
  const { userData } = useStores().curatedStore;
  const isReported = useRef(false);

  useEffect(() => {
    if (isReported.current) return;
    isReported.current = true;
    const message = error instanceof Error ? error.message : '';
    const event = {
      EventCategory: 'Plentora',
      EventAction: 'error_screen_load',
      screen_name: 'ErrorPage',
      ...(message && { EventLabel: message }),
    };
    trackEvent('custom_event', event, userData, { withSegment: message !== '' });
  }, [error, userData]);

  return (
    <View style={styles.page}>
      <Text text={apology} style={styles.apology} />
      <Button text="Try Again" style={styles.button} onPress={onRestart} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    gap: 24,
    backgroundColor: palette.bgOrange,
  },
  apology: { fontFamily: typography.MulishBold, color: palette.black, textAlign: 'center' },
  button: { width: 200, backgroundColor: palette.bgOrange },
});
