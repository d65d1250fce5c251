import { formatDay, readDay } from '../../common/kolkata';
import { listOf, recordOf, textsOf } from '../../common/reading';

const passengerTexts = [
  'passengerSerialNumber',
  'passengerAge',
  'bookingStatus',
  'currentStatus',
] as const;

export type PnrPassenger = Record<(typeof passengerTexts)[number], string>;

const pnrTexts = [
  'pnrNumber',
  'trainNumber',
  'trainName',
  'sourceStation',
  'destinationStation',
  'dateOfJourney',
  'journeyClass',
  'chartStatus',
] as const;

/** How a ticket stands with the rail operator. */
export interface PnrStatus extends Record<(typeof pnrTexts)[number], string> {
  passengerList?: PnrPassenger[];
}

export function readPnrStatus(value: unknown): PnrStatus | undefined {
  const record = recordOf(value);
  if (!record) return undefined;
  const passengerList = listOf(record.passengerList, one => textsOf(one, ...passengerTexts));
  return { ...textsOf(record, ...pnrTexts), passengerList };
}

/** "2024-07-05T00:00:00" as "05-Jul-2024" */
export function formatJourneyDay(dateOfJourney: string): string {
  const day = readDay(dateOfJourney.slice(0, 10), 'YYYY-MM-DD');
  return day ? formatDay(day, 'DD-MMM-YYYY') : dateOfJourney;
}

/** One status for a whole ticket: that of most who travel on it. Cancelled is only what nobody travels on. */
export function getPNROverallStatus(passengers: PnrPassenger[]): string | undefined {
  const statuses = passengers.map(passenger => passenger.currentStatus);
  const travelling = statuses.filter(status => status !== 'CAN');
  return getMostRepeatedElement(travelling.length > 0 ? travelling : statuses);
}

export function getPNROverallBookingStatus(passengers: PnrPassenger[]): string | undefined {
  return getMostRepeatedElement(passengers.map(passenger => passenger.bookingStatus));
}

/** Of values that occur equally often, the one that first did so. */
export function getMostRepeatedElement(values: string[]): string | undefined {
  const counts = new Map<string, number>();
  let most: string | undefined;
  for (const value of values) {
    const count = (counts.get(value) ?? 0) + 1;
    counts.set(value, count);
    if (most === undefined || count > (counts.get(most) ?? 0)) most = value;
  }
  return most;
}
