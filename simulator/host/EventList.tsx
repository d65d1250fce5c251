import { useEffect, useState } from 'react';
import type { PhoneEvent } from './events';

/** The running list of what the program asks of its host and of the back ends, newest last. */
export function EventList({ phone }: { phone: Window | null }) {
  const [events, setEvents] = useState<PhoneEvent[]>([]);

  useEffect(() => {
    if (!phone?.simulator) return;
    const { events: log } = phone.simulator;
    const show = () => setEvents([...log.all]);
    show();
    return log.listen(show);
  }, [phone]);

  return (
    <section className="events">
      <h2>What the program does</h2>
      <div className="lines">
        <ol>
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
      </div>
    </section>
  );
}
