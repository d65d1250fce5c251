import { addMonths, type Day, dayOf, formatDay } from '../../../common/kolkata';

const yearOf = (day: Day) => Number(day.slice(0, 4));
const monthOf = (day: Day) => Number(day.slice(5, 7));

/** The years for which rent can fall due, from the last payment to the end of the agreement. */
export function yearOptions(lastPaid: Day, end: Day) {
  const count = Math.max(yearOf(end) - yearOf(lastPaid), 0) + 1;
  const first = yearOf(lastPaid < end ? lastPaid : dayOf());
  return Array.from({ length: count }, (_, id) => option(id, String(first + id)));
}

/** All twelve, or those until the agreement ends this year. */
export function monthOptions(end: Day) {
  const count = yearOf(end) === yearOf(dayOf()) ? monthOf(end) : 12;
  return Array.from({ length: count }, (_, id) =>
    option(id, formatDay(addMonths('2000-01-01', id), 'MMMM')),
  );
}

function option(id: number, name: string) {
  return { id, name, label: name };
}
