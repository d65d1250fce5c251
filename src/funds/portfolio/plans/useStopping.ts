import { useKnown } from '../../../common/bankCopy';
import { useSteady } from '../../../common/useSteady';
import { runningPlans } from '../../core/services/systematic';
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
  const { is: list } = useKnown(runningPlans);
  const load = useSteady(() => {
    // Until the bank has answered, no list is shown.
    runningPlans.forget();
    runningPlans.load({ schemeCode });
  });

  const confirm = (
    message: string,
    { no = 'Cancel', yes = 'Confirm', align = 'center' as 'left' | 'center' } = {},
  ) => questions.confirm({ title: 'Stop Transaction', message, msgTextAlign: align, no, yes });

  return { ...bank, ...questions, confirm, list, load };
}
