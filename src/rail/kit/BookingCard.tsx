import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { TextDivider } from '../../shell/kit/Lines';
import { text } from '../../shell/kit/look';
import { titleCase } from '../core/names';
import type { PastBooking } from '../core/records';
import { JourneyCard } from './JourneyCard';

interface BookingCardProps {
  booking: PastBooking;
  /** In place of the total. */
  fare?: string;
  brief?: boolean;
  children: ReactNode;
}

/** A past booking in a list, with what can be done about it. */
export function BookingCard({ booking, fare, brief, children }: BookingCardProps) {
  const total = Number(booking.totalAmt) > 0 ? booking.totalAmt : booking.amount;
  return (
    <JourneyCard
      brief={brief}
      journey={{
        date: booking.journeyDate,
        train: `${booking.trainName} (${booking.trainNo})`,
        from: titleCase(booking.frmStationName),
        to: titleCase(booking.toStationName),
        fare: fare ?? total,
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
export function BookingHeader(props: Pick<BookingCardProps, 'booking' | 'fare'>) {
  return (
    <BookingCard brief {...props}>
      <TextDivider />
      <Text style={text.body}>
        Booking ID : <Text style={text.strong}>{props.booking.bookingId}</Text>
      </Text>
    </BookingCard>
  );
}
