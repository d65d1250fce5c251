import { readChoice, type StartChoice } from '../host/choice';

/** Loaded anew, the page is an app that was closed and opened again: its back ends remember it. */
const id: string = globalThis.history?.state?.start ?? crypto.randomUUID().slice(0, 8);
globalThis.history?.replaceState({ start: id }, '');

/** How this page was asked to start its program. */
export const start: { id: string; choice: StartChoice } = {
  id,
  choice: readChoice(new URLSearchParams(globalThis.location?.search ?? '')),
};

/** The back ends of this start. Its id stands in every address, so pages and pictures share its state. */
export function serversAddress(): string {
  return `${globalThis.location?.origin ?? 'http://simulator'}/servers/${start.id}`;
}
