/** One line of the running list: a call of the bridge, a request, or what a back end told. */
export interface PhoneEvent {
  kind: 'call' | 'request' | 'told';
  line: string;
  detail?: string;
}

const listeners = new Set<() => void>();

/** What happened on the phone, in order. */
export const events = {
  all: [] as PhoneEvent[],
  add(event: PhoneEvent) {
    events.all.push(event);
    for (const listener of listeners) listener();
  },
  listen(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
