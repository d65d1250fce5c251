import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { discLook, palette } from './theme';

/** The picture of a page that has nothing else to show. */
export function PictureDisc({ icon }: { icon: IconName }) {
  return (
    <View style={styles.disc}>
      <Icon icon={icon} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { ...discLook(96), backgroundColor: palette.bgOrange },
  picture: { width: 44, height: 44, tintColor: palette.orange },
});
