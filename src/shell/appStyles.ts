import type { TextStyle, ViewStyle } from 'react-native';
import { getThemeColors, globalParams } from './theme';

const white = '#ffffff';
const black = '#000000';
const green = '#008000';
const red = '#ff0000';
const darkGrey = '#444444';
const lightGrey = '#939393';
const grey = '#6b6b6b';
const navy = '#003366';
const orange = '#e77817';
const indigo = '#273c8e';

const regularFace = { fontFamily: 'HelveticaNeue' } satisfies TextStyle;
const mediumFace = { fontFamily: 'HelveticaNeue-Medium' } satisfies TextStyle;
const boldFace = { fontFamily: 'HelveticaNeue-Bold' } satisfies TextStyle;
const bold = { fontWeight: 'bold' } satisfies TextStyle;

/** Size and face, by the end of a text style's name. */
const shapes = {
  BgBold: { fontSize: 14, ...bold, ...boldFace },
  Bg: { fontSize: 14 },
  BgMd: { fontSize: 14, ...mediumFace },
  MdBold: { fontSize: 12, ...bold, ...boldFace },
  Md: { fontSize: 12 },
  MdMd: { fontSize: 12, ...mediumFace },
  SmBold: { fontSize: 10, ...bold, ...boldFace },
  Sm: { fontSize: 10 },
  SmMd: { fontSize: 10, ...mediumFace },
} satisfies Record<string, TextStyle>;

type Shape = keyof typeof shapes;
type TextStyles<Colour extends string> = Record<`txt${Colour}${Shape}`, TextStyle>;

/** `txtGreenBgBold`, `txtGreenBg` and so on: every size and face in one colour. */
function textStyles<Colour extends string>(word: Colour, color: string): TextStyles<Colour> {
  const styles = Object.entries(shapes).map(([shape, style]) => [
    `txt${word}${shape}`,
    { color, letterSpacing: 0.8, ...style },
  ]);
  return Object.fromEntries(styles);
}

/** Colours and texts. Only what names the segment's colours changes with the segment. */
function colourStyles(primaryColor: string, secondaryColor: string) {
  const family = {
    ...textStyles('Primary', primaryColor),
    ...textStyles('Secondary', navy),
    ...textStyles('DarkGray', darkGrey),
    ...textStyles('LightGray', lightGrey),
    ...textStyles('Gray', grey),
    ...textStyles('', black),
    ...textStyles('White', white),
    ...textStyles('Green', green),
  };
  return {
    ...family,
    primaryColor,
    secondaryColor,
    gray: { color: grey } satisfies TextStyle,
    black: { color: black } satisfies TextStyle,
    underline: { textDecorationLine: 'underline' } satisfies TextStyle,
    header: {
      backgroundColor: primaryColor,
      paddingVertical: 10,
      paddingHorizontal: 0,
    } satisfies ViewStyle,
    links: {
      ...boldFace,
      color: navy,
      fontSize: 12,
      fontWeight: '500',
      letterSpacing: 0.8,
      textDecorationLine: 'underline',
    } satisfies TextStyle,
    fieldName: { ...regularFace, color: '#053c6d', fontSize: 10, letterSpacing: 1 },
    stationName: { ...regularFace, color: '#292929', fontSize: 14, letterSpacing: 0.3 },
    stationCode: { ...regularFace, color: '#292929', fontSize: 10, letterSpacing: 0.2 },
    dropDownfield: { ...regularFace, color: '#292929', fontSize: 14, letterSpacing: 0.3 },
    dateLink: { ...mediumFace, color: navy, fontSize: 12, letterSpacing: 0.5 },

    txtPrimarySmBold: { ...family.txtPrimarySmBold, color: orange },
    txtPrimarySm: { ...family.txtPrimarySm, color: orange },
    txtSecondaryBg: { ...family.txtSecondaryBg, color: secondaryColor },
    txtSecondaryBgBg: { ...family.txtSecondaryBgMd, fontSize: 16 },
    txtSecondaryMd11: { ...family.txtSecondaryMdMd, letterSpacing: 0.3 },
    txtDarkGrayMd: { ...family.txtDarkGrayMd, letterSpacing: 0 },
    txtLightBgBold: family.txtLightGrayBgBold,
    txtMd: family.txtMdMd,
    txtWhiteBggrBold: { ...family.txtWhiteBgBold, fontSize: 18 },
    txtGreenBgBold: { ...family.txtGreenBg, ...bold },
    txtGreenSmBold: { ...family.txtGreenSm, ...bold },
    txtSmGreen: family.txtGreenSm,

    txtFieldError: { ...regularFace, color: red, fontSize: 9, letterSpacing: 0.8 },
    txtBgFieldError: { ...regularFace, color: red, fontSize: 14, letterSpacing: 0.8 },
    txtFieldSuccess: { ...mediumFace, color: green, fontSize: 10, letterSpacing: 0.8 },
  };
}

function row(justifyContent: ViewStyle['justifyContent'], alignItems: ViewStyle['alignItems']) {
  return { flexDirection: 'row', width: '100%', justifyContent, alignItems } satisfies ViewStyle;
}

function circle(across: number, backgroundColor: string) {
  return {
    width: across,
    height: across,
    borderRadius: across / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor,
  } satisfies ViewStyle;
}

