import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ModalLoader, type ModalLoaderHandle } from '../../shell/ModalLoader';
import { type RailEnvelope, type ReplyRules, readReply } from '../core/replies';
import { AlertBox, type Message } from './AlertBox';

export interface Dialogs {
  showError: (text: string) => void;
  showInfo: (text: string, title?: string) => void;
  /** Covers the screen until the work has ended. A second press before that does nothing. */
  whileLoading: <Result>(work: () => Promise<Result>) => Promise<Result | undefined>;
  /**
   * Sends a request, covers the screen until the reply is there and gives its data. What went wrong is
   * shown to the customer; then, and when the screen has gone meanwhile, nothing comes back.
   */
  ask: <Data>(
    send: () => Promise<RailEnvelope>,
    rules: ReplyRules<Data>,
  ) => Promise<Data | undefined>;
  /** The same, while the customer goes on using the screen. */
  askQuietly: Dialogs['ask'];
}

const DialogsContext = createContext<Dialogs | undefined>(undefined);

/** The busy sign and the messages of the screen, or of the sheet, in which a component stands. */
export function useDialogs(): Dialogs {
  const dialogs = useContext(DialogsContext);
  if (!dialogs) throw new Error('Dialogs need a DialogHost around them');
  return dialogs;
}

/** Gives a screen, or the content of a sheet, its busy sign and its messages. */
export function DialogHost({ children }: { children: ReactNode }) {
  const loader = useRef<ModalLoaderHandle>(null);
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

    async function whileLoading<Result>(work: () => Promise<Result>) {
      if (isLoading.current) return undefined;
      isLoading.current = true;
      loader.current?.show();
      try {
        return await work();
      } finally {
        loader.current?.hide();
        isLoading.current = false;
      }
    }

    function dataOf<Data>(reply: RailEnvelope, rules: ReplyRules<Data>): Data | undefined {
      const reading = readReply(reply, rules);
      if (!alive.current) return undefined;
      if (reading.ok) return reading.data;
      show({ title: 'Error', text: reading.text });
      return undefined;
    }

    return {
      showError: text => show({ title: 'Error', text }),
      showInfo: (text, title = 'Info') => show({ title, text }),
      whileLoading,
      async ask(send, rules) {
        const reply = await whileLoading(send);
        return reply && dataOf(reply, rules);
      },
      askQuietly: async (send, rules) => dataOf(await send(), rules),
    };
  }, []);

  return (
    <DialogsContext value={dialogs}>
      {children}
      <ModalLoader ref={loader} />
      <AlertBox message={message} visible={shown} onClose={() => setShown(false)} />
    </DialogsContext>
  );
}
