import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Gradient } from '../../common/Gradient';
import { AutoImage } from './AutoImage';
import { palette } from './theme';

/** How much of the screen lies below the picture. */
const presets = { stretch: 0, medium: '70%', budget: '60%', small: '90%' } as const;

export type WallpaperPreset = keyof typeof presets;

interface WallpaperProps {
  preset?: WallpaperPreset;
  style?: StyleProp<ViewStyle>;
  /** Another picture in place of the program's own. */
  backgroundImage?: ImageSourcePropType;
}

/** The picture behind a screen; place it first, so that the content lies over it. */
export function Wallpaper({ preset = 'stretch', style, backgroundImage }: WallpaperProps) {
  return (
    <View
      pointerEvents="none"
      style={[styles.place, { bottom: presets[preset] }, preset === 'budget' && styles.low, style]}
    >
      {backgroundImage ? (
        <AutoImage source={backgroundImage} resizeMode="stretch" style={styles.whole} />
      ) : (
        <OrangeSky />
      )}
    </View>
  );
}

function OrangeSky() {
  return (
    <View style={styles.whole}>
      <Gradient from={palette.orange} to={palette.darkRed} end={[0.6, 1]} />
      <View style={[styles.glow, styles.topGlow]} />
      <View style={[styles.glow, styles.footGlow]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0 },
  // On a turned phone, too, months and tabs are written on it in white.
  low: { minHeight: 240 },
  whole: { width: '100%', height: '100%', overflow: 'hidden' },
  glow: {
    position: 'absolute',
    width: 340,
    height: 340,
    borderRadius: 170,
    backgroundColor: palette.white,
    opacity: 0.06,
  },
  topGlow: { top: -150, right: -130 },
  footGlow: { bottom: -170, left: -150 },
});
