import { endProgram } from '../host/program';
import { start } from './start';

type Handler = () => boolean | null | undefined;

interface BackKey {
  /** Open dialogs, the newest last: what the key does to each. */
  dialogs: (() => void)[];
  listeners: Handler[];
}

// Packages are bundled apart from the project's own files while developing, so both would hold a copy
// of this module; the key itself is one.
const shared = globalThis as typeof globalThis & { simulatorBackKey?: BackKey };
shared.simulatorBackKey ??= { dialogs: [], listeners: [] };
const key = shared.simulatorBackKey;

function add<T>(list: T[], item: T): () => void {
  list.push(item);
  return () => {
    const index = list.lastIndexOf(item);
    if (index >= 0) list.splice(index, 1);
  };
}

/** A dialog takes the key before any listener, until it is taken away again. */
export function coverBackKey(onPress: () => void): () => void {
  return add(key.dialogs, onPress);
}

export const BackHandler = {
  addEventListener(_event: string, handler: Handler) {
    return { remove: add(key.listeners, handler) };
  },
  exitApp: endProgram,
};

/** Presses the phone's back key. What the program doesn't take goes to the host, which then ends it. */
export function pressBack() {
  const dialog = key.dialogs.at(-1);
  if (dialog) return dialog();
  const isTaken = [...key.listeners].reverse().some(listener => listener() === true);
  if (!isTaken && start.choice.os === 'android') endProgram();
}
