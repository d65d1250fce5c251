/*
 * Centres a calendar picture above a sentence from the caller, such as the one of EmptyList.
 */
import { StyleSheet, View } from 'react-native';
import { PictureDisc, palette, Text, typography } from '../../kit';

/** Says that there is nothing to show of a month. */
export function EmptyNote({ text }: { text: string }) {
  return (
    <View style={styles.note}>
      <PictureDisc icon="calender" />
      <Text text={text} style={styles.text} />
    </View>
  );
}

/**
 * The minimum height keeps the note well clear of the top even though its content is small.
 */
const styles = StyleSheet.create({
  note: { minHeight: 360, padding: 24, gap: 16, alignItems: 'center', justifyContent: 'center' },
  text: {
    maxWidth: 310,
    fontFamily: typography.MulishBold,
    lineHeight: 21,
    color: palette.darkRed,
    textAlign: 'center',
  },
});
