import type { NavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { Storage } from '../../../common/storage';

export const NAVIGATION_PERSISTENCE_KEY = 'NAVIGATION_STATE';

/** Saves where the customer is after every step, and gives what the last start had saved. */
export function useNavigationPersistence(storage: Storage, key: string) {
  const [initialNavigationState, setInitialState] = useState<unknown>();

  async function restoreState() {
    setInitialState((await storage.load(key)) ?? undefined);
  }

  function onNavigationStateChange(state: NavigationState | undefined) {
    storage.save(key, state);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: read once, when the program starts
  useEffect(() => {
    restoreState();
  }, []);

  return { initialNavigationState, restoreState, onNavigationStateChange };
}
