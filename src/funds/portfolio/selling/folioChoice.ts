import { typedAmount } from '../../core/amounts';
import { type Mode, wholeOf } from '../../core/folioQuantities';
import type { FolioRecord } from '../../core/records';

/** One folio of a holding, and how much of it goes. */
export interface FolioAmountEntry {
  folio: FolioRecord;
  isSelected: boolean;
  /** All of it goes: its own box is ticked. */
  isSelectedAll: boolean;
  /** Rupees or units, without commas. */
  amount: string;
  /** The customer has typed the amount, or was asked for it. */
  isChecked?: boolean;
}

/** What of a holding goes, as the cards of its folios show it. Nothing else is sent. */
export interface FolioChoice {
  mode: Mode;
  /** The box for all folios is ticked. */
  isAll: boolean;
  entries: FolioAmountEntry[];
}

/** How cards fill in their amounts. */
export interface CardRules {
  /** Whole folios can go, which are counted in units. A plan takes an amount again and again. */
  takesWhole?: boolean;
  /** What a card shows of a part before the customer has typed. Empty, it asks for an amount. */
  firstAmount: (mode: Mode) => string;
  /** Whoever ticks a folio types the amounts of the others anew. */
  forgetsOthers?: boolean;
}

/** Whole folios are chosen at first, plans begin with none. */
export function folioChoice(folios: FolioRecord[], { takesWhole = false }: CardRules): FolioChoice {
  const entries = folios.map(folio => allOf(folio, takesWhole));
  return { mode: takesWhole ? 'Units' : 'Amount', isAll: takesWhole, entries };
}

const entryOf = (folio: FolioRecord, isSelected: boolean, isSelectedAll: boolean) => ({
  folio,
  isSelected,
  isSelectedAll,
  amount: isSelectedAll ? wholeOf(folio, 'Units') : '',
});

/** A folio that holds nothing stays out of "all": its sale would fail with the others. */
function allOf(folio: FolioRecord, isAll: boolean) {
  const goes = isAll && !isEmpty(folio);
  return entryOf(folio, goes, goes);
}

const isEmpty = (folio: FolioRecord) => Number(wholeOf(folio, 'Units')) === 0;

export function withAll(choice: FolioChoice, isAll: boolean): FolioChoice {
  const entries = choice.entries.map(({ folio }) => allOf(folio, isAll));
  return { mode: isAll ? 'Units' : choice.mode, isAll, entries };
}

/** Counts in rupees or units. Every card shows a new amount; what the customer had typed is asked for again. */
export const inMode = (choice: FolioChoice, mode: Mode, rules: CardRules): FolioChoice => ({
  ...choice,
  mode,
  entries: choice.entries.map(entry => ({
    ...entry,
    amount: entry.isSelectedAll ? wholeOf(entry.folio, mode) : partAmount(entry, mode, rules),
    isChecked: entry.isChecked && !entry.isSelected,
  })),
});

const partAmount = ({ amount, isChecked }: FolioAmountEntry, mode: Mode, rules: CardRules) =>
  amount && !isChecked ? rules.firstAmount(mode) : '';

const inUnits = (choice: FolioChoice, rules: CardRules) =>
  choice.mode === 'Units' && !rules.forgetsOthers ? choice : inMode(choice, 'Units', rules);

export function withFolio(
  choice: FolioChoice,
  entry: FolioAmountEntry,
  isSelected: boolean,
  rules: CardRules,
): FolioChoice {
  const { folio } = entry;
  if (isSelected && isEmpty(folio)) return choice;
  if (!isSelected) {
    return { ...withEntry(choice, entryOf(folio, false, false)), isAll: false };
  }
  // Who has typed an amount doesn't sell all: a change between rupees and units may only have emptied the field.
  if (entry.isChecked) return withEntry(choice, { ...entry, isSelected });
  if (rules.takesWhole) return withEntry(inUnits(choice, rules), entryOf(folio, true, true));
  const amount = rules.firstAmount(choice.mode);
  return withEntry(choice, { ...entryOf(folio, true, false), amount });
}

/** All of a folio goes, or a part that the customer types. */
export function withWhole(
  choice: FolioChoice,
  entry: FolioAmountEntry,
  isSelectedAll: boolean,
  rules: CardRules,
): FolioChoice {
  const { folio } = entry;
  if (isSelectedAll) {
    const whole = { ...entry, isSelectedAll, amount: wholeOf(folio, 'Units') };
    return withEntry(inUnits(choice, rules), whole);
  }
  const amount = rules.firstAmount(choice.mode) || entry.amount;
  return withEntry(choice, { ...entry, isSelectedAll, amount });
}

export const withAmount = (choice: FolioChoice, entry: FolioAmountEntry, text: string) =>
  withEntry(choice, { ...entry, amount: typedAmount(text), isChecked: true });

/** From now on the cards show what is wrong with their amounts. */
export const checked = (choice: FolioChoice): FolioChoice => ({
  ...choice,
  entries: choice.entries.map(one => ({ ...one, isChecked: one.isChecked || one.isSelected })),
});

const withEntry = (choice: FolioChoice, changed: FolioAmountEntry): FolioChoice => ({
  ...choice,
  entries: choice.entries.map(entry =>
    entry.folio.FolioNo === changed.folio.FolioNo ? changed : entry,
  ),
});
