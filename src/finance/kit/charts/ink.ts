import { interpolateColor } from 'react-native-reanimated';

/** The colour of a slice or a bar, dark enough for words on a light ground. */
export function inkOf(color: string): string {
  return interpolateColor(0.4, [0, 1], [color, '#000000']) as string;
}
