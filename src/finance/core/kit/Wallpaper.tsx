import {
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { AutoImage } from './AutoImage';
import { palette } from './theme';

/** How much of the screen lies below the picture. */
const presets = { stretch: 0, medium: '70%', budget: '60%', small: '90%' } as const;

interface WallpaperProps {
  preset?: keyof typeof presets;
  style?: StyleProp<ViewStyle>;
  /** Another picture in place of the program's own. */
  backgroundImage?: ImageSourcePropType;
}

/** The picture behind a screen; place it first, so that the content lies over it. */
export function Wallpaper({ preset = 'stretch', style, backgroundImage }: WallpaperProps) {
  return (
    <View
      pointerEvents="none"
      style={[styles.place, { bottom: presets[preset] ?? presets.stretch }, style]}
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
    <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
      <Defs>
        <LinearGradient id="sky" x1="0" y1="0" x2="0.6" y2="1">
          <Stop offset="0" stopColor={palette.orange} />
          <Stop offset="1" stopColor={palette.darkRed} />
        </LinearGradient>
      </Defs>
      <Rect width={100} height={100} fill="url(#sky)" />
      <Circle cx={92} cy={6} r={34} fill={palette.white} opacity={0.06} />
      <Circle cx={8} cy={78} r={42} fill={palette.white} opacity={0.05} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, left: 0, right: 0 },
  whole: { width: '100%', height: '100%' },
});
