import { useBank } from '../../core/useBank';
import { AlertModal } from '../../kit/AlertModal';
import { useQuestions } from '../../kit/useQuestions';

export type Stopping = ReturnType<typeof useStopping>;

/** What the pages that stop plans ask of the bank and of the customer. */
export function useStopping() {
  const bank = useBank();
  const questions = useQuestions();

  const confirm = (
    message: string,
    { no = 'Cancel', yes = 'Confirm', align = 'center' as 'left' | 'center' } = {},
  ) =>
    questions.put<boolean>((answer, isOpen) => (
      <AlertModal
        isModalVisible={isOpen}
        title="Stop Transaction"
        message={message}
        msgTextAlign={align}
        multipleBtns
        leftBtnLabel={no}
        onLeftBtnPress={() => answer(false)}
        btnLabel={yes}
        onBtnPress={() => answer(true)}
      />
    ));

  return { ...bank, ...questions, confirm };
}
