import { colors, type KitColors } from '../../shell/kit/look';

/** The cab feature keeps its colour in every segment. Good news in that red would look like bad. */
export const cabColors: KitColors = {
  primary: '#97291e',
  secondary: '#97291e',
  message: colors.ink,
};
