import { useState } from 'react';
import { useWhenOpened } from '../../common/useWhenOpened';
import type { RentAnswer } from '../core/reply';

interface Loaded<Body> {
  body?: Partial<Body>;
  hasFailed?: boolean;
}

/**
 * What a part of a page loads by itself once the page is open. No press waits for it. As long as there is neither
 * `body` nor `hasFailed` it is on its way; `load` tries again.
 */
export function useLoaded<Body>(send: () => Promise<RentAnswer<Body>>) {
  const [loaded, setLoaded] = useState<Loaded<Body>>({});

  async function load() {
    setLoaded({});
    const answer = await send();
    setLoaded(answer.ended === 'done' ? { body: answer.body } : { hasFailed: true });
  }

  useWhenOpened(load);
  return { ...loaded, load };
}
