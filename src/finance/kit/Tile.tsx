import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RemotePicture } from './RemotePicture';
import { Text } from './Text';
import { palette, typography } from './theme';

interface TileProps {
  /** The picture; without one the tile shows the first letters of the name. */
  url?: string;
  name?: string;
  /** The ground behind the picture. */
  color?: string;
  size?: number;
  /** Of the picture; one that brings its own ground fills the tile. */
  pictureSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** What stands for a category, a merchant or a group of offers. */
export function Tile({ url, name = '', color, size = 36, pictureSize = 24, style }: TileProps) {
  const ground = url ? color : initialsGround;
  const picture = { width: pictureSize, height: pictureSize };
  return (
    <View style={[styles.tile, { width: size, height: size, backgroundColor: ground }, style]}>
      {url ? (
        <RemotePicture url={url} style={picture} />
      ) : (
        <Text aria-hidden text={name.slice(0, 2)} style={styles.initials} />
      )}
    </View>
  );
}

const initialsGround = '#a45aef';

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 10 },
  initials: { fontFamily: typography.MulishBold, fontSize: 12, color: palette.white },
});
