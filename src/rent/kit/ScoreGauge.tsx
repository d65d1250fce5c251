import Svg, { Circle, Path } from 'react-native-svg';
import { rentColors } from '../core/theme';

const centre = 60;
const radius = 44;

function onArc(part: number, distance = radius): string {
  const angle = Math.PI * (1 - part);
  return `${centre + distance * Math.cos(angle)} ${78 - distance * Math.sin(angle)}`;
}

/** An arc with a part for each band, lowest first. The hand points at the one of the score. */
export function ScoreGauge({ colors, band }: { colors: readonly string[]; band?: number }) {
  const share = 1 / colors.length;
  return (
    <Svg width={120} height={120} viewBox="0 0 120 120">
      {colors.map((color, index) => (
        <Path
          key={color}
          d={`M${onArc(index * share + 0.012)}A${radius} ${radius} 0 0 1 ${onArc((index + 1) * share - 0.012)}`}
          fill="none"
          stroke={color}
          strokeWidth={index === band ? 16 : 10}
          opacity={band === undefined || index === band ? 1 : 0.55}
        />
      ))}
      {band === undefined ? null : (
        <Path
          d={`M${centre} 78L${onArc((band + 0.5) * share, 30)}`}
          stroke={rentColors.action}
          strokeWidth={5}
          strokeLinecap="round"
        />
      )}
      <Circle cx={centre} cy={78} r={7} fill={rentColors.action} />
    </Svg>
  );
}
