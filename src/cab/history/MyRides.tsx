import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Icon } from '../../common/Icon';
import { returnTo } from '../../common/navigation';
import { useWhenOpened } from '../../common/useWhenOpened';
import { Card } from '../../shell/kit/Card';
import { colors, text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { OlaBankApi } from '../core/api';
import { openRide } from '../core/currentRide';
import { showFailure, whileLoading } from '../core/dialogs';
import type { RideRecord } from '../core/records';
import { isActive } from '../core/rideStates';
import type { CabScreenProps } from '../core/routes';
import { useCabDispatch } from '../core/store';
import { RideCard } from './RideCard';

/** The customer's latest rides. One that is under way is followed on the home, the others have their page. */
export function MyRides({ navigation }: CabScreenProps<'MyRides'>) {
  const dispatch = useCabDispatch();
  const [bookings, setBookings] = useState<RideRecord[]>([]);
  const [showProcessIndicator, setShowProcessIndicator] = useState(true);
  /** Why there is nothing to see. */
  const [notice, setNotice] = useState<string>();

  useEffect(restartSessionExpiry, []);
  useWhenOpened(getRides);

  async function getRides() {
    const answer = await OlaBankApi.getUserRides();
    setShowProcessIndicator(false);
    if (answer.ok) {
      setBookings(answer.body);
      if (answer.body.length === 0) setNotice('No Rides Found....');
    } else {
      setNotice('Your rides could not be loaded.');
      dispatch(showFailure('getRides Failed', answer));
    }
  }

  async function showRideDetails(ride: RideRecord) {
    if (!isActive(ride.bookingStatus)) navigation.navigate('RideDetails', { ride });
    else if (await dispatch(whileLoading(() => dispatch(openRide(ride))))) {
      returnTo(navigation, 'OlaHome');
    }
  }

  return (
    <Page
      title="My Rides"
      onBack={navigation.goBack}
      banner={showProcessIndicator && <ThreeBounceSpinner />}
    >
      {notice && (
        <Card style={styles.empty}>
          <Icon name="history" size={44} color={colors.faint} />
          <Text style={text.strong}>{notice}</Text>
        </Card>
      )}
      {bookings.map(ride => (
        <RideCard key={ride.olaBookingId} ride={ride} onPress={() => showRideDetails(ride)} />
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({ empty: { alignItems: 'center', paddingVertical: 28 } });
