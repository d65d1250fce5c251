import { useEffect, useState } from 'react';
import type { SchemeRecord } from '../../core/records';
import { fetchSIPOrderValidations } from '../../core/services/schemes';
import { useBank } from '../../core/useBank';
import { useSchemeSearch } from '../../search/useSchemeSearch';
import { withRules } from './planRules';

/** The funds of the plan: those for its SIP, with their rules, and those that pay its income. */
export function usePlanFunds({ tell }: { tell: (text: string) => void }) {
  const { ask } = useBank();
  const sip = useSchemeSearch({ IsMarivelSIP: 'Y' });
  const income = useSchemeSearch({ IsMarivelSWP: 'Y' });
  const { found } = sip;
  const [sipFunds, setSipFunds] = useState<SchemeRecord[]>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for what was found
  useEffect(() => {
    async function load() {
      const answer = await ask(fetchSIPOrderValidations(found.map(fund => fund.SchemeCode)));
      if (answer.ended !== 'done') tell(answer.text);
      setSipFunds(answer.ended === 'done' ? withRules(found, answer.result) : []);
    }
    if (found.length > 0) load();
  }, [found]);

  return {
    sipFunds: sipFunds ?? [],
    incomeFunds: income.found,
    isLoading: sip.isSearching || income.isSearching || (found.length > 0 && !sipFunds),
    reload() {
      sip.search();
      income.search();
    },
  };
}
