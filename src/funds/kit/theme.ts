/*
 * Defines the design values of the app and derives one theme per customer segment from them. Text
 * and card variants refer to colours by role name and not by value, so a derived theme only has to
 * replace entries in `colors` for the variants to follow. `WealthTheme` is the base of the others
 * and also the fallback of `themeForSegment`.
 */
import { createTheme } from '@shopify/restyle';
import { Platform, type TextStyle } from 'react-native';
import { palette } from './palette';

export { palette };

export const Fonts = {
  light: 'Helvetica-Light',
  regular: 'Helvetica',
  bold: 'Helvetica-Bold',
};

/**
 * Maps roles to palette entries. A change here reaches each derived theme that doesn't override
 * the same role, so check those before editing.
 */
const colors = {
  primary: palette.brownRed,
  primaryOpaque0_05: palette.brownRedOpaque0_05,
  primaryOpaque0_1: palette.brownRedOpaque0_1,
  primaryOpaque0_2: palette.brownRedOpaque0_2,
  primaryOpaque0_5: palette.brownRedOpaque0_5,
  secondary: palette.darkCharcoal,
  title: palette.darkCharcoal,
  text: palette.dimGray,
  textGray: palette.gray_2,
  text2: palette.gray3,
  white: palette.white,
  border: palette.lightGray,
  headerBg: palette.darkCharcoal,
  grayBg: palette.mediumGray,
  smallText: palette.suvaGray,
  success: palette.green,
  warning: palette.yellow,
  error: palette.errorRed,
  orange: palette.nriOrange,
  black: palette.black,
  darkLabel: palette.lightBlack,
  disabledBtn: palette.darkGray,
  cardSubBg: palette.silver,
  toolTipBorder: palette.fordGray,
  marivelSipBg: palette.lightPink,
  btnBackgroundViewAll: palette.lightBlue,
  chartBg: palette.mustardYellow,
  gray4: palette.gray4,
  textOrange: palette.orange,
  backgroundOrange: palette.lightOrange,
  backgroundCalculator: palette.mustard,
  backgroundMegaPhone: palette.aliceBlue,
  bannerTitle: palette.nriBlue,
  bannerText: palette.charcoal,
  marketNewsTitle: palette.kleinBlue,
  backgroundGreen: palette.successGreen,
  buttonBrown: palette.brown,
  darkButtonBrown: palette.darkBrown,
  borderColor: palette.borderColor,
  blueBackground: palette.blueBackground,
};

/**
 * Names don't follow size throughout: `xs` is 5 but `xxs` is 7. Numeric keys stand for their own
 * value, and only the listed ones exist.
 */
const spacing = {
  null: 0,
  2: 2,
  3: 3,
  4: 4,
  xs: 5,
  xxs: 7,
  8: 8,
  9: 9,
  s: 10,
  11: 11,
  12: 12,
  13: 13,
  14: 14,
  sm: 15,
  16: 16,
  17: 17,
  m: 20,
  23: 23,
  l: 24,
  ml: 30,
  xl: 40,
  xxl: 60,
  xxxl: 70,
};

/**
 * Shares names with `spacing` but not values: `m` is 4 here and 20 there. `xl` is large enough to
 * round small boxes fully.
 */
const borderRadii = { xs: 2, s: 3, m: 4, l: 5, 10: 10, lm: 12, mml: 16, xl: 75 };

type ThemeColor = keyof typeof colors;

/**
 * `More` keeps the exact type of the extras, so literals such as 'center' aren't widened to
 * string.
 */
function variant<More extends TextStyle>(
  fontSize: number,
  font: keyof typeof Fonts,
  color: ThemeColor,
  more?: More,
) {
  // The colour stays a role name, to be looked up in the active theme. Extras come last and would
  // win over the first three; spreading them when undefined adds nothing.
  return { fontSize, fontFamily: Fonts[font], color, ...more };
}

const centred = { textAlign: 'center' } as const;
/**
 * With one number the height is the same everywhere. `line(18, 16)` gives 18 on Android and 16
 * elsewhere.
 */
const line = (android: number, other = android) => ({
  lineHeight: Platform.OS === 'android' ? android : other,
});

/**
 * Where no line height is given, the platform's own spacing for the font applies. A colour written
 * here as a value instead of a role would stop following the segment's theme.
 */
