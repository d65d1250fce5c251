import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { pictures } from './pictures';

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
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={styles.icon}>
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

// Beside a long text it keeps its size.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
