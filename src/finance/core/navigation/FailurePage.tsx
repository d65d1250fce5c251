import { StyleSheet } from 'react-native';
import { Button, Icon, LeaveProgram, palette, Screen, Text, typography } from '../../kit';

const apology =
  'The app ran into a problem and could not continue. We apologise for any inconvenience this has caused! Press the button below to restart the app and sign back in. Please contact us if this issue persists.';

/** Tells that the program can't go on; the customer restarts it or leaves. */
export function FailurePage({ onRestart }: { onRestart: () => void }) {
  return (
    <Screen backgroundColor={palette.bgOrange} statusBar="dark-content" style={styles.page}>
      <Icon icon="warning" style={styles.picture} />
      <Text text={apology} style={styles.apology} />
      <Button
        text="Try Again"
        textStyle={styles.buttonText}
        style={styles.button}
        onPress={onRestart}
      />
      <LeaveProgram />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', padding: 24, gap: 24 },
  picture: { width: 56, height: 56, tintColor: palette.orange },
  apology: { fontFamily: typography.MulishBold, color: palette.black, textAlign: 'center' },
  button: { width: 200, backgroundColor: palette.bgOrange },
  buttonText: { fontSize: 12, color: palette.darkRed },
});
