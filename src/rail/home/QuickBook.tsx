import { listOf, recordOf } from '../../common/reading';
import { Button } from '../../shell/kit/Button';
import { Page } from '../../shell/kit/Page';
import { RailApi } from '../core/api';
import { titleCase } from '../core/names';
import { type KnownPassenger, type PastBooking, readPassenger } from '../core/records';
import type { ReplyRules } from '../core/replies';
import type { RailScreenProps } from '../core/routes';
import { type Journey, JourneyCard } from '../kit/JourneyCard';
import { useRailDialogs } from '../kit/useRailDialogs';

const detailsRules: ReplyRules<KnownPassenger[]> = {
  tatkalWording: true,
  unusable: 'Error While fecthing data, please try again',
  read(data) {
    const passengers = listOf(recordOf(data)?.psgnDtlList, readPassenger);
    return passengers?.length ? passengers : undefined;
  },
};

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
    <Page title="Quick Booking" onBack={navigation.goBack}>
      {route.params.bookings.map(booking => (
        <JourneyCard
          key={booking.clientTxnId}
          journey={journeyOf(booking)}
          travellers={booking.noOfPassengers}
          pnr={booking.pnrNo}
          status={booking.ticketStatus}
        >
          <Button
            look="plain"
            title="Select"
            name={`Select ${booking.trainName}`}
            onPress={() => select(booking)}
          />
        </JourneyCard>
      ))}
    </Page>
  );
}

export function journeyOf(booking: PastBooking): Journey {
  return {
    date: booking.journeyDate,
    train: `${booking.trainName}(${booking.trainNo})`,
    from: titleCase(booking.frmStationName),
    to: titleCase(booking.toStationName),
    fare: Number(booking.totalAmt) > 0 ? booking.totalAmt : booking.amount,
    departure: booking.depatureTime,
    arrival: booking.arrivalTime,
    fromCode: booking.frmStation,
    toCode: booking.toStation,
    clazz: booking.clazz,
  };
}
