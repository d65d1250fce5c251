import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../common/Icon';
import { returnTo } from '../../common/navigation';
import { Text } from '../../common/Text';
import { useWhenOpened } from '../../common/useWhenOpened';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { colors, text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { OlaBankApi } from '../core/api';
import { openRide } from '../core/currentRide';
import { showAlert, showFailure, whileLoading } from '../core/dialogs';
import type { RideRecord } from '../core/records';
import { isActive, isLive } from '../core/rideStates';
import type { CabScreenProps } from '../core/routes';
import { useCabDispatch } from '../core/store';
import { RideCard } from './RideCard';

/** The customer's latest rides. One that may still bring a cab is followed on the home, the others have their page. */
export function MyRides({ navigation }: CabScreenProps<'MyRides'>) {
  const dispatch = useCabDispatch();
  /** Absent while they load, and when they could not be loaded. */
  const [bookings, setBookings] = useState<RideRecord[]>();
  const [showProcessIndicator, setShowProcessIndicator] = useState(true);

  useEffect(restartSessionExpiry, []);
  useWhenOpened(getRides);

  async function getRides() {
    setShowProcessIndicator(true);
    const answer = await OlaBankApi.getUserRides();
    setShowProcessIndicator(false);
    if (answer.ok) setBookings(answer.body);
    else dispatch(showFailure('getRides Failed', answer));
  }

  async function showRideDetails(ride: RideRecord) {
    const isOpen =
      isLive(ride.bookingStatus) && (await dispatch(whileLoading(() => dispatch(openRide(ride)))));
    if (isOpen) returnTo(navigation, 'OlaHome');
    else if (!isActive(ride.bookingStatus)) navigation.navigate('RideDetails', { ride });
    else dispatch(showAlert('Failed', 'Your ride could not be loaded. Please try again.'));
  }

  return (
    <Page
      title="My Rides"
      onBack={navigation.goBack}
      banner={showProcessIndicator && <ThreeBounceSpinner />}
    >
      {!showProcessIndicator && !bookings?.length && (
        <Card style={styles.empty}>
          <Icon name="history" size={44} color={colors.faint} />
          <Text style={text.strong}>
            {bookings ? 'No Rides Found....' : 'Your rides could not be loaded.'}
          </Text>
          {!bookings && <Button small look="plain" title="Try Again" onPress={getRides} />}
        </Card>
      )}
      {bookings?.map(ride => (
        <RideCard key={ride.olaBookingId} ride={ride} onPress={() => showRideDetails(ride)} />
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({ empty: { alignItems: 'center', paddingVertical: 28 } });
