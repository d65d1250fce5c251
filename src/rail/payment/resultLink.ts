import { type JsonRecord, recordOf, recordsOf, textOf } from '../../common/reading';
import { type BookingResponse, readBookedPassenger } from '../core/records';

const unclearRecord: BookingResponse = {
  errorMessage:
    'We do not know whether your ticket was booked. Please look at My Bookings before you book again.',
};
const cancelledRecord: BookingResponse = {
  errorMessage: ' You have not completed this booking, hence the booking has been cancelled',
};

/** How a booking ended, as a link tells it: the bank's page posts one, the host may start with one. */
export interface ResultLink {
  /** "success" asks for the result screen. */
  screen: string;
  /** What the link carries; absent when its data can't be read. */
  record?: JsonRecord;
  /** The link tells of no ticket, or of nothing that can be read. */
  withoutTicket: boolean;
}

/**
 * Reads "scheme://domain/screen/…/data". The data is the eighth part of a "success" link and the fifth
 * of others, in Base64, whose own "/" may have split it. Gives nothing for a text of another form.
 */
export function readResultLink(link: string): ResultLink | undefined {
  const parts = link.split('/');
  const [scheme = '', gap, , screen = ''] = parts;
  if (!scheme.endsWith(':') || gap !== '' || !/^\w+$/.test(screen)) return undefined;
  const [data, ...rest] = parts.slice(screen === 'success' ? 7 : 4);
  if (!data || data === 'null' || data === 'NIL') {
    return { screen, record: {}, withoutTicket: true };
  }
  if (data === 'CB') return { screen, record: { ...cancelledRecord }, withoutTicket: true };
  const record = decodedRecord(data) ?? decodedRecord([data, ...rest].join('/'));
  return { screen, record, withoutTicket: record === undefined };
}

/** What the result screen shows: a record that names neither a ticket nor a reason is unclear. */
export function bookingResponseOf(record: JsonRecord = {}): BookingResponse {
  const fact = (name: string) => textOf(record[name]) || undefined;
  const response: BookingResponse = {
    errorMessage: fact('errorMessage'),
    pnrNumber: fact('pnrNumber'),
    reservationId: fact('reservationId'),
    clientTransactionId: fact('clientTransactionId'),
    statusCode: fact('statusCode'),
    numberOfAdults: fact('numberOfAdults'),
    psgnDtlList: recordsOf(record.psgnDtlList, readBookedPassenger),
  };
  return response.errorMessage || response.pnrNumber ? response : unclearRecord;
}

/** Without a ticket or a reason nobody knows what became of the customer's money. */
export function tellsHowItEnded({ errorMessage }: BookingResponse): boolean {
  return errorMessage !== unclearRecord.errorMessage;
}

function decodedRecord(data: string): JsonRecord | undefined {
  try {
    const bytes = [...atob(data)].map(byte => byte.charCodeAt(0).toString(16).padStart(2, '0'));
    return recordOf(JSON.parse(decodeURIComponent(`%${bytes.join('%')}`)));
  } catch {
    return undefined;
  }
}
