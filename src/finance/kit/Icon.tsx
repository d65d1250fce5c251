/*
 * Draws a named picture as vector shapes on a 24 by 24 grid, scaled to the size in `style`. The
 * outer component splits the style into size, tint and placement; the inner one picks between
 * letters on a tile and a drawn path, with or without a disc behind it.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path, Rect, Text as SvgText } from 'react-native-svg';
import { drawings } from './drawings';
import { type IconName, icons, type Picture } from './icons';
import { palette, typography } from './theme';

interface IconProps {
  icon: IconName;
  /** Its size, and with `tintColor` another colour for the whole picture. */
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A picture of the kit. */
export function Icon({ icon, style, containerStyle }: IconProps) {
  // Size and tint are taken out because the SVG needs them separately; the rest, such as margins,
  // goes to the view around it.
  const { tintColor, width = 24, height = 24, ...place } = StyleSheet.flatten(style) ?? {};
  const size = { width, height } as ViewStyle;
  return (
    <View style={containerStyle}>
      <View style={[place as ViewStyle, size]}>
        <Svg width="100%" height="100%" viewBox="0 0 24 24">
          <PictureShapes picture={icons[icon]} tint={tintColor as string | undefined} />
        </Svg>
      </View>
    </View>
  );
}

function PictureShapes({ picture, tint }: { picture: Picture; tint?: string }) {
  if ('letters' in picture) {
    return (
      <>
        <Rect width={24} height={24} rx={6} fill={tint ?? picture.tile} />
        <SvgText
          x={12}
          y={16}
          fontFamily={typography.MulishBold}
          fontSize={11}
          textAnchor="middle"
          fill={palette.white}
        >
          {picture.letters}
        </SvgText>
      </>
    );
  }
  // On a disc the path shrinks to 24 × 0.583, about 14 units, and moves by 5, so it spans 5 to 19
  // and stays centred.
  const { drawing, ink = palette.black, tile, solid } = picture;
  // With a disc, the tint colours the disc and the path keeps its ink; otherwise the path itself
  // takes the tint.
  const color = tile ? ink : (tint ?? ink);
  return (
    <>
      {tile && <Rect width={24} height={24} rx={12} fill={tint ?? tile} />}
      <Path
        d={drawings[drawing]}
        transform={tile ? 'translate(5 5) scale(0.583)' : undefined}
        fill={solid ? color : 'none'}
        stroke={color}
        strokeWidth={tile ? 2.2 : 1.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  );
}
