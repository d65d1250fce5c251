import { useState } from 'react';
import type { Mode } from '../../core/folioQuantities';
import type { FolioRecord } from '../../core/records';
import {
  checked,
  type FolioAmountEntry,
  folioChoice,
  inMode,
  withAll,
  withAmount,
  withFolio,
  withWhole,
} from './folioChoice';
import type { Least } from './quantities';
import type { SaleKind } from './saleKinds';

/** The folios of a holding with what of each goes: what their cards show is what the road sends. */
export function useFolios(kind: SaleKind, folios: FolioRecord[], least: Least) {
  const rules = kind.cardsWith(least);
  const [choice, setChoice] = useState(() => folioChoice(folios, rules));
  const { mode } = choice;
  const [lastLeast, setLastLeast] = useState(least.Amount);
  // Another frequency may ask for more each time: the cards begin anew.
  if (least.Amount !== lastLeast) {
    setLastLeast(least.Amount);
    setChoice(inMode(choice, mode, rules));
  }
  const selected = choice.entries.filter(({ isSelected }) => isSelected);

  /** Whoever takes everything at once hears of it when it is sent. */
  const faultOf = (entry: FolioAmountEntry) =>
    choice.isAll ? undefined : kind.fault(entry, mode, least[mode]);

  return {
    ...choice,
    selected,
    least,
    faultOf,
    isReady: selected.length > 0 && selected.every(entry => !faultOf(entry)),
    countIn: (next: Mode) => setChoice(now => (next === now.mode ? now : inMode(now, next, rules))),
    tickAll: (isTicked: boolean) => setChoice(now => withAll(now, isTicked)),
    tick: (entry: FolioAmountEntry, isTicked: boolean) =>
      setChoice(now => withFolio(now, entry, isTicked, rules)),
    tickWhole: (entry: FolioAmountEntry, isTicked: boolean) =>
      setChoice(now => withWhole(now, entry, isTicked, rules)),
    type: (entry: FolioAmountEntry, text: string) => setChoice(now => withAmount(now, entry, text)),
    /** Shows what is wrong in every card. */
    check: () => setChoice(checked),
  };
}

export type Folios = ReturnType<typeof useFolios>;
