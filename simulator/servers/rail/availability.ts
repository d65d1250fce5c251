import { addDays, type Day, dayOf, formatDay } from '../../../src/common/kolkata';

interface DayStatus {
  availablityStatus: string;
  availablityType: number;
  reasonType: string;
}

const bookable = (availablityStatus: string, availablityType: number): DayStatus => ({
  availablityStatus,
  availablityType,
  reasonType: 'S',
});

const statuses: DayStatus[] = [
  bookable('AVAILABLE-0042', 1),
  bookable('RAC 12/RAC 4', 2),
  bookable('GNWL38/WL21', 3),
  bookable('AVAILABLE-0007', 1),
  { availablityStatus: 'REGRET/WL', availablityType: 0, reasonType: 'S' },
  bookable('AVAILABLE-0115', 1),
];

const charted: DayStatus = {
  availablityStatus: 'CHART PREPARED',
  availablityType: 0,
  reasonType: 'W',
};

/** Six days from the asked one, every kind among them. A train that has left can't be booked. */
export function availabilityFrom(day: Day, departure: Date, now: Date, clazz: string) {
  const first = clazz.charCodeAt(0) + clazz.charCodeAt(1);
  return [0, 1, 2, 3, 4, 5].map(ahead => {
    const date = addDays(day, ahead);
    const gone = date === dayOf(now) && departure <= now;
    const status = statuses[(first + ahead) % statuses.length] ?? charted;
    return { availablityDate: formatDay(date, 'D-M-YYYY'), ...(gone ? charted : status) };
  });
}
