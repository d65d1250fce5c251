import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useIsInFront } from '../../common/navigation';
import { ModalLoader } from '../ModalLoader';
import { AlertBox, type Message } from './AlertBox';

export interface Dialogs {
  /** A message may lead on when the customer has read it. */
  showError: (text: string, next?: () => void) => void;
  showInfo: (text: string, title?: string) => void;
  /**
   * Covers the screen until the work has ended, or the customer waits no longer: then nothing comes back. A
   * second press before that does nothing.
   */
  whileLoading: <Result>(work: () => Promise<Result>) => Promise<Result | undefined>;
  /** The same for what changes something at the bank: the customer stays to learn how it has ended. */
  untilDone: <Result>(work: () => Promise<Result>) => Promise<Result | undefined>;
  /** False once the screen has gone: a late answer then changes nothing. */
  isHere: () => boolean;
}

const DialogsContext = createContext<Dialogs | undefined>(undefined);

/** The busy sign and the messages of the screen, or of the sheet, in which a component stands. */
export function useDialogs(): Dialogs {
  const dialogs = useContext(DialogsContext);
  if (!dialogs) throw new Error('Dialogs need a DialogHost around them');
  return dialogs;
}

/**
 * Gives a screen, or the content of a sheet, its busy sign and its messages. They wait while another
 * screen lies over this one: a payment isn't covered by what concerns an earlier page.
 */
export function DialogHost({ children }: { children: ReactNode }) {
  const isInFront = useIsInFront();
  const [loading, setLoading] = useState<{ stop?: () => void }>();
  const [message, setMessage] = useState<Message>();
  const [shown, setShown] = useState(false);
  const alive = useRef(true);
  const isLoading = useRef(false);

  useEffect(() => {
    alive.current = true;
    return () => {
      alive.current = false;
    };
  }, []);

  const dialogs = useMemo<Dialogs>(() => {
    function show(next: Message) {
      setMessage(next);
      setShown(true);
    }

    async function cover<Result>(work: () => Promise<Result>, stop?: () => void) {
      if (isLoading.current) return undefined;
      isLoading.current = true;
      setLoading({ stop });
      try {
        return await work();
      } finally {
        isLoading.current = false;
        setLoading(undefined);
      }
    }

    function whileLoading<Result>(work: () => Promise<Result>) {
      let stop = () => {};
      const stopped = new Promise<undefined>(resolve => {
        stop = () => resolve(undefined);
      });
      return cover(() => Promise.race([work(), stopped]), stop);
    }

    return {
      showError: (text, next) => show({ title: 'Error', text, next }),
      showInfo: (text, title = 'Info') => show({ title, text }),
      whileLoading,
      untilDone: work => cover(work),
      isHere: () => alive.current,
    };
  }, []);

  function closeMessage() {
    setShown(false);
    message?.next?.();
  }

  return (
    <DialogsContext value={dialogs}>
      {children}
      <ModalLoader visible={loading !== undefined && isInFront} onStop={loading?.stop} />
      <AlertBox message={message} visible={shown && isInFront} onClose={closeMessage} />
    </DialogsContext>
  );
}
