import Svg, { Circle, G, Path } from 'react-native-svg';
import { palette } from '../../kit';
import { pointAt } from '../../kit/charts/turns';
import { type Badge, tovrixBands } from './scoreBands';

interface BadgePictureProps {
  badge: Badge;
  size: number;
}

/** A wreath that stands around the gauge. Each badge has one pair of leaves more than the one before. */
export function BadgePicture({ badge, size }: BadgePictureProps) {
  const earned = tovrixBands.findIndex(band => band.badge === badge) + 1;
  return (
    <Svg width={size} height={size} viewBox="0 0 300 300">
      {[148, 126].map(radius => (
        <Circle
          key={radius}
          cx={centre}
          cy={centre}
          r={radius}
          fill={palette.white}
          opacity={0.07}
        />
      ))}
      {tovrixBands.map((band, index) => {
        const isEarned = index < earned;
        const turns = lowest + (index * (highest - lowest)) / (tovrixBands.length - 1);
        return (
          <G key={band.badge} fill={isEarned ? gold : palette.white} opacity={isEarned ? 1 : 0.22}>
            <Leaf turns={0.5 + turns} />
            <Leaf turns={0.5 - turns} />
          </G>
        );
      })}
    </Svg>
  );
}

/** Two leaves of a twig that grows up the wreath, on either side. */
function Leaf({ turns }: { turns: number }) {
  const { x, y } = pointAt(centre, 124, turns);
  const way = turns * 360 + (turns > 0.5 ? 90 : -90);
  return (
    <>
      {[way - 30, way + 30].map(angle => (
        <Path key={angle} d={leaf} transform={`translate(${x} ${y}) rotate(${angle})`} />
      ))}
    </>
  );
}

const centre = 150;
const gold = '#ffdf8e';
const leaf = 'M0 0C6 -6 6.5 -15 0 -25C-6.5 -15 -6 -6 0 0Z';
/** Where the wreath begins and ends on both sides, in turns from six o'clock. */
const lowest = 0.07;
const highest = 0.4;
