import { stationNames } from './stations';

/** Berths by class, as the operator offers them. */
export const berthsOf: Record<string, string[]> = {
  '1A': ['LB', 'UB', 'CB', 'CP'],
  '2A': ['LB', 'UB', 'SL', 'SU'],
  '3A': ['LB', 'MB', 'UB', 'SL', 'SU'],
  SL: ['LB', 'MB', 'UB', 'SL', 'SU'],
  CC: ['WS'],
  EC: ['WS'],
  '2S': ['WS'],
};

const options = (names: Record<string, string>) =>
  Object.entries(names).map(([code, name]) => ({ code, name }));

/** The lists that the program loads with its first screen. */
export function masterData(address: string) {
  return {
    stations: options(stationNames).sort((a, b) => a.name.localeCompare(b.name)),
    classes: options({
      '1A': 'First AC',
      '2A': 'AC 2 Tier',
      '3A': 'AC 3 Tier',
      SL: 'Sleeper',
      CC: 'AC Chair Car',
      EC: 'Executive Chair Car',
      '2S': 'Second Sitting',
    }),
    quotas: options({
      GN: 'General',
      LD: 'Ladies',
      SS: 'Lower Berth/Senior Citizen',
      TQ: 'Tatkal',
      PT: 'Premium Tatkal',
    }),
    countries: options({
      IN: 'India',
      BD: 'Bangladesh',
      FR: 'France',
      DE: 'Germany',
      NP: 'Nepal',
      SG: 'Singapore',
      LK: 'Sri Lanka',
      AE: 'United Arab Emirates',
      GB: 'United Kingdom',
      US: 'United States',
    }),
    berthsKV: {
      LB: 'Lower',
      MB: 'Middle',
      UB: 'Upper',
      SL: 'Side Lower',
      SU: 'Side Upper',
      CB: 'Cabin',
      CP: 'Coupe',
      WS: 'Window Side',
    },
    questions: options({ '01': 'What is your pet name?', '02': 'What was your first school?' }),
    languages: options({ en: 'English', hi: 'Hindi' }),
    occupations: options({ '1': 'Private employee', '2': 'Government employee', '3': 'Student' }),
    showBanner: 'Y',
    slidesUrls: ['Window seats', 'Two wheels home'].map((title, index) => ({
      title,
      url: `${address}/slides/${index}`,
    })),
  };
}

/** A slide of the home: a landscape with a train, each at its own hour. */
export function slide(index: number): string {
  const [sky, sun, hill, text] =
    index === 0
      ? ['#fde7c8', '#f59e42', '#3e6b5c', 'Monsoon routes, window seats']
      : ['#16325c', '#f4e6b0', '#0c2140', 'Sleep there, wake up here'];
  const ink = index === 0 ? '#14323a' : '#ffffff';
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 240"><rect width="600" height="240" fill="${sky}"/><circle cx="470" cy="80" r="34" fill="${sun}"/><path d="M0 170 110 100l80 46 110-72 130 84 90-44 80 42v84H0z" fill="${hill}"/><path d="M0 196h600v44H0z" fill="${ink}" opacity=".2"/><rect x="60" y="150" width="150" height="40" rx="10" fill="#e77817"/><rect x="216" y="150" width="150" height="40" rx="6" fill="#f3f5f8"/><rect x="372" y="150" width="150" height="40" rx="6" fill="#f3f5f8"/><path d="M78 162h26m10 0h26m10 0h26M232 162h26m10 0h26m10 0h26M388 162h26m10 0h26m10 0h26" stroke="#24415f" stroke-width="12"/><path d="M40 196h520" stroke="${ink}" stroke-width="3"/><text x="32" y="56" font-family="sans-serif" font-size="26" font-weight="700" fill="${ink}">${text}</text></svg>`;
}
