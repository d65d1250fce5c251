/** One line of the running list: a call of the bridge, a request, or what a back end told. */
export interface PhoneEvent {
  kind: 'call' | 'request' | 'told';
  /** As much of it as a line of the list can show. */
  line: string;
  /** All of it. */
  detail?: string;
}

const listeners = new Set<() => void>();

/** What happened on the phone, in order. */
export const events = {
  all: [] as PhoneEvent[],
  add(event: PhoneEvent) {
    // They would hide the rest.
    if (event.kind === 'request' && event.line.includes('/pictures/')) return;
    events.all.push(event);
    for (const listener of listeners) listener();
  },
  listen(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
