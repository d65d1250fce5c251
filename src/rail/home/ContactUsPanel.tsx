import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { Text } from '../../common/Text';
import { TextDivider } from '../../shell/kit/Lines';
import { text, useKitColors } from '../../shell/kit/look';
import { settings } from '../../shell/settings';

/** How the help desk for rail tickets is reached. */
export function ContactUsPanel() {
  return (
    <>
      <Line icon="phone" name="Call Center Number" value={settings.railHelpDeskNumber} />
      <Line icon="clock" name="Timing" value="07:00 - 21:00 Everyday" />
      <TextDivider />
      <Text style={text.heading}>Email Us</Text>
      <Line icon="mail" name="Email Id" value={settings.railHelpDeskEmail} />
    </>
  );
}

function Line({ icon, name, value }: { icon: IconName; name: string; value: string }) {
  const { secondary } = useKitColors();
  return (
    <View style={styles.line}>
      <Icon name={icon} size={20} color={secondary} />
      <View style={styles.words}>
        <Text style={text.label}>{name}</Text>
        <Text style={text.strong}>{value}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
});
