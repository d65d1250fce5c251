import { useRef, useState } from 'react';
import { useSteady } from '../../common/useSteady';
import type { Answer } from './services/service';
import { useBank } from './useBank';

/** Loads into the store what a page shows. Of several loads the last one counts, and none keeps the customer on the page. */
export function useLoad(fetch: () => Promise<Answer<unknown>>) {
  const { ask } = useBank();
  const latest = useRef<unknown>(undefined);
  const [state, setState] = useState<'awaited' | 'here' | 'missing'>('awaited');

  const load = useSteady(async () => {
    const answer = fetch();
    latest.current = answer;
    setState('awaited');
    const { ended } = await ask(answer);
    if (latest.current === answer) setState(ended === 'done' ? 'here' : 'missing');
  });

  return { state, load };
}
