import { useEffect, useReducer, useState } from 'react';
import type { StoreOutcome } from './secureLoad';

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

/** A cause for one more load: `const [round, loadAgain] = useRound();` */
export function useRound() {
  return useReducer((round: number) => round + 1, 0);
}
