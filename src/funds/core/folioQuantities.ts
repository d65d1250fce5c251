import { removeComma } from './amounts';
import type { FolioRecord } from './records';

/** What the customer counts in: rupees or units. */
export type Mode = 'Amount' | 'Units';

const fields = {
  Amount: { held: 'CurrentValue', pending: 'UnSettledAmount' },
  Units: { held: 'CurrentUnits', pending: 'UnSettledUnits' },
} as const;

export const wholeOf = (folio: FolioRecord, mode: Mode) => removeComma(folio[fields[mode].held]);

/** What a folio holds, and what earlier orders leave of it. */
export function quantitiesOf(folio: FolioRecord, mode: Mode) {
  const held = Number(wholeOf(folio, mode));
  const pending = Number(removeComma(folio[fields[mode].pending]));
  const left = exact(held - pending);
  // Rounded down, a folio with many decimals could not go as a whole.
  return { held, pending, available: pending === 0 ? Math.max(held, left) : left };
}

/** Without what a computer adds to decimals: fund houses count units in three or four. */
export const exact = (value: number) => Number(value.toFixed(4));
