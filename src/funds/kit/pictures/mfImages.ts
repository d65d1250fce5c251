/*
 * Builds a table of named pictures from emblems, shared line signs and basic shapes, once, when
 * the module loads. Each helper fixes a field and a backdrop, then adds its subject last so that
 * it lies on top: small signs on 24 by 24, discs on 90 by 90, page pictures on 280 by 190. Several
 * names deliberately resolve to the same drawing text. Tones remain names in braces until
 * `svgText` fills them, which lets one table serve every theme, while colours that start with #
 * are kept as they are. In `years` the count is inserted at once, but {strong} and {dark} have no
 * dollar sign and stay for the theme.
 */
import { pictures } from '../../../common/pictures';
import { type Emblem, emblems } from './emblems';
import { area, block, type Drawing, disc, line, oval, placed, ring, type Tone } from './shapes';

/**
 * Gives a drawing its coordinate field but no display size. Emblems are treated as 48 by 48, and
 * the helpers place them by that: `tile` scales by 1.08 to 51.84, so an offset of 19 leaves about
 * 19 on the far side of 90. `scene` scales by 2.25 to 108, so an emblem at y 38 ends at 146,
 * exactly on top of the bar. `banner` doubles it to 96, which leaves 22 above, below and to the
 * right. A change to a scale needs a matching change to its offsets.
 */
const glyph = (content: string, width = 24, height = 24): Drawing => ({
  box: [width, height],
  content,
});

/** An emblem by itself. */
const plain = (emblem: Emblem) => glyph(emblems[emblem], 48, 48);

/** An emblem on a disc, for categories and notes. */
const tile = (emblem: Emblem): Drawing =>
  glyph(disc(45, 45, 43, 'soft') + placed(emblems[emblem], 19, 19, 1.08), 90, 90);

/** A large picture for a page that has nothing else to show. */
const scene = (emblem: Emblem): Drawing =>
  glyph(
    area(
      'M42 118C18 88 44 34 92 30c32-3 44-20 82-14 50 8 84 46 66 88-12 28-46 30-92 34-44 4-88 6-106-20z',
      'soft',
    ) +
      oval(140, 170, 78, 8, 'pale') +
      block(66, 146, 148, 4, 'middle', 2) +
      placed(emblems[emblem], 86, 38, 2.25) +
      disc(58, 60, 5, 'middle') +
      ring(226, 52, 6, 'strong', 2) +
      line('M40 92h10m-5-5v10M238 104h8m-4-4v8', 'strong', 2),
    280,
    190,
  );

/** A wide picture with an emblem at its right, for text to lie beside. */
const banner = (emblem: Emblem): Drawing =>
  glyph(
    block(0, 0, 340, 140, 'soft', 10) +
      area('M212 0h118a10 10 0 0 1 10 10v120a10 10 0 0 1-10 10H176c34-30 54-82 36-140z', 'soft') +
      placed(emblems[emblem], 222, 22, 2),
    340,
    140,
  );

/** A number of years in a badge. */
const years = (count: number): Drawing =>
  glyph(
    disc(30, 30, 28, 'soft') +
      ring(30, 30, 24, 'strong', 2.5) +
      `<text x="30" y="33" font-size="18" font-weight="bold" text-anchor="middle" font-family="Helvetica, Arial, sans-serif" fill="{strong}">${count}</text>` +
      `<text x="30" y="44" font-size="9" text-anchor="middle" font-family="Helvetica, Arial, sans-serif" fill="{dark}">years</text>`,
    60,
    60,
  );

/** A sign of lines, as in headers and lists. */
const sign = (name: keyof typeof pictures, tone: Tone) => glyph(line(pictures[name], tone, 1.8));

/**
 * Written out here instead of being taken from `pictures`. The two wheels are strokes only 0.01
 * long: the round caps that `line` sets turn each into a dot 1.8 across, and with flat ends they
 * would all but disappear.
 */
const cartSign = (tone: Tone) =>
  glyph(line('M2.5 4H5l2.6 11.5h10.7L20.5 7H5.7M9 20h.01M17 20h.01', tone, 1.8));

/** A flat arrow head for fields that open. */
const chevron = (d: string, tone: Tone) => glyph(line(d, tone, 1.6), 14, 8);
/**
 * After the first pair the numbers are relative, so the stroke runs from 2,2 to 7,6 and on to
 * 12,2. With a width of 1.6 it reaches 0.8 further, which still leaves 1.2 to the edges of the 14
 * by 8 field. `upArrow` mirrors the same span.
 */
const down = 'm2 2 5 4 5-4';

