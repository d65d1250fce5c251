import Svg, { Circle, Path } from 'react-native-svg';
import { cabColors } from './look';

interface Drawing {
  /** Filled in the colour of the cab. */
  body: string;
  /** Glass, or the open side of a rickshaw. */
  windows: string;
  /** Thin parts in the colour of the tyres. */
  lines?: string;
  /** Where the wheels stand, from the left, and how large they are. */
  wheels: [rear: number, front: number, radius: number];
}

const hatchback: Drawing = {
  body: 'M4 25.5V18.2c0-1.6.9-2.8 2.5-3.2L10 14l4-6.2C14.8 6.6 16 6 17.4 6H27c1.4 0 2.7.5 3.7 1.5l5.3 6 5.8 1.3c1.9.4 3.2 2 3.2 3.9v6.8z',
  windows: 'm13.2 13.6 3.2-5c.3-.5.9-.8 1.5-.8h3.7v5.8zm10.4-5.8H27c.9 0 1.7.3 2.3 1l4.3 4.8h-10z',
  wheels: [13, 36, 4.2],
};
const saloon: Drawing = {
  body: 'M2.5 25.5v-7.7c0-1.7 1.1-2.9 2.8-3.1l5.9-.8L16.3 8.2c.9-.9 1.9-1.4 3.2-1.4h8c1.2 0 2.4.5 3.3 1.3l5.9 5.4 5.7 1.2c1.9.4 3.1 1.9 3.1 3.8v7z',
  windows:
    'M14 13.7l3.9-4.2c.5-.6 1.2-.9 1.9-.9h2.7v5.1zm10.5-5.1h2.9c.8 0 1.6.3 2.2.9l4.5 4.2h-9.6z',
  wheels: [12, 36, 4.2],
};
const van: Drawing = {
  body: 'M3 25V9c0-2.2 1.5-3.7 3.7-3.7h21c1.4 0 2.6.6 3.5 1.7l4.8 6.2 6 1.3c1.8.4 3 1.9 3 3.7V25z',
  windows: 'M5.5 7.7h6.3v5.8H5.5zm8.3 0h7v5.8h-7zm9 0h4.7c.7 0 1.3.3 1.7.8l3.9 5H22.8z',
  wheels: [12, 36, 4.7],
};
const rickshaw: Drawing = {
  body: 'M7 25V9.5c0-3 2-5 5-5h14.5c2.2 0 4 1.1 4.9 3.1L36.5 18H39c2 0 3.5 1.5 3.5 3.5V25z',
  windows: 'M11 16.5V9.7c0-1 .7-1.7 1.7-1.7h5.8v8.5zm9.5-8.5h5.7c.9 0 1.7.5 2 1.3l3.3 7.2h-11z',
  wheels: [14, 37, 3.8],
};
const motorbike: Drawing = {
  body: 'M12.5 14.5h9l3-2.5h5.5l2.5 5-4 3.5h-9l-3.5-3.5h-4.5z',
  windows: '',
  lines: 'M10 23.5l7-6.5m8 6h-8m13.5-15h-4m4 0 7.5 15.5',
  wheels: [10, 38, 5.5],
};

/** What is missing is a hatchback, like "mini". */
const drawings: Record<string, Drawing> = {
  sedan: saloon,
  prime: saloon,
  prime_play: saloon,
  exec: saloon,
  outstation: saloon,
  lux: saloon,
  kaalipeeli: saloon,
  ic_rentals: van,
  suv: van,
  auto: rickshaw,
  erick: rickshaw,
  bike: motorbike,
};

interface CategoryPictureProps {
  /** The id of the category. */
  category: string;
  selected?: boolean;
  /** Its height; it is half as wide again. */
  size?: number;
}

export function CategoryPicture({ category, selected, size = 40 }: CategoryPictureProps) {
  const known = Object.hasOwn(drawings, category) ? drawings[category] : undefined;
  const { body, windows, lines, wheels } = known ?? hatchback;
  const [rear, front, radius] = wheels;
  return (
    // On a turned phone it makes room for the words around it.
    <Svg width={1.5 * size} height={size} viewBox="0 0 48 32" style={{ flexShrink: 1 }}>
      {lines && <Path d={lines} stroke={tyre} strokeWidth={1.8} strokeLinecap="round" />}
      <Path d={body} fill={selected ? cabColors.primary : '#7d899b'} />
      {windows && <Path d={windows} fill="#e9f1f8" />}
      {[rear, front].map(place => (
        <Circle
          key={place}
          cx={place}
          cy={29 - radius}
          r={radius - 0.8}
          fill="#c9d1dc"
          stroke={tyre}
          strokeWidth={1.8}
        />
      ))}
    </Svg>
  );
}

const tyre = '#1f2733';
