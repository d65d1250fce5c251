import { useLayoutEffect, useRef, useState } from 'react';
import type { SchemeRecord } from '../core/records';
import { newSearchSchemes, searchSchemes } from '../core/services/schemes';
import type { Answer } from '../core/services/service';
import type { RootState } from '../core/store/reducers';
import { store } from '../core/store/store';
import { useBank } from '../core/useBank';

interface FundFilter {
  /** The store is looked at again when one of these changes. */
  dependencies?: unknown[];
  category?: string;
  /** "NFO" asks for new fund offers. */
  transactionType?: string;
  schemeName?: string;
}

interface SchemeFilter extends FundFilter {
  fundType?: string;
  SCM_AMC_CD?: string;
  /** "Y" asks for the funds of the branded SIP, or for those that pay its income. */
  IsMarivelSIP?: string;
  IsMarivelSWP?: string;
}

/** One of the bank's searches, and the lists that the store keeps of what it found. */
interface Search {
  find: (filter: SchemeFilter) => Promise<Answer<SchemeRecord[]>>;
  lists: (state: RootState) => Record<string, SchemeRecord[]>;
}

const newerSearch: Search = {
  find: ({ fundType, ...filter }) => newSearchSchemes({ ...filter, SCM_TYPE_OF_FUND: fundType }),
  lists: state => state.searchSchemes.schemes,
};

const olderSearch: Search = { find: searchSchemes, lists: state => state.fund.funds };

/** A shorter text finds too much. */
const SHORTEST_NAME = 3;
export const isSearchable = (name: string) => name.length >= SHORTEST_NAME;

interface SchemeSearch {
  /** What was found last; a failure leaves it as it was. */
  found: SchemeRecord[];
  /** By which name that was found. */
  foundName: string;
  isSearching: boolean;
  /** The last search has got no answer. */
  hasFailed: boolean;
  /** Searches once more. */
  search: () => Promise<void>;
}

/** Searches for schemes where the store doesn't have them yet. */
export const useSchemeSearch = (filter: SchemeFilter) => useSearch(newerSearch, filter);

/** The same for the older search, which finds new offers. */
export const useFundSearch = (filter: FundFilter) => useSearch(olderSearch, filter);

function useSearch(
  { find, lists }: Search,
  { dependencies = [], ...filter }: SchemeFilter,
): SchemeSearch {
  const { category, fundType, schemeName = '', IsMarivelSIP, IsMarivelSWP } = filter;
  const { ask } = useBank();
  const latest = useRef<object>(undefined);
  const [state, setState] = useState<'still' | 'searching' | 'failed'>('still');
  const [{ found, foundName }, setFound] = useState({ found: [] as SchemeRecord[], foundName: '' });

  async function search() {
    const asked = find(filter);
    latest.current = asked;
    setState('searching');
    const answer = await ask(asked);
    if (latest.current !== asked) return;
    setState(answer.ended === 'done' ? 'still' : 'failed');
    if (answer.ended === 'done') setFound({ found: answer.result, foundName: schemeName });
  }

  /** What is found for an older wish comes too late. */
  function forget() {
    latest.current = undefined;
    setState('still');
  }

  // Before anything is drawn, all of them: the page begins with its loader.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a name searches everywhere, whatever else is asked for
  useLayoutEffect(() => {
    if (!category && !fundType && isSearchable(schemeName)) search();
    return forget;
  }, [schemeName, category, fundType]);

  const occasion = JSON.stringify(dependencies);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to look again
  useLayoutEffect(() => {
    const list = listToFill(filter);
    if (list && lists(store.getState())[list]?.length === 0) search();
  }, [occasion]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useLayoutEffect(() => {
    if (IsMarivelSIP === 'Y' || IsMarivelSWP === 'Y') search();
  }, []);

  const isSearching = state === 'searching';
  return { found, foundName, isSearching, hasFailed: state === 'failed', search };
}

/** Under which name the store keeps what is searched for. */
function listToFill({ category, fundType, transactionType, schemeName }: SchemeFilter) {
  if (category && !schemeName && !fundType) return category;
  return fundType || (transactionType === 'NFO' ? 'NFO' : undefined);
}
