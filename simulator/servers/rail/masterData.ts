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

/** A picture of the home: a landscape with a train, each at its own hour. */
export function slide(index = '0'): Uint8Array {
  return readFileSync(new URL(`slides/${Number(index)}.png`, import.meta.url));
}
