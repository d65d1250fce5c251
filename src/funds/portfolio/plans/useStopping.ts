import { useBank } from '../../core/useBank';
import { useQuestions } from '../../kit/useQuestions';

export type Stopping = ReturnType<typeof useStopping>;

/** What the pages that stop plans ask of the bank and of the customer. */
export function useStopping() {
  const bank = useBank();
  const questions = useQuestions();

  const confirm = (
    message: string,
    { no = 'Cancel', yes = 'Confirm', align = 'center' as 'left' | 'center' } = {},
  ) => questions.confirm({ title: 'Stop Transaction', message, msgTextAlign: align, no, yes });

  return { ...bank, ...questions, confirm };
}
