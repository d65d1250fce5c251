import Svg, { Circle, Path, Rect } from 'react-native-svg';

const ribbons: [x: number, y: number, turn: number, color: string][] = [
  [26, 38, -30, '#F2A65A'],
  [48, 16, 20, '#7FB7D9'],
  [84, 10, -12, '#F2C94C'],
  [146, 14, 28, '#E77817'],
  [176, 34, -22, '#8CCB6E'],
  [194, 66, 40, '#7FB7D9'],
  [18, 78, 34, '#8CCB6E'],
  [40, 104, -18, '#F2C94C'],
  [172, 104, 16, '#F2A65A'],
];

/** A tick among ribbons: something went well. */
export function Celebration() {
  return (
    <Svg width={210} height={128} viewBox="0 0 210 128">
      {ribbons.map(([x, y, turn, color]) => (
        <Rect
          key={`${x},${y}`}
          x={x - 7}
          y={y - 2.5}
          width={14}
          height={5}
          rx={2.5}
          fill={color}
          transform={`rotate(${turn} ${x} ${y})`}
        />
      ))}
      <Circle cx={105} cy={66} r={48} fill="#5BBF2D" opacity={0.16} />
      <Circle cx={105} cy={66} r={36} fill="#5BBF2D" />
      <Path
        d="m89 67 11 11 21-23"
        fill="none"
        stroke="#fff"
        strokeWidth={7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