/** The program's pictures by their names. `Picture` draws them in the colours of the theme. */
export const MfImages = {
  // Signs in headers, lists and cards.
  cart: cartSign('white'),
  cart_new: cartSign('strong'),
  hamburger: sign('menu', 'white'),
  rightAngle: sign('chevronRight', 'grey'),
  CardArrowRight: sign('arrowRight', 'strong'),
  whiteArrowRight: sign('arrowRight', 'white'),
  arrowLeft: sign('back', 'white'),
  backArrow: sign('back', 'white'),
  ArrowLeftBlack: sign('back', 'dark'),
  arrowRight: sign('chevronRight', 'strong'),
  rightArrow: sign('arrowRight', 'dark'),
  downArrow: chevron(down, 'dark'),
  upArrow: chevron('m2 6 5-4 5 4', 'dark'),
  ArrowDownGray: chevron(down, 'grey'),
  downAngle: chevron(down, 'strong'),
  greenCheck: glyph(disc(12, 12, 10, '#39B54A') + line('m7.5 12.5 3 3 6-6.5', 'white', 2)),
  filter: sign('filter', 'strong'),
  whiteFilter: sign('filter', 'white'),
  sorting: sign('sort', 'strong'),
  sort: sign('sort', 'dark'),
  whiteSort: sign('sort', 'white'),
  home: sign('home', 'strong'),
  calendar: sign('calendar', 'strong'),
  SearchIcon: sign('search', 'grey'),
  Search_Header: sign('search', 'white'),
  ThreeDots: glyph(disc(12, 5, 2, 'grey') + disc(12, 12, 2, 'grey') + disc(12, 19, 2, 'grey')),
  cross: sign('close', 'white'),
  orangeCancel: glyph(disc(12, 12, 10, 'orange') + line('m8.5 8.5 7 7m0-7-7 7', 'white', 1.8)),
  sliderCircle: glyph(
    disc(12, 12, 11, 'white') + ring(12, 12, 10, 'strong', 1.5) + disc(12, 12, 5),
  ),
  MSipSliderRed: glyph(disc(12, 12, 11) + line('M9.5 8v8M14.5 8v8', 'white', 2)),
  brownCircle: glyph(disc(12, 12, 12, 'middle')),
  whiteEllipse: glyph(oval(12, 12, 12, 12, 'white')),
  grayEllipse: glyph(oval(12, 12, 12, 12, 'pale')),
  tringle: glyph(area('M12 5 22 19H2z', 'white')),
  play: glyph(disc(20, 20, 19, 'dark') + area('M15.5 12.5v15l12-7.5z', 'white'), 40, 40),
  Loader: glyph(ring(24, 24, 19, 'soft', 5) + line('M24 5a19 19 0 0 1 19 19', 'strong', 5), 48, 48),
  sipFundsLogo: plain('repeat'),
  qorvIconLogo: glyph(
    block(4, 4, 40, 40, 'strong', 10) +
      ring(23, 23, 9.5, 'white', 4) +
      line('m28 28 7 7', 'white', 4),
    48,
    48,
  ),
  /** Fits anybody. */
  avatar: glyph(
    disc(30, 30, 30, 'pale') +
      disc(30, 23, 10, 'strong') +
      area('M9 51c2-11 10-15 21-15s19 4 21 15a30 30 0 0 1-42 0z', 'strong'),
    60,
    60,
  ),

  // Categories of funds and what the customer can do with them.
  BalancedFunds: tile('balance'),
  DebtFunds: tile('bond'),
  EquityFunds: tile('bars'),
  LargeCapFunds: tile('largeBuilding'),
  LiquidFunds: tile('drop'),
  MidCapFunds: tile('middleBuilding'),
  SmallCapFunds: tile('smallBuilding'),
  MultiCapFunds: tile('severalBuildings'),
  TaxSaverFunds: tile('tax'),
  TopRatedFunds: tile('star'),
  GetRecommendation: tile('bulb'),
  WhatsNew: tile('megaphone'),
  MarivelSip: tile('repeat'),
  taxSaverIcon: tile('tax'),
  suggestionIcon: tile('bulb'),
  smallCapIcon: tile('smallBuilding'),
  nfoIcon: tile('plant'),
  newAlertIcon: tile('megaphone'),
  midCapIcon: tile('middleBuilding'),
  liquidFundIcon: tile('drop'),
  largeCapIcon: tile('largeBuilding'),
  indexIcon: tile('index'),
  hybridIcon: tile('balance'),
  equityIcon: tile('bars'),
  debtIcon: tile('bond'),
  topRatedIcon: tile('star'),
  marivelSipIcon: tile('repeat'),
  longTermEquityIcon: tile('growth'),
  balancePortfolioIcon: tile('pie'),
  taxSaveNudgeIcon: tile('tax'),
  cartNudgeLeftIcon: tile('cart'),
  TailorMadeFunds: tile('tailor'),
  HandPickedFunds: tile('hand'),
  CalculatedFunds: tile('calculator'),
  HoldingStatement: tile('statement'),
  Rebalance: tile('pie'),
  Switch: scene('exchange'),

  // Risk profiles and their questions.
  RiskAverse: tile('riskAverse'),
  ConservativeRisk: tile('conservative'),
  BalancedRiskProfile: tile('balanced'),
  GrowthRisk: tile('growing'),
  AggressiveRisk: tile('aggressive'),
  RiskProfileQ1: scene('income'),
  RiskProfileQ2: scene('saving'),
  RiskProfileQ3: scene('reaction'),
  RiskProfileQ4: scene('loss'),
  RiskProfileQ5: scene('age'),

  // Pages without anything to show, and notes.
  noNfo: scene('magnifier'),
  emptyCart: scene('cart'),
  noSip: scene('repeat'),
  noStp: scene('swap'),
  noSwp: scene('withdraw'),
  noFip: scene('fixed'),
  MyMfEmpty: scene('plant'),
  plantVessel: plain('plant'),
  infoModalImage: scene('bulb'),
  marketNewsCard: banner('news'),

  // The branded SIP.
  MSip_Banner1: tile('repeat'),
  MSip_Banner2: tile('coins'),
  MSip_Banner3: tile('calendar'),
  MSip_Banner4: tile('shield'),
  MSip_Banner5: tile('hand'),
  MSip8yr: years(8),
  MSip10yr: years(10),
  MSip12yr: years(12),
  MSip15yr: years(15),
};

/**
 * Taken from the table's keys, so removing or renaming an entry makes typed uses of the old name
 * fail to compile, such as the default images in `EmptyState` and `ErrorView`.
 */
export type MfImageName = keyof typeof MfImages;
