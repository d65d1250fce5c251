import { useEffect, useState } from 'react';
import { fetchNomineeDetails } from '../../core/services/fatca';
import { useMfSelector } from '../../core/store/store';
import { useBank } from '../../core/useBank';

/** Asks the bank for the registered nominees again when nothing is known of nominees yet. */
export function useRegisteredNominees(areNeeded: boolean) {
  const { ask } = useBank();
  const { wantNomination, nomineeDetails, existingNomineeDetails } = useMfSelector(
    state => state.fatca.nominee,
  );
  const isUnknown =
    !wantNomination && nomineeDetails.length === 0 && existingNomineeDetails.length === 0;
  const [state, setState] = useState(areNeeded && isUnknown ? 'awaited' : 'here');

  async function load() {
    setState('awaited');
    const answer = await ask(fetchNomineeDetails());
    setState(answer.ended === 'unknown' ? 'missing' : 'here');
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what is known when the page opens
  useEffect(() => {
    if (state === 'awaited') load();
  }, []);

  return { areHere: state === 'here', isAwaited: state === 'awaited', load };
}
