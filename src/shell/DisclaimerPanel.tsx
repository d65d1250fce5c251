import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../common/Text';
import { AppStyles } from './appStyles';
import { settings } from './settings';

const paragraph = `By clicking on the hyper-link, you will be redirected to IRCTC Rail ticketing section of ${settings.bankSiteName}. Please note train listing, booking, cancellation and all other services available at IRCTC Rail Ticketing section are provided by Indian Railway Catering and Tourism Corporation Limited ("IRCTC") and these services shall be provided at the sole discretion of IRCTC and will be governed by terms and conditions of IRCTC. Qorvi Bank is only the facilitator and does not bear any responsibility for the same.`;

/** Tells that the customer leaves the bank's site. Whoever shows it brings the frame and closes it. */
export function DisclaimerPanel({ onRequestClose }: { onRequestClose: () => void }) {
  const { styles: shared, fStyles } = AppStyles;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text
        accessibilityRole="header"
        style={[fStyles.txtSecondaryBgMd, fStyles.underline, styles.centred]}
      >
        Disclaimer
      </Text>
      <Text style={[fStyles.txtDarkGrayMdMd, styles.centred, styles.paragraph]}>{paragraph}</Text>
      <View style={shared.rowCC}>
        <Pressable
          accessibilityRole="button"
          style={[styles.button, { backgroundColor: fStyles.primaryColor }]}
          onPress={onRequestClose}
        >
          <Text style={fStyles.txtWhiteBgBold}>OK</Text>
        </Pressable>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 14 },
  centred: { textAlign: 'center' },
  paragraph: { lineHeight: 19 },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 30, borderRadius: 10 },
});
