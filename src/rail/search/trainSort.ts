import { minutesOf } from '../core/journeyTimes';
import type { TrainEntry } from '../core/records';

export type SortKey = 'S2L' | 'DE2L' | 'DL2E' | 'AE2L' | 'AL2E';

interface SortRow {
  key: SortKey;
  group: string;
  row: string;
  caption: string;
  by: 'duration' | 'departureTime' | 'arrivalTime';
  descending?: boolean;
}

export const sortRows: SortRow[] = [
  {
    key: 'S2L',
    group: 'Duration',
    row: 'Shortest to Longest',
    caption: 'Duration - Shortest to Longest',
    by: 'duration',
  },
  {
    key: 'DE2L',
    group: 'Departure',
    row: 'Earliest to Late',
    caption: 'Departure - Earliest to Late',
    by: 'departureTime',
  },
  {
    key: 'DL2E',
    group: 'Departure',
    row: 'Late to Earliest',
    caption: 'Departure -  Late to Earliest',
    by: 'departureTime',
    descending: true,
  },
  {
    key: 'AE2L',
    group: 'Arrival',
    row: 'Earliest to Late',
    caption: 'Arrival - Earliest to Late',
    by: 'arrivalTime',
  },
  {
    key: 'AL2E',
    group: 'Arrival',
    row: 'Late to Earliest',
    caption: 'Arrival - Late to Earliest',
    by: 'arrivalTime',
    descending: true,
  },
];

/** The trains in another order; without a key they stay as they are, and so do equals. */
export function sortTrains(trains: TrainEntry[], key?: SortKey): TrainEntry[] {
  const order = sortRows.find(row => row.key === key);
  if (!order) return trains;
  const direction = order.descending ? -1 : 1;
  const minutes = (train: TrainEntry) => direction * minutesOf(train[order.by]);
  return [...trains].sort((a, b) => minutes(a) - minutes(b));
}
