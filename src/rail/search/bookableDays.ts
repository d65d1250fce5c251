import type { DayAvailability } from '../core/records';

/** Whether the rail operator sells tickets for a day, be it for the waiting list. */
export function isBookable({ reasonType, availablityType }: DayAvailability): boolean {
  return reasonType !== 'W' && reasonType !== 'E' && availablityType !== 0;
}

/** Insurance isn't offered for the waiting list. Of "RAC 12/WL5" the second part counts. */
export function showInsurance(availablityStatus: string): boolean {
  const [whole = '', current] = availablityStatus.split('/');
  return !(current ?? whole).includes('WL');
}