const box = {
  borderWidth: 0.8,
  borderColor: '#CACACA',
  borderRadius: 7,
  marginVertical: 5,
} satisfies ViewStyle;

const fieldRow = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  backgroundColor: white,
  paddingHorizontal: 10,
} satisfies ViewStyle;

const ruledField = {
  ...fieldRow,
  height: 40,
  borderBottomWidth: 0.5,
  borderBottomColor: '#D9D5DC',
  borderRadius: 5,
} satisfies ViewStyle;

const button = { alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle;
const blueLink = { color: indigo, fontSize: 16, ...bold, marginLeft: 5 } satisfies TextStyle;

/** Pages, cards, rows, fields and buttons. */
function layoutStyles(secondaryColor: string) {
  const bookBtn = {
    ...button,
    width: 75,
    height: 25,
    backgroundColor: secondaryColor,
    borderColor: secondaryColor,
    borderWidth: 1,
    borderRadius: 1,
  } satisfies ViewStyle;
  return {
    container: { backgroundColor: white },
    headerText: { textAlign: 'center', fontSize: 16, ...bold, color: white } satisfies TextStyle,
    modalHeaderText: { textAlign: 'center', fontSize: 14, color: white } satisfies TextStyle,
    modalHeaderIcon: { tintColor: white, color: white },

    card: { ...box, padding: '2%' } satisfies ViewStyle,
    cardNoPadding: box,
    cardTrain: { ...box, paddingBottom: 5 },
    cardTrainWithPad: { ...box, padding: '2%' } satisfies ViewStyle,
    cardNoBorder: { padding: '3%' } satisfies ViewStyle,
    cardTrainNoBorder: { padding: '2%' } satisfies ViewStyle,
    cardBanner: { ...button, paddingTop: 10 },

    rowLT: row('flex-start', 'flex-start'),
    rowLC: row('flex-start', 'center'),
    rowRC: row('flex-end', 'center'),
    rowCC: row('center', 'center'),
    rowSB: row('space-between', 'center'),
    rowSB_EN: row('space-between', 'flex-end'),

    SectionStyle: { ...ruledField, marginLeft: 10 },
    SectionStyle1: ruledField,
    fieldContainerStyle: { ...ruledField, paddingRight: 5 },
    SectionStyleNoUL: { ...fieldRow, height: 40 },
    SectionStyleBig: { ...fieldRow, borderBottomWidth: 0.5, borderBottomColor: black },
    SectionStyleAccNoPadding: {
      ...fieldRow,
      height: 50,
      borderBottomWidth: 0.5,
      borderBottomColor: black,
      paddingHorizontal: 0,
    },
    doneSectionStyle: { ...fieldRow, justifyContent: 'center', height: 35 } satisfies ViewStyle,

    bookBtn,
    bookBtnDisabled: { ...bookBtn, backgroundColor: grey, borderColor: grey },
    hideBtn: { ...button, width: 75, backgroundColor: '#F2F2F2', paddingVertical: 5 },
    bookBtnSm: {
      ...button,
      height: 25,
      backgroundColor: white,
      borderColor: secondaryColor,
      borderWidth: 2,
      borderRadius: 2,
    },
    bookButtonText: { ...bold, color: indigo },

    circle: circle(45, '#F2F2F2'),
    circleButton: circle(35, white),
    circleTL: { ...circle(45, white), borderWidth: 0.5, borderColor: '#ccc' },
    circleSelect: { backgroundColor: secondaryColor },
    classCircleTxt: { fontSize: 16, ...bold, color: lightGrey },
    classSelect: { color: white },

    availThLabel: { fontSize: 15, ...bold, color: black },
    availTDvalue: { fontSize: 14, ...bold, color: black },
    availTDGreenvalue: { fontSize: 14, ...bold, color: green },
    txtBlueLink: { ...blueLink, textDecorationLine: 'underline' } satisfies TextStyle,
    txtBlueLinkNoUL: blueLink,
    genderStyle: { fontSize: 14, ...bold, color: grey, paddingRight: 5 },
    snoStyle: { fontSize: 14, ...bold },

    inputStyle: {
      ...boldFace,
      fontSize: 12,
      ...bold,
      color: grey,
      textAlignVertical: 'bottom',
    } satisfies TextStyle,
    inputStyleCaptcha: {
      ...boldFace,
      fontSize: 16,
      ...bold,
      color: grey,
      letterSpacing: 5,
      borderBottomWidth: 1,
      borderBottomColor: black,
    },
    accInputStyle: { ...boldFace, fontSize: 14, ...bold, color: black },

    StepIndicator: { paddingHorizontal: 10, paddingTop: 6, paddingBottom: 3 },
  };
}

const { primaryColor, secondaryColor } = getThemeColors(globalParams.default_theme);

/**
 * The styles that rail and the classic rent screens share, in the colours of the customer's segment.
 * Read them while drawing, not when a file loads: the start replaces both tables.
 */
export const AppStyles = {
  styles: layoutStyles(secondaryColor),
  fStyles: colourStyles(primaryColor, secondaryColor),
  init(primary: string, secondary: string) {
    AppStyles.styles = layoutStyles(secondary);
    AppStyles.fStyles = colourStyles(primary, secondary);
  },
};
