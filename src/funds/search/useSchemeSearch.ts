import { useEffect, useLayoutEffect, useState } from 'react';
import type { SchemeRecord } from '../core/records';
import { newSearchSchemes } from '../core/services/schemes';
import { store } from '../core/store/store';
import { useBank } from '../core/useBank';

interface SchemeFilter {
  /** The store is looked at again when one of these changes. */
  dependencies?: unknown[];
  category?: string;
  fundType?: string;
  /** "NFO" asks for new fund offers. */
  transactionType?: string;
  schemeName?: string;
  SCM_AMC_CD?: string;
  /** "Y" asks for the funds of the branded SIP, or for those that pay its income. */
  IsMarivelSIP?: string;
  IsMarivelSWP?: string;
}

/** A shorter text finds too much. */
const SHORTEST_NAME = 3;

/**
 * Searches for schemes where the store doesn't have them yet. Gives those that this search found, and whether it still
 * runs; a failure leaves what was found before.
 */
export function useSchemeSearch({
  dependencies = [],
  category = '',
  fundType = '',
  transactionType = '',
  schemeName = '',
  SCM_AMC_CD = '',
  IsMarivelSIP = '',
  IsMarivelSWP = '',
}: SchemeFilter): [SchemeRecord[], boolean] {
  const { ask, isBusy } = useBank();
  const [results, setResults] = useState<SchemeRecord[]>([]);

  async function search() {
    const fields = {
      category,
      transactionType,
      schemeName,
      SCM_AMC_CD,
      IsMarivelSIP,
      IsMarivelSWP,
    };
    const answer = await ask(newSearchSchemes({ ...fields, SCM_TYPE_OF_FUND: fundType }));
    if (answer.ended === 'done') setResults(answer.result);
  }

  const occasion = JSON.stringify(dependencies);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to look again
  useEffect(() => {
    const list = listToFill({ category, fundType, transactionType, schemeName });
    if (list && store.getState().searchSchemes.schemes[list]?.length === 0) search();
  }, [occasion]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a name searches everywhere, whatever else is asked for
  useEffect(() => {
    if (!category && !fundType && schemeName.length >= SHORTEST_NAME) search();
  }, [schemeName, category, fundType]);

  // Before anything is drawn: the page begins with its loader.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useLayoutEffect(() => {
    if (IsMarivelSIP === 'Y' || IsMarivelSWP === 'Y') search();
  }, []);

  return [results, isBusy];
}

/** Under which name the store keeps what is searched for. */
function listToFill({ category, fundType, transactionType, schemeName }: SchemeFilter) {
  if (category && !schemeName && !fundType) return category;
  return fundType || (transactionType === 'NFO' ? 'NFO' : undefined);
}
