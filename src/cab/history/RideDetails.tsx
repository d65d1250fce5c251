import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { numberOf } from '../../common/reading';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { TextDivider } from '../../shell/kit/Lines';
import { colors, text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import type { CabScreenProps } from '../core/routes';
import { CategoryPicture } from '../kit/CategoryPicture';
import { DriverPicture } from '../kit/DriverPicture';
import { Star } from '../kit/Star';
import { TripPoints } from '../kit/TripPoints';
import { openRideSupport } from '../support/support';
import { bookingMoment, bookingTime } from './bookingTime';

/** A ride that is over. */
export function RideDetails({ navigation, route }: CabScreenProps<'RideDetails'>) {
  const { ride } = route.params;
  useEffect(restartSessionExpiry, []);

  return (
    <Page
      title="Ride Details"
      onBack={navigation.goBack}
      footer={<Button title="SUPPORT" icon="help" onPress={() => openRideSupport(navigation)} />}
    >
      <Card>
        <View style={styles.row}>
          <CategoryPicture category={ride.cabCategory} />
          <View style={styles.facts}>
            <Text style={text.heading}>{bookingMoment(ride.bookingCreationTime)}</Text>
            <Text style={text.muted}>{ride.olaBookingId}</Text>
          </View>
        </View>
        <TextDivider />
        <View style={styles.row}>
          <View style={styles.picture}>
            <DriverPicture />
          </View>
          <View style={styles.facts}>
            <Text style={text.strong}>{ride.driverName}</Text>
            {ride.driverRating !== '' && (
              <View style={styles.rating}>
                <Star filled size={16} />
                <Text style={text.muted}>{ride.driverRating}</Text>
              </View>
            )}
          </View>
        </View>
        <TextDivider />
        <View style={styles.row}>
          <View style={styles.picture}>
            <Icon name="gauge" size={32} color={colors.muted} />
          </View>
          <Text style={text.title}>
            ₹ {numberOf(ride.tripActualAmount) ? ride.tripActualAmount : 0}
          </Text>
        </View>
      </Card>
      <Card title={bookingTime(ride.bookingCreationTime).time}>
        <TripPoints pickup={ride.pickupLocationAddress} drop={ride.dropLocationAddress} />
      </Card>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  /** As wide as the picture of the cab. */
  picture: { width: 60, alignItems: 'center' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  facts: { flex: 1, gap: 2 },
});