const textVariants = {
  defaults: {},
  header: variant(20, 'light', 'white', { ...line(23), ...centred }),
  title: variant(20, 'light', 'title', line(23)),
  titleDark: variant(20, 'regular', 'title', { ...line(23), ...centred }),
  btnText: variant(16, 'regular', 'primary'),
  marketNewTitle: variant(16, 'regular', 'marketNewsTitle'),
  cardHeader: variant(12, 'regular', 'text'),
  cardHeaderLarge: variant(14, 'regular', 'text'),
  valueText: variant(14, 'light', 'text', line(18, 16)),
  valueResearchText: variant(12, 'light', 'text', line(16, 14)),
  viewAllText: variant(12, 'light', 'bannerTitle', line(16, 14)),
  bigText: variant(30, 'regular', 'primary', line(40)),
  smallLight: variant(12, 'light', 'text', line(16, 14)),
  marketNewsHeader: variant(16, 'bold', 'bannerText'),
  text14: variant(14, 'light', 'primary', line(18, 17)),
  text18: variant(18, 'regular', 'title', line(24)),
  smallText: variant(10, 'light', 'smallText', line(14)),
  text10: variant(10, 'regular', 'text'),
  switchBtn: variant(14, 'regular', 'title', { ...line(16, 18), ...centred }),
  orText: variant(14, 'regular', 'textGray', { ...line(16, 18), ...centred }),
  text12BOrange: variant(12, 'regular', 'textOrange'),
  text14Light: variant(14, 'light', 'text', { ...line(18, 16), ...centred }),
  text16Light: variant(16, 'light', 'text', { ...line(20, 18), ...centred }),
  xs: variant(10, 'light', 'text', line(14, 10)),
  xsBold: variant(8, 'bold', 'text', line(10)),
  largeLight: variant(18, 'light', 'primary', { ...line(21), ...centred }),
  xxlLight: variant(26, 'light', 'title', line(30)),
  text14Bold: variant(14, 'bold', 'text'),
  text16Regular: variant(16, 'regular', 'text', { fontWeight: 'bold' }),
  text12Bold: variant(12, 'bold', 'primary'),
  text24: variant(24, 'regular', 'primary'),
  text24Bold: variant(24, 'bold', 'black'),
  text16Bold: variant(16, 'bold', 'black'),
  text22Bold: variant(22, 'bold', 'black'),
  text12BWhite: variant(12, 'bold', 'white', centred),
};

/**
 * The entries of `defaults` apply beneath each named variant. `fundCard` sets just padding and
 * radius, so its white background and 0.5 border come from there.
 */
const cardVariants = {
  defaults: {
    padding: 'm',
    backgroundColor: 'white',
    borderRadius: 'm',
    borderColor: 'border',
    borderWidth: 0.5,
  },
  regular: { padding: 'sm', borderRadius: 'l', borderColor: 'border' },
  small: { padding: 's', borderRadius: 'xs', borderColor: 'border' },
  fundCard: { padding: 's', borderRadius: 'm' },
  marivelSip: {
    padding: 'sm',
    borderRadius: 'l',
    borderColor: 'border',
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.08,
    shadowRadius: 3.84,
    elevation: 3,
  },
} as const;

export const WealthTheme = createTheme({
  colors,
  spacing,
  borderRadii,
  textVariants,
  breakpoints: {},
  cardVariants,
});

/**
 * Taken from the base theme, so a new role or variant is known to the type at once.
 */
export type MfTheme = typeof WealthTheme;

/**
 * Roles that aren't overridden keep the wealth colours, and the type rejects unknown role names.
 * Spacing, radii and variants are the same objects in every theme, so none of them may be changed
 * in place.
 */
const withColors = (overrides: Partial<typeof colors>): MfTheme => ({
  ...WealthTheme,
  colors: { ...colors, ...overrides },
});

/**
 * The tints with opacity are separate palette entries and aren't computed from `primary`. A theme
 * with a new `primary` has to replace all four, or tinted areas keep the brown-red.
 */
export const GPCTheme = withColors({
  primary: palette.gpcGolden,
  secondary: palette.gpcGolden,
  headerBg: palette.gpcGolden,
  primaryOpaque0_05: palette.gpcGoldenOpaque0_05,
  primaryOpaque0_1: palette.gpcGoldenOpaque0_1,
  primaryOpaque0_2: palette.gpcGoldenOpaque0_2,
  primaryOpaque0_5: palette.gpcGoldenOpaque0_5,
});

/**
 * `primary` and its tints are already brown-red in the base, so only the two charcoal roles
 * change. `title` stays charcoal.
 */
export const RetailTheme = withColors({
  secondary: palette.brownRed,
  headerBg: palette.brownRed,
});

export const NriTheme = withColors({
  primary: palette.nriBlue,
  secondary: palette.nriOrange,
  headerBg: palette.nriOrange,
  primaryOpaque0_05: palette.nriBlueOpaque0_05,
  primaryOpaque0_1: palette.nriBlueOpaque0_1,
  primaryOpaque0_2: palette.nriBlueOpaque0_2,
  primaryOpaque0_5: palette.nriBlueOpaque0_5,
});

/**
 * Keys must match exactly, including case. Two codes share the NRI look.
 */
const themes = new Map([
  ['QORVIRWC', WealthTheme],
  ['QORVIRPC', GPCTheme],
  ['DUDOREZE', NriTheme],
  ['QORVIRPB', RetailTheme],
  ['QORVRNRI', NriTheme],
]);

/** The colours of a customer segment; the wealth look for every segment without one of its own. */
export function themeForSegment(segment: string): MfTheme {
  // Returns the same object for the same segment on each call, so repeated calls don't look like a
  // theme change to code that compares by reference.
  return themes.get(segment) ?? WealthTheme;
}

export default WealthTheme;
