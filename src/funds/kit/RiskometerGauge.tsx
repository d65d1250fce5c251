import Svg, { Circle, Path } from 'react-native-svg';
import { Sign } from './icons';
import { palette } from './palette';

const segments = ['#009245', '#8CC63F', '#FCEE21', '#FBB03B', '#ED1C24'];

/** From the least risk to the greatest, with how far the needle turns for it. The last two share a segment. */
const levels = [
  { name: 'Low', turn: -115 },
  { name: 'Moderately Low', turn: -80 },
  { name: 'Moderate', turn: -40 },
  { name: 'Moderately High', turn: 0 },
  { name: 'High', turn: 35 },
  { name: 'Very High', turn: 35 },
];

/** What the gauge tells, for the dialog behind its info icon. */
export const RISKOMETER_MEANING =
  'It shows the level of risk associated with principal amount invested in a mutual fund.';

const middle = { x: 39.2, y: 41 };
const radius = 35.65;
const thickness = 4.7;

/** A small gauge of the risk of a fund, given by the name of its level or the number of it. An unknown one has no needle. */
export function RiskometerGauge({ risk }: { risk?: string | number }) {
  const level = levels.find(({ name }, index) => name === risk || index + 1 === Number(risk));
  return (
    <Sign name={level ? `Riskometer: ${level.name}` : 'Riskometer'}>
      <Svg width={50} height={30} viewBox={`0 0 ${50 / 0.6} ${30 / 0.6}`}>
        {segments.map((color, index) => (
          <Path
            key={color}
            d={`M${pointAt(180 - 36 * index)}A${radius} ${radius} 0 0 1 ${pointAt(144 - 36 * index)}`}
            stroke={color}
            strokeWidth={thickness}
            fill="none"
          />
        ))}
        {level && (
          <>
            <Path d={needle} fill="#333333" transform={turned(level.turn)} />
            <Circle cx={43.88} cy={35.42} r={0.38} fill={palette.white} />
          </>
        )}
      </Svg>
    </Sign>
  );
}

/** A point of the ring, by its angle above the right end. */
function pointAt(degrees: number): string {
  const angle = (degrees * Math.PI) / 180;
  const x = middle.x + radius * Math.cos(angle);
  const y = middle.y - radius * Math.sin(angle);
  return `${x.toFixed(2)} ${y.toFixed(2)}`;
}

const turned = (degrees: number) => `rotate(${degrees} ${middle.x} ${middle.y})`;

/** Points 50 degrees above the right end, as long as it isn't turned. */
const needle = 'M59.13 17.25 41.5 42.93A3 3 0 1 1 36.9 39.07z';
