import Svg, { Path } from 'react-native-svg';
import { pictures } from '../../common/pictures';

/** One star of a rating. */
export function Star({ filled, size }: { filled: boolean; size: number }) {
  const color = filled ? '#f1c40f' : '#d5dae2';
  return (
    <Svg width={size} height={size} viewBox="2 2 20 20">
      <Path d={pictures.star} fill={color} stroke={color} strokeWidth={1} strokeLinejoin="round" />
    </Svg>
  );
}
