import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { Text } from './Text';
import { spacing, typography } from './theme';

export function BulletItem({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <Icon icon="bullet" containerStyle={styles.bullet} style={styles.dot} />
      <Text text={text} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginTop: spacing[4],
    paddingBottom: spacing[4],
    borderBottomWidth: 1,
    borderBottomColor: '#3A3048',
  },
  bullet: { marginRight: spacing[4] - 1, marginTop: spacing[2] },
  dot: { width: 8, height: 8 },
  text: {
    flex: 1,
    fontFamily: typography.MulishRegular,
    color: '#BAB6C8',
    fontSize: 15,
    lineHeight: 22,
  },
});
