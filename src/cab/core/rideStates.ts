/** What the customer reads for a ride's state. */
const ridestates: Record<string, string> = {
  ALLOTMENT_PENDING: 'Pending',
  CALL_DRIVER: 'Call Driver',
  ALLOTMENT_FAILED: 'Failed',
  CLIENT_LOCATED: 'Located',
  IN_PROGRESS: 'In Progress',
  BOOKING_CANCELLED: 'Cancelled',
  COMPLETED: 'Completed',
};

export function getDisplayStatus(status: string): string {
  return Object.hasOwn(ridestates, status) ? (ridestates[status] ?? status) : status;
}

/** It may still bring a cab: a driver has taken it, or is sought. */
export function isLive(status: string): boolean {
  return status === 'ALLOTMENT_PENDING' || isActive(status);
}

/** A driver has taken the ride, and it isn't over. */
export function isActive(status: string): boolean {
  return status === 'IN_PROGRESS' || isBeforeRide(status);
}

/** The same, or the ride is over by now: the phone may have slept meanwhile. */
export function hasFoundDriver(status: string): boolean {
  return status === 'COMPLETED' || isActive(status);
}

/** The driver comes, or waits. */
export function isBeforeRide(status: string): boolean {
  return status === 'CALL_DRIVER' || status === 'CLIENT_LOCATED';
}
