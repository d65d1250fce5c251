import { StrictMode, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import type { StartChoice } from './choice';
import { EventList } from './EventList';
import { type Feature, features } from './features';

const hosts = { Harlune: 'Harlune, retail', KALVO: 'KALVO, business' };
const systems = { android: 'Android', ios: 'iOS' };
const bars = { '': 'Over the program', outside: 'Outside it, as on Android 14' };
const keyboards = { '': 'Not drawn', shown: 'Comes up at text fields' };
const positions = {
  '': 'Known',
  rough: 'Allowed only roughly',
  refused: 'Refused by the customer',
  none: 'No signal',
};

/** Plays the host app: the customer chooses a feature, and it opens in the phone beside. */
function HostPage() {
  const [feature, setFeature] = useState<Feature>();
  const [people, setPeople] = useState({ customerNames: [''], segments: [''] });
  const [choice, setChoice] = useState({
    from: 'Harlune',
    os: 'android',
    bars: '',
    keyboard: '',
    position: '',
    segment: '',
    customer: '',
  });
  const [starts, setStarts] = useState(0);
  const [phone, setPhone] = useState<Window | null>(null);

  useEffect(() => {
    feature?.load().then(setPeople);
  }, [feature]);

  function change(part: Partial<typeof choice>) {
    setChoice({ ...choice, ...part });
    setStarts(starts + 1);
  }

  function open(next: Feature) {
    const sameProgram = next.start.program === feature?.start.program;
    if (!sameProgram) setChoice({ ...choice, segment: '', customer: '' });
    setFeature(next);
    setStarts(starts + 1);
  }

  const choices: [keyof typeof choice, string, Record<string, string>][] = [
    ['from', 'Host app', hosts],
    ['os', 'Phone', systems],
    ['bars', 'Bars', bars],
    ['keyboard', 'Keyboard', keyboards],
    ['position', 'Position', positions],
    ['customer', 'Customer', named(people.customerNames)],
    ['segment', 'Segment', named(people.segments)],
  ];

  return (
    <main>
      <section className="choice">
        <h1>{choice.from === 'KALVO' ? 'KALVO' : 'Harlune'}</h1>
        <p>The bank's app. Open one of its mini-applications:</p>
        <nav>
          {features.map(one => (
            <button
              key={one.name}
              type="button"
              aria-pressed={one === feature}
              onClick={() => open(one)}
            >
              {one.name}
            </button>
          ))}
        </nav>
        {choices.map(([field, name, options]) => (
          <Choice
            key={field}
            name={name}
            options={options}
            value={choice[field]}
            onChange={value => change({ [field]: value })}
          />
        ))}
      </section>
      <section className="phone">
        <div className="frame">
          {feature ? (
            <iframe
              key={starts}
              title="Phone"
              src={addressOf({ ...choice, ...feature.start } as Partial<StartChoice>)}
              onLoad={event => setPhone(event.currentTarget.contentWindow)}
            />
          ) : (
            <p>Choose a feature</p>
          )}
        </div>
        <div className="keys">
          <button type="button" onClick={() => phone?.simulator.pressBack()}>
            ◁ Back key
          </button>
          <button type="button" onClick={() => phone?.simulator.end()}>
            End the program
          </button>
        </div>
      </section>
      <EventList key={starts} phone={phone} />
    </main>
  );
}

interface ChoiceProps {
  name: string;
  options: Record<string, string>;
  value: string;
  onChange: (value: string) => void;
}

function Choice({ name, options, value, onChange }: ChoiceProps) {
  return (
    <label>
      {name}
      <select value={value} onChange={event => onChange(event.target.value)}>
        {Object.entries(options).map(([option, text]) => (
          <option key={option} value={option}>
            {text}
          </option>
        ))}
      </select>
    </label>
  );
}

/** The first name is the default, so it stands for no choice. */
function named(names: string[]): Record<string, string> {
  return Object.fromEntries(names.map((name, index) => [index === 0 ? '' : name, name || '–']));
}

function addressOf(choice: Partial<StartChoice>): string {
  const chosen = Object.entries(choice).filter(([, value]) => value);
  return `/phone?${new URLSearchParams(chosen)}`;
}

createRoot(document.getElementById('page') as HTMLElement).render(
  <StrictMode>
    <HostPage />
  </StrictMode>,
);
