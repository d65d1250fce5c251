import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { colors, text } from '../../shell/kit/look';
import type { RideRecord } from '../core/records';
import { getDisplayStatus, isActive } from '../core/rideStates';
import { CategoryPicture } from '../kit/CategoryPicture';
import { TripPoints } from '../kit/TripPoints';
import { bookingMoment } from './bookingTime';

/** One ride of the list. */
export function RideCard({ ride, onPress }: { ride: RideRecord; onPress: () => void }) {
  const { bookingStatus, cabCategory } = ride;
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => pressed && styles.pressed}
      onPress={onPress}
    >
      <Card>
        <View style={styles.row}>
          <CategoryPicture category={cabCategory} size={32} />
          <View style={styles.facts}>
            <View style={styles.line}>
              <Text style={[text.strong, styles.moment]}>
                {bookingMoment(ride.bookingCreationTime)}
              </Text>
              <Text style={[styles.status, { color: statusColor(bookingStatus) }]}>
                {getDisplayStatus(bookingStatus)}
              </Text>
            </View>
            <Text numberOfLines={1} style={text.muted}>
              {cabCategory}, {ride.olaBookingId}
            </Text>
          </View>
        </View>
        <TripPoints short pickup={ride.pickupLocationAddress} drop={ride.dropLocationAddress} />
      </Card>
    </Pressable>
  );
}

/** Those under way stand out, and those that came to nothing; any other is grey. */
function statusColor(status: string): string {
  if (isActive(status)) return colors.good;
  return ['ALLOTMENT_FAILED', 'BOOKING_CANCELLED'].includes(status) ? colors.bad : colors.muted;
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  facts: { flex: 1, gap: 2 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 8,
  },
  moment: { flexShrink: 1 },
  status: { fontSize: 13, fontWeight: '700' },
});
