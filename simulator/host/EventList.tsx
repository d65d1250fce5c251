import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { PhoneEvent } from './events';

/** The running list of what the program asks of its host and of the back ends, newest last. */
export function EventList({ phone }: { phone: Window | null }) {
  const [events, setEvents] = useState<PhoneEvent[]>([]);
  const list = useRef<HTMLOListElement>(null);
  const isAtEnd = useRef(true);

  useEffect(() => {
    if (!phone?.simulator) return;
    const { events: log } = phone.simulator;
    const show = () => {
      const { scrollTop = 0, clientHeight = 0, scrollHeight = 0 } = list.current ?? {};
      isAtEnd.current = scrollTop + clientHeight > scrollHeight - 2;
      setEvents([...log.all]);
    };
    show();
    return log.listen(show);
  }, [phone]);

  // The newest line stays in sight until somebody reads further up, or opens a line.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new line is what scrolls the list
  useLayoutEffect(() => {
    if (isAtEnd.current) list.current?.scrollTo(0, list.current.scrollHeight);
  }, [events]);

  return (
    <section className="events">
      <h2>What the program does</h2>
      <ol ref={list}>
        {events.map((event, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines are only ever added
          <li key={index} className={event.kind}>
            <details>
              <summary>{event.line}</summary>
              {event.detail && <pre>{event.detail}</pre>}
            </details>
          </li>
        ))}
      </ol>
    </section>
  );
}
