import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { DashedLine } from '../../shell/kit/Lines';
import { text } from '../../shell/kit/look';
import type { LocationField } from '../core/store';
import { fieldColors } from './Pin';

interface TripPointsProps {
  pickup: string;
  drop: string;
  /** Cuts each address to two lines. */
  short?: boolean;
}

/** Where a ride begins, over where it ends. */
export function TripPoints({ pickup, drop, short }: TripPointsProps) {
  const lines = short ? 2 : undefined;
  return (
    <View>
      <View style={styles.point}>
        <View style={styles.marker}>
          <PointDot field="pickup" />
          <View style={styles.way}>
            <DashedLine upright />
          </View>
        </View>
        <Text numberOfLines={lines} style={[text.body, styles.address, styles.first]}>
          {pickup}
        </Text>
      </View>
      <View style={styles.point}>
        <View style={styles.marker}>
          <PointDot field="dropoff" />
        </View>
        <Text numberOfLines={lines} style={[text.body, styles.address]}>
          {drop}
        </Text>
      </View>
    </View>
  );
}

export function PointDot({ field }: { field: LocationField }) {
  return <View style={[styles.dot, { backgroundColor: fieldColors[field] }]} />;
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: 12 },
  marker: { alignItems: 'center', paddingTop: 5 },
  way: { flex: 1, flexDirection: 'row', marginTop: 3, marginBottom: -3 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  address: { flex: 1 },
  first: { paddingBottom: 10 },
});
