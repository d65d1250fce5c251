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
  /**
   * Covers the screen until the reply is there and gives its data. What went wrong is shown to the
   * customer; then, and when the screen has gone meanwhile, nothing comes back.
   */
  ask: <Data>(reply: Promise<RailEnvelope>, rules: ReplyRules<Data>) => Promise<Data | undefined>;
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

/** Gives a screen its busy sign and its messages. */
export function DialogHost({ children }: { children: ReactNode }) {
  return (
    <DialogScope>
      {overlays => (
        <>
          {children}
          {overlays}
        </>
      )}
    </DialogScope>
  );
}

/**
 * The same for a sheet: what it opens lies above the sheet, so the sheet itself says where that is.
 */
export function DialogScope({ children }: { children: (overlays: ReactNode) => ReactNode }) {
  const loader = useRef<ModalLoaderHandle>(null);
  const [message, setMessage] = useState<Message>();
  const [shown, setShown] = useState(false);
  const alive = useRef(true);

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

    async function askQuietly<Data>(request: Promise<RailEnvelope>, rules: ReplyRules<Data>) {
      const reading = readReply(await request, rules);
      if (!alive.current) return undefined;
      if (reading.ok) return reading.data;
      show({ title: 'Error', text: reading.text });
      return undefined;
    }

    return {
      showError: text => show({ title: 'Error', text }),
      showInfo: (text, title = 'Info') => show({ title, text }),
      async ask(request, rules) {
        loader.current?.show();
        const reply = await request;
        loader.current?.hide();
        return askQuietly(Promise.resolve(reply), rules);
      },
      askQuietly,
    };
  }, []);

  return (
    <DialogsContext value={dialogs}>
      {children(
        <>
          <ModalLoader ref={loader} />
          <AlertBox message={message} visible={shown} onClose={() => setShown(false)} />
        </>,
      )}
    </DialogsContext>
  );
}
