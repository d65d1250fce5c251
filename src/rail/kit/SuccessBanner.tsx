import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { colors } from '../../shell/kit/look';

/** What has worked. */
export function SuccessBanner({ title }: { title: string }) {
  return (
    <View style={styles.banner}>
      <Icon name="check" size={36} color="#fff" />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 12,
    backgroundColor: colors.good,
  },
  title: { fontSize: 20, fontWeight: '800', textAlign: 'center', color: '#fff' },
});
