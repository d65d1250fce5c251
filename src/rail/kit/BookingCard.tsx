import type { ReactNode } from 'react';
import { Text } from '../../common/Text';
import { TextDivider } from '../../shell/kit/Lines';
import { text } from '../../shell/kit/look';
import { titleCase } from '../core/names';
import type { PastBooking } from '../core/records';
import { JourneyCard } from './JourneyCard';

interface BookingCardProps {
  booking: PastBooking;
  brief?: boolean;
  children: ReactNode;
}

/** A past booking in a list, with what can be done about it. */
export function BookingCard({ booking, brief, children }: BookingCardProps) {
  const total = Number(booking.totalAmt) > 0 ? booking.totalAmt : booking.amount;
  return (
    <JourneyCard
      brief={brief}
      journey={{
        date: booking.journeyDate,
        train: `${booking.trainName} (${booking.trainNo})`,
        from: titleCase(booking.frmStationName),
        to: titleCase(booking.toStationName),
        fare: total,
        departure: booking.depatureTime,
        arrival: booking.arrivalTime,
        fromCode: booking.frmStation,
        toCode: booking.toStation,
        clazz: booking.clazz,
      }}
      travellers={booking.noOfPassengers}
      pnr={booking.pnrNo}
      status={booking.ticketStatus}
    >
      {children}
    </JourneyCard>
  );
}

/** The booking that a page is about. */
export function BookingHeader({ booking }: Pick<BookingCardProps, 'booking'>) {
  return (
    <BookingCard brief booking={booking}>
      <TextDivider />
      <Text style={text.body}>
        Booking ID : <Text style={text.strong}>{booking.bookingId}</Text>
      </Text>
    </BookingCard>
  );
}
