/*
 * Produces complete SVG documents as strings, with their colours already filled in. The picture
 * helpers pass shape fragments through `svgText` and then, except for the transaction results,
 * write a width and height into the root tag. Since no theme is involved, shapes need a literal #
 * colour or 'white'. Another tone name, including the default tone of the shape helpers, would
 * turn into 'none'.
 */
import { area, block, disc, line, ring, svgText } from './shapes';

/**
 * Runs from top to bottom of the shape that refers to it by url(#warm). Those shapes are written
 * by hand, because `area` and `disc` would wrap the reference in braces as if it were a tone.
 */
const orangeGradient =
  '<defs><linearGradient id="warm" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#EF8B24"/><stop offset="1" stop-color="#F06837"/></linearGradient></defs>';

/**
 * A string pattern replaces only its first match, which is the root tag. `box` differs from the
 * size when the artwork has another scale: `thumbUp` shows 12 by 12 at 22 by 21, so it grows by
 * 21/12 = 1.75 and keeps 0.5 free at each side.
 */
const picture = (
  width: number,
  height: number,
  content: string,
  box: [number, number] = [width, height],
) =>
  svgText({ box, content }, { white: '#FFFFFF' }).replace(
    '<svg ',
    `<svg width="${width}" height="${height}" `,
  );

/** Results come without a size of their own. */
const result = (color: string, mark: string) =>
  svgText({ box: [120, 122], content: ring(60, 61, 57, color, 3) + line(mark, color, 5) }, {});

/**
 * For size 24 and inset 6 the strokes run from 6,6 to 18,18 and from 18,6 to 6,18. Round caps
 * reach half the width further, so `inset` must be at least that or the ends are cut off.
 */
const cross = (size: number, inset: number, color: string, width: number) =>
  picture(
    size,
    size,
    line(
      `M${inset} ${inset} ${size - inset} ${size - inset}M${size - inset} ${inset} ${inset} ${size - inset}`,
      color,
      width,
    ),
  );

/**
 * `line` yields a single path, so setting the opacity on the first match covers the whole arrow.
 */
const chevron = (d: string) =>
  picture(14, 8, line(d, '#8D5239', 1.6)).replace('<path ', '<path opacity="0.98" ');

/**
 * The marks come after the disc, or it would hide them. They are centred on 6.5,7 like the disc.
 */
const sign = (marks: string) =>
  picture(13, 14, disc(6.5, 7, 6.5, '#D4C3A2') + line(marks, '#8D5239', 1.4));

/**
 * Serves both thumbs. `thumbDown` turns it by 180 degrees about 6,6, the middle of the 12 by 12
 * field, so the point 1,5.2 lands on 11,6.8.
 */
const thumb =
  'M1 5.2h1.9v5.6H1zM3.7 5.3 5.9 1c.8 0 1.4.6 1.4 1.4 0 .7-.2 1.5-.4 2.1h3.1c.7 0 1.2.7 1 1.4l-1.1 4c-.2.6-.7 1-1.3 1H3.7z';

/** Status pictures as whole SVG documents, in colours that no theme changes. */
export const SvgIcons = {
  txnSuccess: result('#58B660', 'm36 62 17 17 32-36'),
  txnFail: result('#EA4949', 'M42 43l36 36M78 43 42 79'),
  txnUnknown: result('#F0A020', 'M60 34v34M60 86v.1'),
  greenTick: picture(19, 15, line('m2 7.5 5 5L17 2', '#30A205', 2.5)),
  questionMark: picture(
    24,
    24,
    disc(12, 12, 9, '#F0A020') +
      line('M9.4 9.6a2.7 2.7 0 1 1 3.9 2.5c-.9.5-1.3 1-1.3 1.9M12 16.9v.1', 'white', 1.8),
  ),
  redCross: cross(24, 6, '#FF0005', 2),
  processed: picture(
    13,
    13,
    disc(6.5, 6.5, 6.5, '#53C749') + line('m3.7 6.7 2 2 3.7-4', 'white', 1.3),
  ),
  pending: picture(
    13,
    13,
    disc(6.5, 6.5, 6.5, '#F7BD3C') + line('M6.5 3.3v3.4l2.2 1.3', 'white', 1.2),
  ),
  blackClose: cross(26, 6, '#333333', 2),
  greyClose: cross(11, 1.5, '#888888', 1.4),
  managerProfile: picture(
    39.451,
    39.451,
    ring(5.219, 5.219, 4.9, '#666666', 0.5) +
      disc(5.219, 4.1, 1.6, '#666666') +
      area('M2.2 8.3c.2-1.5 1.4-2.2 3-2.2s2.8.7 3 2.2a4.3 4.3 0 0 1-6 0z', '#666666'),
    [10.438, 10.438],
  ),
  thumbUp: picture(22, 21, area(thumb, '#39B54A'), [12, 12]),
  thumbDown: picture(
    22,
    21,
    `<g transform="rotate(180 6 6)">${area(thumb, '#FF0005')}</g>`,
    [12, 12],
  ),
  infoIcon: picture(
    17,
    17,
    ring(8.5, 8.5, 7.7, '#666666', 1.1) + line('M8.5 7.8v4.5M8.5 4.9v.01', '#666666', 1.6),
  ),
  refreshIcon: picture(20, 20, line('M16.5 8A7 7 0 1 0 17 11.5M17 3.5v4.7h-4.7', '#A5A2A2', 1.7)),
  sipInfoIcon: picture(
    13,
    15,
    `${orangeGradient}<circle cx="6.5" cy="7.5" r="6.5" fill="url(#warm)"/>${line('M6.5 7v3.7M6.5 4.3v.01', 'white', 1.5)}`,
  ),
  calculatorIcon: picture(
    57,
    57,
    disc(28.5, 28.5, 28, '#F9EDD3') +
      block(17, 12, 23, 33, '#8D5239', 3.5) +
      block(20.5, 16, 16, 6.5, 'white') +
      [22.5, 28.5, 34.5]
        .map(x => [28, 33.5, 39].map(y => disc(x, y, 1.8, y > 38 ? '#F89C27' : 'white')).join(''))
        .join(''),
  ),
  megaPhoneIcon: picture(
    56,
    55,
    block(0, 0, 56, 55, '#E3EDF8', 10) +
      area('M13 22h8v12h-8a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3z', '#7E9CC0') +
      area('M21 22l18-9v30l-18-9z', '#20446C') +
      area('M14.5 34h6l2.2 9h-5.7z', '#20446C') +
      line('M44 22.5a8 8 0 0 1 0 11', '#F0792E', 2.5),
  ),
  arrowDownBrown: chevron('m1.5 1.5 5.5 5 5.5-5'),
  arrowUpBrown: chevron('m1.5 6.5 5.5-5 5.5 5'),
  whiteStar: picture(
    7,
    7,
    area('M3.5.3l1 2.1 2.3.3-1.7 1.6.4 2.3-2-1.1-2 1.1.4-2.3L.2 2.7l2.3-.3z', 'white'),
  ),
  plusIcon: sign('M6.5 4v6M3.5 7h6'),
  equalIcon: sign('M3.7 5.7h5.6M3.7 8.3h5.6'),
  arrowDownFill: picture(5, 4, `${orangeGradient}<path d="M0 .5h5L2.5 3.8z" fill="url(#warm)"/>`),
  closeIcon: cross(13, 2, '#393939', 1.5),
};
