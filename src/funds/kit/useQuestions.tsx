import { Fragment, type ReactNode, useRef, useState } from 'react';
import { AlertModal } from './AlertModal';

interface Question {
  id: number;
  isOpen: boolean;
  draw: (isOpen: boolean) => ReactNode;
}

interface Confirmation {
  title?: string;
  message: string;
  msgTextAlign?: 'left' | 'center';
  /** The labels of the buttons. */
  no?: string;
  yes: string;
}

/**
 * Dialogs that a press waits for, so that it reads from its start to its end:
 *
 *     const { put, tell, dialogs } = useQuestions();
 *
 *     const isSure = await put<boolean>((answer, isOpen) => (
 *       <DeleteDialog isVisible={isOpen} onOk={() => answer(true)} onCancel={() => answer(false)} />
 *     ));
 *     if (!isSure) return;
 *
 *     return <>{…}{dialogs}</>;
 */
export function useQuestions() {
  const lastId = useRef(0);
  const [questions, setQuestions] = useState<Question[]>([]);

  /** Shows a dialog until it is answered. */
  function put<Answer>(
    draw: (answer: (value: Answer) => void, isOpen: boolean) => ReactNode,
  ): Promise<Answer> {
    lastId.current += 1;
    const id = lastId.current;
    return new Promise(resolve => {
      function answer(value: Answer) {
        setQuestions(all => all.map(one => (one.id === id ? { ...one, isOpen: false } : one)));
        resolve(value);
      }
      const question = { id, isOpen: true, draw: (isOpen: boolean) => draw(answer, isOpen) };
      setQuestions(all => [...all.filter(one => one.isOpen), question]);
    });
  }

  /** Tells something in an alert, until the customer has read it. */
  const tell = (message: string) =>
    put<void>((answer, isOpen) => (
      <AlertModal isModalVisible={isOpen} message={message} onBtnPress={() => answer()} />
    ));

  /** Asks whether something may be done. */
  const confirm = ({ no = 'Cancel', yes, ...question }: Confirmation) =>
    put<boolean>((answer, isOpen) => (
      <AlertModal
        {...question}
        isModalVisible={isOpen}
        multipleBtns
        leftBtnLabel={no}
        onLeftBtnPress={() => answer(false)}
        btnLabel={yes}
        onBtnPress={() => answer(true)}
      />
    ));

  return {
    put,
    tell,
    confirm,
    dialogs: questions.map(({ id, isOpen, draw }) => <Fragment key={id}>{draw(isOpen)}</Fragment>),
  };
}
