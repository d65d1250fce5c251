import { createContext, useContext } from 'react';
import type { RootStore } from './RootStore';

const StoreContext = createContext({} as RootStore);

export const RootStoreProvider = StoreContext.Provider;

/** The store of this start, for the screens below the provider. */
export function useStores(): RootStore {
  return useContext(StoreContext);
}
