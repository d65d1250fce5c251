import { addDays, type Day, daysBetween, formatDay } from '../../../src/common/kolkata';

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
  bookable('RAC 12/RAC 4', 2),
  bookable('GNWL38/WL21', 3),
  bookable('AVAILABLE-0007', 1),
  bookable('AVAILABLE-0115', 1),
  { availablityStatus: 'REGRET/WL', availablityType: 0, reasonType: 'S' },
  bookable('AVAILABLE-0042', 1),
];

const charted: DayStatus = {
  availablityStatus: 'CHART PREPARED',
  availablityType: 0,
  reasonType: 'W',
};

/** Six days from the asked one, every kind among them. A train that has left can't be booked. */
export function availabilityFrom(day: Day, departure: Date, now: Date, clazz: string) {
  return [0, 1, 2, 3, 4, 5].map(ahead => {
    const date = addDays(day, ahead);
    const gone = departure.getTime() + ahead * 24 * 60 * 60_000 <= now.getTime();
    return {
      availablityDate: formatDay(date, 'D-M-YYYY'),
      ...(gone ? charted : statusOf(date, clazz)),
    };
  });
}

/** How a ticket is sold and how it stands then: "CNF", or with the place in the queue, like "RAC/12" and "RAC/4". */
export function ticketStatus(day: Day, clazz: string, traveller: number) {
  const { availablityStatus } = statusOf(day, clazz);
  const isFree = availablityStatus.startsWith('AVAILABLE');
  const [bookingStatus, currentStatus] = (isFree ? 'CNF/CNF' : availablityStatus)
    .split('/')
    .map(status => status.replace(/ ?(\d+)/, (_, place) => `/${Number(place) + traveller}`));
  return { bookingStatus, currentStatus };
}

/** The same day has the same seats, from whichever day on they are asked for. */
function statusOf(date: Day, clazz: string): DayStatus {
  const kind = daysBetween('1970-01-01', date) + clazz.charCodeAt(0) + clazz.charCodeAt(1);
  return statuses[kind % statuses.length] ?? charted;
}
