import { Marker } from 'react-native-maps';
import type { Point } from '../core/geography';
import type { LocationField } from '../core/store';
import { Pin } from '../kit/Pin';

const names: Record<LocationField, string> = { pickup: 'Pick-up', dropoff: 'Drop' };

export function PlaceMarker({ field, place }: { field: LocationField; place: Point }) {
  return (
    <Marker title={names[field]} coordinate={place}>
      <Pin field={field} />
    </Marker>
  );
}
