import { listOf, recordOf } from '../../common/reading';
import { RailApi } from './api';
import { DATA_FAILED, type ReplyRules } from './replies';
import { RailData } from './session';

/** Asks for everything that the customer has booked through the bank. */
export function getBookingHistory() {
  const { userId, bayUserId } = RailData.userDtl;
  return RailApi.getBookingHistory({ userId, passengersFlag: true, bayUserId });
}

/** The travellers of one past booking, each read as a screen needs him. */
export function bookingDetailsRules<Passenger>(
  readPassenger: (value: unknown) => Passenger,
): ReplyRules<Passenger[]> {
  return {
    tatkalWording: true,
    unusable: DATA_FAILED,
    read(data) {
      const passengers = listOf(recordOf(data)?.psgnDtlList, readPassenger);
      return passengers?.length ? passengers : undefined;
    },
  };
}
