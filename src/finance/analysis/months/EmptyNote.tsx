import { StyleSheet, View } from 'react-native';
import { Icon, palette, Text, typography } from '../../kit';
import type { IconName } from '../../kit/icons';

/** Says that there is nothing to show of a month. */
export function EmptyNote({ text }: { text: string }) {
  return (
    <View style={styles.note}>
      <PictureDisc icon="calender" />
      <Text text={text} style={styles.text} />
    </View>
  );
}

export function PictureDisc({ icon }: { icon: IconName }) {
  return (
    <View style={styles.disc}>
      <Icon icon={icon} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: { minHeight: 360, padding: 24, gap: 16, alignItems: 'center', justifyContent: 'center' },
  disc: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: palette.bgOrange,
  },
  picture: { width: 44, height: 44, tintColor: palette.orange },
  text: {
    maxWidth: 310,
    fontFamily: typography.MulishBold,
    lineHeight: 21,
    color: palette.darkRed,
    textAlign: 'center',
  },
});
