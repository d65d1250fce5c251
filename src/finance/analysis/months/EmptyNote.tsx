import { StyleSheet, View } from 'react-native';
import { Icon, palette, Text, typography } from '../../kit';

/** Says that there is nothing to show of a month. */
export function EmptyNote({ text }: { text: string }) {
  return (
    <View style={styles.note}>
      <View style={styles.disc}>
        <Icon icon="calender" style={styles.picture} />
      </View>
      <Text text={text} style={styles.text} />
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
    maxWidth: 260,
    fontFamily: typography.MulishBold,
    lineHeight: 21,
    color: palette.darkRed,
    textAlign: 'center',
  },
});
