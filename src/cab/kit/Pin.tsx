import Svg, { Circle, Path } from 'react-native-svg';
import type { LocationField } from '../core/store';

/** What marks the pickup and the drop everywhere. */
export const fieldColors: Record<LocationField, string> = { pickup: '#18794e', dropoff: '#c62828' };

export const pinHeight = 40;

/** Stands on the map with its point at the place. */
export function Pin({ field }: { field: LocationField }) {
  return (
    <Svg width={34} height={pinHeight} viewBox="0 0 34 40">
      <Path
        d="M17 39C13 32 4 25.5 4 15a13 13 0 0 1 26 0c0 10.5-9 17-13 24z"
        fill={fieldColors[field]}
        stroke="#ffffff"
        strokeWidth={2}
      />
      <Circle cx={17} cy={15} r={5} fill="#ffffff" />
    </Svg>
  );
}
