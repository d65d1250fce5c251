import type { BookedPassenger } from '../core/records';
import type { Booking } from '../core/session';
import type { Journey } from '../kit/JourneyCard';

/** From best to worst. */
const statusOrder = 'CNL CNF RAC TQWL RQWL RLGN PQWL RLWL GNWL WL RSWL'.split(' ');

/** One status for the whole booking: that of its worst placed traveller. */
export function overallStatus(passengers: BookedPassenger[]): string {
  const [first, ...others] = passengers;
  if (!first) return 'CNF';
  if (others.length === 0) return first.currentStatus;
  const positions = passengers.map(({ currentStatus }) => statusOrder.indexOf(currentStatus));
  return statusOrder[Math.max(0, ...positions)] ?? 'CNL';
}

export function bookedJourney({
  selectedTrain,
  searchForm,
  avlFeeDayList,
}: Booking): Journey | undefined {
  if (!selectedTrain) return undefined;
  return {
    date: searchForm.selectedDate,
    train: `${selectedTrain.trainNumber} - ${selectedTrain.trainName}`,
    from: searchForm.selectedfrmStName,
    to: searchForm.selectedtoStName,
    fare: avlFeeDayList?.totalAmount,
    departure: selectedTrain.departureTime,
    arrival: selectedTrain.arrivalTime,
    fromCode: searchForm.selectedFromSt,
    toCode: searchForm.selectedToSt,
    clazz: searchForm.selectedClass,
  };
}
