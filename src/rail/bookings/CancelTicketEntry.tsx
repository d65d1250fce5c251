import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../common/Text';
import { colors } from '../../shell/kit/look';
import { gaTrackView } from '../core/analytics';
import { BookingHeader } from '../kit/BookingCard';
import { useRailDialogs } from '../kit/useRailDialogs';
import { cancellationNotice, cancellationRefusal, tickRefusal } from './cancellation';
import { PassengerPicker } from './PassengerPicker';
import { cancellationTicks, isTicked, usePassengerTicks } from './passengerTicks';
import type { BookingsScreenProps } from './routes';
import { StepPage } from './StepPage';

/** Whose tickets of a booking shall be cancelled. */
export function CancelTicketEntry({ navigation, route }: BookingsScreenProps<'CancelTicketEntry'>) {
  const { booking, psgnDtlList } = route.params;
  const dialogs = useRailDialogs();
  const ticks = usePassengerTicks(psgnDtlList, cancellationTicks);
  const notice = cancellationNotice(booking);

  useEffect(() => gaTrackView('CANCEL_TICKET'), []);

  function toggle(position: number) {
    const passenger = psgnDtlList[position];
    const isFree = isTicked(ticks.passengers, position) || !passenger;
    const refusal = isFree ? undefined : tickRefusal(booking, passenger);
    if (refusal) return dialogs.showInfo(refusal);
    ticks.toggleSelect(position);
  }

  function goToCancelDetails() {
    const { passengers } = ticks;
    const refusal = cancellationRefusal(booking, passengers);
    if (refusal) return dialogs.showInfo(refusal);
    navigation.navigate('CancelTicketDetails', { ...route.params, passengers });
  }

  return (
    <StepPage next="Cancel Ticket" onNext={goToCancelDetails}>
      <BookingHeader booking={booking} />
      {notice && <Text style={styles.notice}>{notice}</Text>}
      <PassengerPicker
        title="Passenger List"
        columns={{ Name: 2.2, Age: 0.8, 'Current Status': 1.6 }}
        rows={psgnDtlList.map(({ passengerName, passengerAge, currentStatus }) => [
          passengerName,
          passengerAge,
          currentStatus,
        ])}
        ticks={ticks}
        onPress={toggle}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: 4,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: colors.bad,
  },
});
