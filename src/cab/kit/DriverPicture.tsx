import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { colors } from '../../shell/kit/look';

/** Stands for every driver: the operator sends no pictures of them. */
export function DriverPicture({ size = 44 }: { size?: number }) {
  return (
    <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
      <Icon name="user" size={0.6 * size} color={colors.muted} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.line },
});
