/** The colours of the program; the `graph` group is for charts and the score gauge. */
export const palette = {
  black: '#414141',
  white: '#ffffff',
  offWhite: '#f3f4f8',
  greyText: '#8e97a0',
  mediumGreyText: '#727272',
  borderTab: 'rgba(142, 151, 160, .35)',
  orange: '#fe773a',
  lightOrange: '#fdd8b8',
  bgOrange: '#ffecdd',
  orangeDarker: '#EB9918',
  orange2: '#ffe7d2',
  orange3: '#fffaf5',
  orange4: '#ffe9d7',
  deepOrange: '#e77817',
  borderActive: '#f95d15',
  lightGrey: '#939AA4',
  lighterGrey: '#CDD4DA',
  angry: '#dd3333',
  deepPurple: '#5D2555',
  blue: '#053c6d',
  success: '#227d2f',
  error: '#d80000',
  paleGrey: 'rgba(243, 244, 248, 0.96)',
  borderGrey: '#f2f2f2',
  borderOrange: '#fdca9f',
  red: '#f45b56',
  darkRed: '#dd4c0b',
  borderLIghtOrange: '#fdd8b8',
  checkbox: { bg: '#f5f5f5', border: '#aec6d4', activeBg: '#f27b1a', activeBorder: '#b85709' },
  selectedRowBg: '#fff6ef',
  icon: { lightOrange: '#ffa177' },
  graph: {
    orangeLight: '#fec492',
    orangeMedium: '#ff7e45',
    orangeDark: '#f95c15',
    orangeTovrix: '#f8b77b',
    orangeknobTovrix: '#ff8033',
    whiteKnobTovrix: '#ffff',
    income: '#fe8716',
    expense: '#c44021',
    savings: '#199d6d',
  },
} as const;

/** Colours by what they are for. */
export const color = {
  palette,
  text: palette.black,
  dim: palette.mediumGreyText,
  line: '#e4e7ec',
  transparent: 'rgba(0, 0, 0, 0)',
  background: palette.white,
  primary: palette.orange,
} as const;

/** Distances, from none to the widest; a step is named by its place. */
export const spacing = [0, 4, 8, 12, 16, 24, 32] as const;

/** White cards that stand out from the page by a light shadow. */
export const cardLook = {
  padding: spacing[4],
  borderRadius: 10,
  backgroundColor: palette.white,
  boxShadow: '0px 2px 10px rgba(65, 65, 65, 0.1)',
} as const;

/** A light sheet that rises over the wallpaper. */
export const sheetLook = {
  padding: spacing[4],
  borderTopLeftRadius: 24,
  borderTopRightRadius: 24,
  backgroundColor: palette.offWhite,
} as const;

/** A round ground with something in its middle. */
export const discLook = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/** The host app brings these fonts. */
export const typography = {
  MulishBold: 'Mulish-Bold',
  MulishExtraBold: 'Mulish-ExtraBold',
  MulishSemiBold: 'Mulish-SemiBold',
  MulishRegular: 'Mulish-Regular',
  MulishMedium: 'Mulish-Medium',
  MulishLight: 'Mulish-Light',
  MulishExtraLight: 'Mulish-ExtraLight',
} as const;

/** For words that lead on, and for the names of groups. */
export const smallCaps = {
  fontFamily: typography.MulishExtraBold,
  fontSize: 11,
  letterSpacing: 0.5,
  textTransform: 'uppercase',
  color: palette.darkRed,
} as const;
