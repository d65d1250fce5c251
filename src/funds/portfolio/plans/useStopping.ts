import { useCallback, useState } from 'react';
import { fetchSystematicTransactions } from '../../core/services/systematic';
import { useBank } from '../../core/useBank';
import { useQuestions } from '../../kit/useQuestions';

export type Stopping = ReturnType<typeof useStopping>;

/**
 * The running plans, all of them or those of one scheme, and what the pages that stop them ask of the bank and of the
 * customer. After a stop only a new list says what still runs.
 */
export function useStopping(schemeCode?: string) {
  const bank = useBank();
  const questions = useQuestions();
  const [list, setList] = useState<'awaited' | 'here' | 'missing'>('awaited');
  const { ask } = bank;

  const load = useCallback(async () => {
    setList('awaited');
    const answer = await ask(fetchSystematicTransactions(schemeCode));
    setList(answer.ended === 'done' ? 'here' : 'missing');
  }, [ask, schemeCode]);

  const confirm = (
    message: string,
    { no = 'Cancel', yes = 'Confirm', align = 'center' as 'left' | 'center' } = {},
  ) => questions.confirm({ title: 'Stop Transaction', message, msgTextAlign: align, no, yes });

  return { ...bank, ...questions, confirm, list, load };
}
