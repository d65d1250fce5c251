import { useEffect, useRef, useState } from 'react';
import type { PhoneEvent } from './events';

/** The running list of what the program asks of its host and of the back ends, newest last. */
export function EventList({ phone }: { phone: Window | null }) {
  const [events, setEvents] = useState<PhoneEvent[]>([]);
  const end = useRef<HTMLLIElement>(null);

  useEffect(() => {
    if (!phone?.simulator) return;
    const { events: log } = phone.simulator;
    const show = () => setEvents([...log.all]);
    show();
    return log.listen(show);
  }, [phone]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new line is what scrolls the list
  useEffect(() => {
    end.current?.scrollIntoView({ block: 'nearest' });
  }, [events]);

  return (
    <section className="events">
      <h2>What the program does</h2>
      <ol>
        {events.map((event, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: lines are only ever added
          <li key={index} className={event.kind}>
            {event.detail ? (
              <details>
                <summary>{event.line}</summary>
                <pre>{event.detail}</pre>
              </details>
            ) : (
              event.line
            )}
          </li>
        ))}
        <li ref={end} />
      </ol>
    </section>
  );
}
