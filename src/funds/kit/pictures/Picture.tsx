import type { StyleProp, ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useMfTheme } from '../base';
import { palette } from '../palette';
import type { MfTheme } from '../theme';
import { type MfImageName, MfImages } from './mfImages';
import { svgText, type Tone } from './shapes';

interface PictureProps {
  name: MfImageName;
  /** Without one of the sizes, the picture keeps its proportions; without both, its own size. */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** One of the program's pictures, in the colours of the customer's segment. */
export function Picture({ name, width, height, style }: PictureProps) {
  const { colors } = useMfTheme();
  const [boxWidth, boxHeight] = MfImages[name].box;
  return (
    <SvgXml
      xml={svgText(MfImages[name], pictureColors(colors))}
      width={width ?? (height ? (height * boxWidth) / boxHeight : boxWidth)}
      height={height ?? (width ? (width * boxHeight) / boxWidth : boxHeight)}
      style={style}
    />
  );
}

const pictureColors = (colors: MfTheme['colors']): Record<Tone, string> => ({
  strong: colors.primary,
  middle: colors.primaryOpaque0_5,
  soft: colors.primaryOpaque0_1,
  white: palette.white,
  dark: palette.darkCharcoal,
  grey: palette.darkGray,
  pale: palette.mediumGray,
  orange: palette.mustardYellow,
});
