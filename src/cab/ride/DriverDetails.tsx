import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { sayAloud } from '../../common/sayAloud';
import { Text } from '../../common/Text';
import { useLock } from '../../common/useLock';
import { TextDivider } from '../../shell/kit/Lines';
import { colors, text } from '../../shell/kit/look';
import { SheetBody } from '../../shell/kit/Sheet';
import { restartSessionExpiry } from '../../shell/sessionTimers';
import { OlaApi, OlaBankApi } from '../core/api';
import { endRide, pollRide, updateRide } from '../core/currentRide';
import { showAlert, showFailure } from '../core/dialogs';
import { chooseCabAnew } from '../core/journey';
import { getDisplayStatus, isBeforeRide } from '../core/rideStates';
import type { CabNavigation } from '../core/routes';
import { type CurrentRide, useCabDispatch, useCabState } from '../core/store';
import { CategoryPicture } from '../kit/CategoryPicture';
import { DriverPicture } from '../kit/DriverPicture';
import { openRideSupport } from '../support/support';
import { CancelTripView } from './CancelTripView';
import { getCategoryCancellationReasons } from './cancelReasons';
import { Emergency } from './Emergency';
import { RideAction } from './RideAction';

/** The ride that the customer follows. */
export function DriverDetails() {
  const ride = useCabState(state => state.ride);
  return ride && <FollowedRide key={ride.bookingId} ride={ride} />;
}

/** The cab, its driver, and what the customer can do. */
function FollowedRide({ ride }: { ride: CurrentRide }) {
  const { bookingId, rideId, cabType, track, trackDtl } = ride;
  const navigation = useNavigation<CabNavigation>();
  const dispatch = useCabDispatch();
  const [reasons, setReasons] = useState<string[]>();
  const { isBusy: isAsking, run } = useLock();
  const canCancel = isBeforeRide(track.status);
  const state = getDisplayStatus(track.status);

  useEffect(restartSessionExpiry, []);
  // Who listens would go on waiting for a cab that its driver has called off.
  useEffect(() => {
    if (!canCancel) sayAloud(state);
  }, [canCancel, state]);
  useEffect(() => {
    const { stop } = pollRide(
      bookingId,
      10,
      answer => answer.ok && dispatch(updateRide(answer.body)),
    );
    return stop;
  }, [bookingId, dispatch]);

  async function showCancelTripView() {
    const answer = await OlaApi.getCancelReasons(cabType, trackDtl.pickup);
    setReasons(getCategoryCancellationReasons(answer.ok ? answer.body : {}, cabType));
  }

  async function cancelTrip(reason: string): Promise<boolean> {
    const trackDetails = trackDtl.reply;
    const request = OlaBankApi.cancelTrip({ rideId, reason, trackDetails });
    const answer = await dispatch(endRide(ride, request));
    if (!answer.ok && answer.isLost) return false;
    setReasons(undefined);
    if (answer.ok) {
      dispatch(chooseCabAnew());
      dispatch(showAlert('Success', answer.message));
    } else dispatch(showFailure('Failed', answer));
    return true;
  }

  return (
    <SheetBody>
      <View style={styles.row}>
        <View style={styles.share}>
          <Text style={text.muted}>{track.car.car_color}</Text>
          <Text style={text.title}>{track.car.car_model}</Text>
        </View>
        <Text style={styles.state}>
          {canCancel && track.startCode ? `OTP: ${track.startCode}` : state}
        </Text>
      </View>
      <TextDivider />
      <View style={[styles.row, styles.wrapping]}>
        <View style={styles.cab}>
          <CategoryPicture category={cabType} />
          {track.car.cab_number !== '' && <Text style={styles.plate}>{track.car.cab_number}</Text>}
        </View>
        {track.driverName !== '' && (
          <View style={[styles.row, styles.driver]}>
            <View style={styles.driverFacts}>
              <Text style={[text.body, styles.driverText]}>Name: {track.driverName}</Text>
              {track.driverRating !== undefined && (
                <Text style={[text.muted, styles.driverText]}>
                  Rating: {track.driverRating.toFixed(1)}
                </Text>
              )}
            </View>
            <DriverPicture />
          </View>
        )}
      </View>
      <TextDivider />
      <View style={styles.actions}>
        {track.status === 'IN_PROGRESS' && <Emergency rideId={rideId} />}
        {canCancel && (
          <RideAction
            icon="close"
            title="Cancel"
            busy={isAsking}
            onPress={() => run(showCancelTripView)}
          />
        )}
        {track.driverNumber !== '' && (
          <RideAction
            icon="phone"
            title="Call Driver"
            onPress={() => dialCall(track.driverNumber)}
          />
        )}
        <RideAction icon="help" title="Support" onPress={() => openRideSupport(navigation)} />
      </View>
      <CancelTripView
        reasons={reasons}
        onCancelTrip={cancelTrip}
        onCancelAction={() => setReasons(undefined)}
      />
    </SheetBody>
  );
}

/** Hands the number to the phone. An iPhone asks the customer first when the link says so. */
function dialCall(number: string) {
  const scheme = Platform.OS === 'ios' ? 'telprompt' : 'tel';
  // A tablet may have nothing that makes calls.
  Linking.openURL(`${scheme}:${number}`).catch(() => undefined);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  share: { flex: 1 },
  state: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 15,
    fontWeight: '700',
    color: colors.ink,
    backgroundColor: colors.shade,
  },
  cab: { alignItems: 'center', gap: 4 },
  plate: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.ink,
    overflow: 'hidden',
    fontSize: 13,
    fontWeight: '700',
    color: colors.ink,
    backgroundColor: '#ffc629',
  },
  // In large text below the cab: beside it a name would break within its words.
  wrapping: { flexWrap: 'wrap' },
  driver: { flexGrow: 1, flexShrink: 1, flexBasis: 150, justifyContent: 'flex-end' },
  driverFacts: { flexShrink: 1 },
  driverText: { textAlign: 'right' },
  actions: { flexDirection: 'row', justifyContent: 'space-around' },
});
