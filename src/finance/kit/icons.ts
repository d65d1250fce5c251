import type { DrawingName } from './drawings';
import { palette } from './theme';

/** A drawing, plain or on a coloured tile; a firm without a drawing of its own shows its letters. */
export type Picture =
  | { drawing: DrawingName; ink?: string; tile?: string; solid?: true }
  | { letters: string; tile: string };

const grey = (drawing: DrawingName): Picture => ({ drawing, ink: palette.greyText });
const orange = (drawing: DrawingName): Picture => ({ drawing, ink: palette.orange });
const onTile = (drawing: DrawingName, tile: string): Picture => ({ drawing, ink: '#ffffff', tile });
const firm = (letters: string, tile: string): Picture => ({ letters, tile });

const medical = onTile('medicalCross', '#3fb8af');
const miscellaneous = onTile('grid', '#8e7cc3');
const shopping = onTile('bag', '#e0598b');
const subscription = onTile('repeat', '#5b7fde');
const utilities = onTile('bulb', '#f2a33a');
const rupee = orange('rupee');

/** Every picture of the kit by its key. */
export const icons = {
  arrow: { drawing: 'chevronDown' },
  back: { drawing: 'back' },
  bullet: { drawing: 'dot', ink: palette.orange, solid: true },
  calender: grey('calendar'),
  card: orange('card'),
  cash: orange('notes'),
  celebration: orange('celebration'),
  close: { drawing: 'close' },
  collapseArrow: { drawing: 'chevronUp' },
  commuting: orange('car'),
  cross: { drawing: 'close' },
  currency: rupee,
  doubleArrow: { drawing: 'arrowsDown' },
  entertainment: orange('film'),
  faq: { drawing: 'help' },
  foodndrinks: orange('cutlery'),
  Greycommunicating: grey('phone'),
  Greyentertainment: grey('film'),
  GreyfoodsandDrinks: grey('cutlery'),
  Greyinsurance: grey('umbrella'),
  Greyinvestment: grey('growth'),
  Greymedical: grey('medicalCross'),
  Greymisllaneous: grey('grid'),
  Greyshopping: grey('bag'),
  Greysubscriptions: grey('repeat'),
  Greyutilities: grey('bulb'),
  group: orange('people'),
  insurance: orange('umbrella'),
  investment: orange('growth'),
  tovrixarrow: { drawing: 'arrowRising', ink: '#ffffff' },
  tovrixthumb: { drawing: 'thumb', ink: '#ffffff' },
  medical,
  miscellaneous,
  others: orange('dots'),
  profile: orange('user'),
  rupee,
  rupeeThumb: rupee,
  savings: orange('piggy'),
  shopping,
  subscription,
  thumb: orange('thumb'),
  tick: { drawing: 'check' },
  utilities,
  wallet: orange('wallet'),
  warning: { drawing: 'warning', ink: palette.error },
  categoryCash: onTile('notes', '#6aa84f'),
  categoryCommute: onTile('car', '#4a90c2'),
  categoryEntertainment: onTile('film', '#c0567b'),
  categoryFD: onTile('bank', '#3958c5'),
  categoryFoodnDrinks: onTile('cutlery', '#ee7b4d'),
  categoryOlvet: onTile('card', '#7a5c99'),
  categoryMedical: medical,
  categoryMF: onTile('growth', '#199d6d'),
  categoryMiscellaneous: miscellaneous,
  categoryOthers: onTile('dots', '#8e97a0'),
  categoryRD: onTile('calendar', '#2f8f9d'),
  categorySalary: onTile('briefcase', '#fe8716'),
  categoryShopping: shopping,
  categorySubscription: subscription,
  categoryUtilities: utilities,
  amazon: firm('Am', '#37475a'),
  apollo: firm('Ap', '#1b7f79'),
  bnb: firm('Bn', '#e5566d'),
  bp: firm('BP', '#2d8a3e'),
  cred: firm('Cr', '#2b2b33'),
  drLal: firm('DL', '#b8860b'),
  etsy: firm('Et', '#d5641c'),
  flipkart: firm('Fl', '#2c6fd1'),
  qorvi: firm('Q', palette.deepOrange),
  idea: firm('Id', '#e0a800'),
  ima: firm('IM', '#5a6f8f'),
  mango: firm('Ma', '#444444'),
  metLife: firm('ML', '#3a8dc8'),
  netflix: firm('Ne', '#a61c22'),
  practo: firm('Pr', '#2a77b8'),
  westside: firm('We', '#7d3c6b'),
  zara: firm('Za', '#555555'),
  zomato: firm('Zo', '#c63645'),
  kotak: firm('Ko', '#c4262e'),
  mmt: firm('MM', '#1f6fb5'),
  piggy: onTile('piggy', '#e88aa0'),
  rd: onTile('pot', '#2f8f9d'),
  hdfc: firm('HD', '#1d4a8c'),
  noimage: grey('picture'),
} satisfies Record<string, Picture>;

export type IconName = keyof typeof icons;
