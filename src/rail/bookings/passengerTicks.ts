import { useState } from 'react';
import type { TicketPassenger } from './tickets';

/** A letter for each passenger that a ticket can have: "YNYNNN" stands for the first and the third. */
export const nobody = 'NNNNNN';

export interface PassengerTicks {
  passengers: string;
  selectedAll: boolean;
}

/** What differs between the places where passengers are ticked. */
export interface TickRules {
  /** "Select All" also takes those who are cancelled already. */
  withCancelled: boolean;
  /** Who unticks one passenger unticks "Select All" too. */
  oneEndsAll: boolean;
}

export const cancellationTicks: TickRules = { withCancelled: false, oneEndsAll: true };
export const tdrTicks: TickRules = { withCancelled: true, oneEndsAll: false };

export const isTicked = (passengers: string, position: number) => passengers[position] === 'Y';

export function toggleSelect(
  { passengers, selectedAll }: PassengerTicks,
  position: number,
  { oneEndsAll }: TickRules,
): PassengerTicks {
  const wasTicked = isTicked(passengers, position);
  return {
    passengers:
      passengers.slice(0, position) + (wasTicked ? 'N' : 'Y') + passengers.slice(position + 1),
    selectedAll: selectedAll && !(wasTicked && oneEndsAll),
  };
}

export function toggleSelectAll(
  { selectedAll }: PassengerTicks,
  psgnDtlList: TicketPassenger[],
  { withCancelled }: TickRules,
): PassengerTicks {
  if (selectedAll) return { passengers: nobody, selectedAll: false };
  const letters = psgnDtlList.map(({ currentStatus }) =>
    withCancelled || currentStatus !== 'CAN' ? 'Y' : 'N',
  );
  return { passengers: letters.join('').padEnd(nobody.length, 'N'), selectedAll: true };
}

export function usePassengerTicks(psgnDtlList: TicketPassenger[], rules: TickRules) {
  const [ticks, setTicks] = useState<PassengerTicks>({ passengers: nobody, selectedAll: false });
  return {
    ...ticks,
    toggleSelect: (position: number) => setTicks(toggleSelect(ticks, position, rules)),
    toggleSelectAll: () => setTicks(toggleSelectAll(ticks, psgnDtlList, rules)),
  };
}
