interface PnrPassenger {
  currentStatus: string;
  bookingStatus: string;
}

/** One status for a whole ticket: that of most of its travellers. */
export function getPNROverallStatus(passengers: PnrPassenger[]): string | undefined {
  return getMostRepeatedElement(passengers.map(passenger => passenger.currentStatus));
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
