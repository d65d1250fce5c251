import { FlatList } from 'react-native';
import { Button } from '../../shell/kit/Button';
import { pageLook } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import { RailApi } from '../core/api';
import { bookingDetailsRules } from '../core/pastBookings';
import { type PastBooking, readPassenger } from '../core/records';
import type { RailScreenProps } from '../core/routes';
import { BookingCard } from '../kit/BookingCard';
import { useRailDialogs } from '../kit/useRailDialogs';

const detailsRules = bookingDetailsRules(readPassenger);

/** Past bookings, to be booked once more. */
export function QuickBook({ navigation, route }: RailScreenProps<'QuickBook'>) {
  const dialogs = useRailDialogs();

  async function select(booking: PastBooking) {
    const passengers = await dialogs.ask(
      () => RailApi.getBookingDetails(booking.clientTxnId),
      detailsRules,
    );
    if (passengers) navigation.navigate('QuickBookDetails', { booking, passengers });
  }

  return (
    <Page ownScroll title="Quick Booking" onBack={navigation.goBack}>
      <FlatList
        contentContainerStyle={pageLook.content}
        data={route.params.bookings}
        keyExtractor={booking => booking.clientTxnId}
        renderItem={({ item: booking }) => (
          <BookingCard booking={booking}>
            <Button
              look="plain"
              title="Select"
              name={`Select ${booking.trainName}`}
              onPress={() => select(booking)}
            />
          </BookingCard>
        )}
      />
    </Page>
  );
}
