/*
 * Holds a table of small recolourable pictures as SVG text, each with a drawing field and a
 * default size. Every entry joins fragments from `./shapes` into one string, and a later fragment
 * paints over an earlier one. Nothing here has a final colour: a tone such as 'color' or 'against'
 * stays in the text as a name in braces until `svgText` replaces it. A name absent from the
 * colours given to `svgText` becomes 'none', so that shape vanishes without an error.
 */
import { area, block, type Drawing, disc, line, ring } from './shapes';

/**
 * Adds a display size to `Drawing`, whose `box` only sets the coordinates that the paths are
 * written in. The two may differ, and the picture is then scaled.
 */
interface IconDrawing extends Drawing {
  /** Its width and height when the caller gives none. */
  size: [number, number];
}

/**
 * When `box` is left out, one path unit equals one unit of the default size. `Disclaimer` gives
 * both: its 74 by 64 field shown at 19 by 16 is scaled by the smaller ratio, 16/64 = 0.25, so its
 * stroke of 6 comes out 1.5 wide. Changing `size` alone also changes `box` for entries that don't
 * pass one, and their paths would then no longer fit the field.
 */
const icon = (
  size: [number, number],
  content: string,
  box: [number, number] = size,
): IconDrawing => ({ size, box, content });

/**
 * The fill gets an outline of the same colour, which rounds the corners and adds 0.25 on each
 * side. The field of 6 by 4 is shown at 9 by 6, so everything grows by 1.5.
 */
const caret = (d: string) => icon([9, 6], area(d, 'color') + line(d, 'color', 0.5), [6, 4]);

