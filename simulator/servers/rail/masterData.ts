import { readFileSync } from 'node:fs';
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

const countries = [
  { id: 94, code: 'IN', name: 'India' },
  { id: 17, code: 'BD', name: 'Bangladesh' },
  { id: 71, code: 'FR', name: 'France' },
  { id: 78, code: 'DE', name: 'Germany' },
  { id: 142, code: 'NP', name: 'Nepal' },
  { id: 184, code: 'SG', name: 'Singapore' },
  { id: 191, code: 'LK', name: 'Sri Lanka' },
  { id: 213, code: 'AE', name: 'United Arab Emirates' },
  { id: 214, code: 'GB', name: 'United Kingdom' },
  { id: 215, code: 'US', name: 'United States' },
];

const flags: Record<string, string> = {
  stations: 'stationsFlag',
  classes: 'clazzesFlag',
  quotas: 'quotasFlag',
  countries: 'countriesFlag',
  addressCountries: 'countriesFlag',
  berthsKV: 'berthsFlag',
  questions: 'questionsFlag',
  languages: 'languageFlag',
  occupations: 'occupationFlag',
};

/** The lists that a request names with its flags, and what always comes. */
export function masterData(address: string, request: Record<string, unknown>) {
  const wanted = ([name]: [string, unknown]) => {
    const flag = flags[name];
    return flag === undefined || String(request[flag]) === 'true';
  };
  return Object.fromEntries(Object.entries(allLists(address)).filter(wanted));
}

function allLists(address: string) {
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
    countries,
    addressCountries: countries,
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
    questions: options({
      '01': 'What is your pet name?',
      '02': 'What was the name of your first school?',
      '03': 'Who was your childhood hero?',
      '04': 'What is your favourite pastime?',
      '05': 'What make was your first car or bike?',
      '06': 'What is your all-time favourite sports team?',
    }),
    languages: options({ en: 'English', hi: 'Hindi' }),
    occupations: options({
      '1': 'Government employee',
      '2': 'Public sector employee',
      '3': 'Private employee',
      '4': 'Professional',
      '5': 'Self employed',
      '6': 'Student',
      '7': 'Other',
    }),
    showBanner: 'Y',
    slidesUrls: ['Window seats', 'Two wheels home'].map((title, index) => ({
      title,
      url: `${address}/slides/${index}`,
    })),
  };
}

/** A picture of the home: a landscape with a train, each at its own hour. */
export function slide(index = '0'): Uint8Array {
  return readFileSync(new URL(`slides/${Number(index)}.png`, import.meta.url));
}
