import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from './palette';

/** From the least risk to the greatest: the colour of its segment, and how far the needle turns for it. */
const levels = [
  { name: 'Low', color: '#009245', turn: -115 },
  { name: 'Moderately Low', color: '#8CC63F', turn: -80 },
  { name: 'Moderate', color: '#FCEE21', turn: -40 },
  { name: 'Moderately High', color: '#FBB03B', turn: 0 },
  { name: 'High', color: '#ED1C24', turn: 35 },
];

/** What the gauge tells, for the dialog behind its info icon. */
export const RISKOMETER_MEANING =
  'It shows the level of risk associated with principal amount invested in a mutual fund.';

const middle = { x: 39.2, y: 41 };
const radius = 35.65;
const thickness = 4.7;

/** A small gauge of the risk of a fund, named by its level or by the number of it, 1 to 5. */
export function RiskometerGauge({ risk }: { risk?: string | number }) {
  const level = levels.find(({ name }, index) => name === risk || index + 1 === Number(risk));
  return (
    <View role="img" aria-label={level ? `Riskometer: ${level.name}` : 'Riskometer'}>
      <Svg width={50} height={30} viewBox={`0 0 ${50 / 0.6} ${30 / 0.6}`}>
        {levels.map(({ color }, index) => (
          <Path
            key={color}
            d={`M${pointAt(180 - 36 * index)}A${radius} ${radius} 0 0 1 ${pointAt(144 - 36 * index)}`}
            stroke={color}
            strokeWidth={thickness}
            fill="none"
          />
        ))}
        {Boolean(risk) && (
          <>
            <Path d={needle} fill="#333333" transform={turned(level?.turn ?? 0)} />
            <Circle cx={43.88} cy={35.42} r={0.38} fill={palette.white} />
          </>
        )}
      </Svg>
    </View>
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
