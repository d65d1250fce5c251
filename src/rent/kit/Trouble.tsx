import Svg, { Circle, Path } from 'react-native-svg';

/** A mark of exclamation: something went wrong. */
export function Trouble() {
  return (
    <Svg width={128} height={128} viewBox="0 0 128 128">
      <Circle cx={64} cy={64} r={60} fill="#E77817" opacity={0.14} />
      <Circle cx={64} cy={64} r={42} fill="#E77817" />
      <Path d="M64 42v28m0 14v.5" stroke="#fff" strokeWidth={8} strokeLinecap="round" />
    </Svg>
  );
}
