import Svg, { Circle, Path, Rect } from 'react-native-svg';

const wall = '#20446C';
const sideWall = '#5F83AB';
const roof = '#E77817';
const light = '#FFE3C4';
const green = '#8CBF88';

const windows: [x: number, y: number][] = [
  [70, 26],
  [82, 26],
  [70, 39],
  [82, 39],
];

/** A house beside a block of flats: the customer's properties. */
export function Homes({ width = 112 }: { width?: number }) {
  return (
    <Svg width={width} height={width * 0.64} viewBox="0 0 112 72">
      <Circle cx={98} cy={50} r={10} fill={green} />
      <Path d="M98 50v16" stroke={wall} strokeWidth={2.5} strokeLinecap="round" />
      <Rect x={62} y={14} width={32} height={52} rx={3} fill={sideWall} />
      <Rect x={59} y={10} width={38} height={6} rx={2} fill={wall} />
      {windows.map(([x, y]) => (
        <Rect key={`${x},${y}`} x={x} y={y} width={6} height={8} rx={1} fill={light} />
      ))}
      <Rect x={16} y={36} width={44} height={30} rx={2} fill={wall} />
      <Path d="M38 14 10 38h56z" fill={roof} stroke={roof} strokeWidth={3} strokeLinejoin="round" />
      <Rect x={24} y={45} width={10} height={10} rx={1} fill={light} />
      <Path d="M43 66V49a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v17z" fill={light} />
      <Path d="M4 66.5h104" stroke={wall} strokeWidth={2.5} strokeLinecap="round" />
    </Svg>
  );
}
