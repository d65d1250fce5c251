import Svg, { Path } from 'react-native-svg';

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;

/** Lines on a field of 24 x 24. */
const pictures = {
  arrowRight: 'M4.5 12H19m-6.5-6.5L19 12l-6.5 6.5',
  back: 'M19.5 12H5m6.5-6.5L5 12l6.5 6.5',
  bell: 'M6 10a6 6 0 0 1 12 0c0 5 2 6.5 2 6.5H4S6 15 6 10zM10 20a2.2 2.2 0 0 0 4 0',
  bulb: 'M9 16.5c0-2-3-3.4-3-7a6 6 0 0 1 12 0c0 3.6-3 5-3 7zM9.5 20h5',
  calendar:
    'M6 5h12a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM4 10h16M8 3v4m8-4v4',
  check: 'm5 12.5 4.5 4.5L19 7.5',
  chevronDown: 'm6 9 6 6 6-6',
  chevronLeft: 'm15 6-6 6 6 6',
  chevronRight: 'm9 6 6 6-6 6',
  chevronUp: 'm6 15 6-6 6 6',
  clock: `${circle(12, 12, 8.5)}M12 7.5V12l3 2`,
  close: 'M6 6l12 12M18 6 6 18',
  copy: 'M10 8h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2zM16 8V6a2 2 0 0 0-2-2H6a2 2 0 0 0-2 2v8a2 2 0 0 0 2 2h2',
  delete:
    'M4 7h16M9 7V5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2M6 7l.8 11.2a2 2 0 0 0 2 1.8h6.4a2 2 0 0 0 2-1.8L18 7m-8 4v5m4-5v5',
  download: 'M12 4v11m-4.5-4.5L12 15l4.5-4.5M4 17v1a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-1',
  edit: 'm4 20 1-4.5L16.2 4.3a2 2 0 0 1 2.8 0l.7.7a2 2 0 0 1 0 2.8L8.5 19zM14 6.5l3.5 3.5',
  fastForward: 'm4 6 8 6-8 6zm8 0 8 6-8 6z',
  filter: 'M4 5h16l-6.2 7.4V18l-3.6 2v-7.6z',
  history: 'M4 5v5h5M4.6 10A8 8 0 1 1 4 13.5M12 8v4.5l3 2',
  home: 'm4 11 8-7 8 7M6 9.5V19a1 1 0 0 0 1 1h10a1 1 0 0 0 1-1V9.5M10 20v-6h4v6',
  info: `${circle(12, 12, 8.5)}M12 11.5V16m0-8h.01`,
  mail: 'M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3.5 7.5 12 13l8.5-5.5',
  menu: 'M4 7h16M4 12h16M4 17h16',
  minus: 'M5 12h14',
  phone:
    'M6.5 4h3L11 8 9 9.5a12 12 0 0 0 5.5 5.5L16 13l4 1.5v3a2.5 2.5 0 0 1-2.5 2.5A13.5 13.5 0 0 1 4 6.5 2.5 2.5 0 0 1 6.5 4z',
  plus: 'M12 5v14M5 12h14',
  refresh:
    'M20 4.5V10h-5.5M4 19.5V14h5.5M5.2 9.5A7.3 7.3 0 0 1 18 7.3l2 2.7M18.8 14.5A7.3 7.3 0 0 1 6 16.7L4 14',
  search: `${circle(10.5, 10.5, 6.5)}M15.3 15.3 20 20`,
  share: `${circle(18, 5.5, 2.5)}${circle(6, 12, 2.5)}${circle(18, 18.5, 2.5)}M8.2 10.8l7.6-4.1M8.2 13.2l7.6 4.1`,
  sort: 'M7 5v14m-3-3 3 3 3-3M17 19V5m-3 3 3-3 3 3',
  swap: 'M4 8h15.5m-4-4 4 4-4 4M20 16H4.5m4-4-4 4 4 4',
  ticket: 'M4 6h16v4a2 2 0 0 0 0 4v4H4v-4a2 2 0 0 0 0-4zM14 6v2m0 3v2m0 3v2',
  train:
    'M8 3.5h8A2.5 2.5 0 0 1 18.5 6v8.5A2.5 2.5 0 0 1 16 17H8a2.5 2.5 0 0 1-2.5-2.5V6A2.5 2.5 0 0 1 8 3.5zM5.5 11h13M12 3.5V11M9 14h.01M15 14h.01M8.5 17 6 20.5M15.5 17l2.5 3.5',
  user: `${circle(12, 8, 4)}M4.5 20a7.5 7.5 0 0 1 15 0`,
  wallet:
    'M4 6.5a2 2 0 0 1 2-2h10.5A1.5 1.5 0 0 1 18 6v2M4 6.5V18a2 2 0 0 0 2 2h12.5a1.5 1.5 0 0 0 1.5-1.5v-9A1.5 1.5 0 0 0 18.5 8h-13A1.5 1.5 0 0 1 4 6.5M16 14h.01',
  warning:
    'M10.3 4.6 3 17.5a2 2 0 0 0 1.7 3h14.6a2 2 0 0 0 1.7-3L13.7 4.6a2 2 0 0 0-3.4 0zM12 9.5v4m0 3.5h.01',
};

export type IconName = keyof typeof pictures;
export const iconNames = Object.keys(pictures) as IconName[];

/** A picture beside words; a button that shows nothing else needs a name of its own. */
export function Icon({
  name,
  size = 24,
  color = '#292929',
}: {
  name: IconName;
  size?: number;
  color?: string;
}) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d={pictures[name]}
        stroke={color}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