/** The icons that take a colour: "color" is the caller's, or the theme's where it gives none. */
export const iconDrawings = {
  HomeIcon: icon(
    [24, 21],
    area(
      'M12 .5 .8 10.2a.8.8 0 0 0 .5 1.4H4V20a1 1 0 0 0 1 1h4.5v-6.5h5V21H19a1 1 0 0 0 1-1v-8.4h2.7a.8.8 0 0 0 .5-1.4z',
      'color',
    ),
  ),
  CoinIcon: icon(
    [24, 18],
    area('M1 4.5C1 2.6 4.1 1 8 1s7 1.6 7 3.5S11.9 8 8 8 1 6.4 1 4.5z', 'color') +
      area(
        'M1 7.3C2.5 8.7 5 9.5 8 9.5v3c-3.9 0-7-1.6-7-3.5zM1 11.8C2.5 13.2 5 14 8 14v3c-3.9 0-7-1.6-7-3.5z',
        'color',
      ) +
      area(
        'M9.5 11c0-1.7 3-3 6.7-3s6.8 1.3 6.8 3-3.1 3-6.8 3-6.7-1.3-6.7-3zM9.5 13.5c1.5 1.2 4 2 6.7 2s5.3-.8 6.8-2v.8c0 1.7-3.1 3-6.8 3s-6.7-1.3-6.7-3z',
        'color',
      ),
  ),
  ReportsIcon: icon(
    [17, 19],
    area(
      'M2.5 2.5h3a3 3 0 0 1 6 0h3A1.5 1.5 0 0 1 16 4v13.5a1.5 1.5 0 0 1-1.5 1.5h-12A1.5 1.5 0 0 1 1 17.5V4a1.5 1.5 0 0 1 1.5-1.5z',
      'color',
    ) + line('M5 15.5v-4M8.5 15.5V8M12 15.5V10', 'white', 1.8),
  ),
  InvestMoreIcon: icon(
    [66, 66],
    disc(33, 33, 28, 'color') +
      block(19, 25, 28, 17, 'white', 2.5) +
      ring(31, 33.5, 4, 'color', 1.8) +
      disc(23.5, 33.5, 1.3, 'color') +
      disc(46, 41, 7, 'color') +
      disc(46, 41, 5.5, 'white') +
      line('M46 38.2v5.6M43.2 41h5.6', 'color', 1.8),
  ),
  EditIcon: icon(
    [10, 10],
    line(
      'M8.5 5.5v2.7a1 1 0 0 1-1 1h-5.7a1 1 0 0 1-1-1V2.5a1 1 0 0 1 1-1h2.7M4 6.2V5L8.2.8l1.2 1.2L5.2 6.2z',
      'color',
      0.9,
    ),
  ),
  StarIcon: icon(
    [11, 10],
    area('M5.5 0l1.6 3.4 3.9.5-2.9 2.6.8 3.5-3.4-1.8L2.1 10l.8-3.5L0 3.9l3.9-.5z', 'color'),
  ),
  AngleUp: icon([12, 7], line('m1 6 5-5 5 5', 'color', 1.5)),
  AngleDown: icon([12, 7], line('m1 1 5 5 5-5', 'color', 1.5)),
  AngleLeft: icon([6, 10], line('M5 1 1 5l4 4', 'color', 1.3)),
  TrashBin: icon(
    [14, 16],
    line(
      'M1 3.5h12M5 3.5V1.5h4v2M2.5 3.5l.8 11a1 1 0 0 0 1 .9h5.4a1 1 0 0 0 1-.9l.8-11M5.5 6.5v6M8.5 6.5v6',
      'color',
      1.2,
    ),
  ),
  AddIcon: icon([12, 12], line('M6 1v10M1 6h10', 'color', 2)),
  ResetIcon: icon(
    [18, 18],
    ring(9, 9, 8.3, 'color', 1) +
      line('M12.8 7.3a4.3 4.3 0 1 0 .3 3M13.2 4.8v2.7h-2.7', 'color', 1.2),
  ),
  Disclaimer: icon(
    [19, 16],
    area('M42.2 3.5 72 55a6 6 0 0 1-5.2 9H7.2A6 6 0 0 1 2 55L31.8 3.5a6 6 0 0 1 10.4 0z', 'color') +
      line('M37 22v18', 'against', 6) +
      disc(37, 51, 3.5, 'against'),
    [74, 64],
  ),
  CVLKYCDisclaimer: icon([18, 19], line('M3 3.5l12 12M15 3.5l-12 12', 'color', 1.8)),
  PencilIcon: icon(
    [14, 15],
    line(
      'm1 14 .8-3.5L10 2.2a1.2 1.2 0 0 1 1.7 0l1 1a1.2 1.2 0 0 1 0 1.7l-8.2 8.3zM8.8 3.5l2.7 2.7',
      'color',
      1.2,
    ),
  ),
  CheckboxIcon: icon(
    [24, 24],
    block(0, 0, 24, 24, 'color', 2) + line('m6 12.5 4 4 8-9', 'white', 2.4),
  ),
  BackIcon: icon([21, 22], line('M19 11H2.5M10 3.5 2.5 11l7.5 7.5', 'color', 2)),
  CrossIcon: icon([20, 20], line('M5 5l20 20M25 5 5 25', 'color', 2.5), [30, 30]),
  UpIcon: caret('M3 .8 5.3 3.3H.7z'),
  DownIcon: caret('M3 3.3 5.3.8H.7z'),
  EnabledDownloadArrow: icon(
    [18, 18],
    line(
      'M9 1.5v10M4.8 7.5 9 11.7l4.2-4.2M1.5 12v3.5a1 1 0 0 0 1 1h13a1 1 0 0 0 1-1V12',
      'color',
      1.5,
    ),
  ),
  DownloadSuccess: icon(
    [37, 36],
    ring(18.5, 18, 16.5, '#97291E') + line('m11.5 18.5 5 5 9.5-10.5', 'color', 2.4),
  ),
  RadioBtn: icon([24, 24], ring(12, 12, 11, 'color', 0.5) + disc(12, 12, 6, 'color')),
  DrawerActiveRadioIcon: icon([16, 16], ring(8, 8, 7.5, 'white', 0.5) + disc(8, 8, 4, 'white')),
  DrawerInactiveRadioIcon: icon([16, 16], ring(8, 8, 7.5, '#CCCCCC', 0.5)),
};

/**
 * A function because the caller picks the stroke, in units of the 8 by 15 field. At the default
 * size the scale is 7/15, so a width of 2 shows as about 0.93. It stands outside the table, so
 * `IconName` doesn't include it.
 */
export const angleRight = (width: number) =>
  icon([4, 7], line('m1 1 6 6.5L1 14', 'color', width), [8, 15]);

/**
 * Follows the table's keys by itself. Annotating the table as a record of strings would widen this
 * to any string and lose the check on names.
 */
export type IconName = keyof typeof iconDrawings;
