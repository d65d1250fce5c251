import { useEffect, useReducer, useState } from 'react';
import { useKnown } from '../../../common/bankCopy';
import type { StoreOutcome } from './secureLoad';
import { generalMessage } from './secureLoads';

/**
 * Runs a load as the screen opens and whenever one of the causes changes. Gives back how the latest one
 * ended, and nothing while it is on its way.
 */
export function useLoad(
  load: () => Promise<StoreOutcome>,
  causes: readonly unknown[],
): StoreOutcome | undefined {
  const [outcome, setOutcome] = useState<StoreOutcome>();

  useEffect(() => {
    let isLatest = true;
    setOutcome(undefined);
    load().then(ended => {
      if (isLatest) setOutcome(ended);
    });
    return () => {
      isLatest = false;
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the causes
  }, causes);

  return outcome;
}

/** Why a store has nothing of the bank's to show; empty while that is on its way. */
export function useAbsence(store: { bank: Parameters<typeof useKnown>[0]; error: string }): string {
  return useKnown(store.bank).is === 'awaited' ? '' : store.error || generalMessage;
}

/** A cause for one more load: `const [round, loadAgain] = useRound();` */
export function useRound() {
  return useReducer((round: number) => round + 1, 0);
}
