import type { Option, TrainEntry } from '../core/records';

/** Codes that a train must match; an empty list lets every train pass. */
export interface FilterCriteria {
  selectedOrigins: string[];
  selectedDests: string[];
  selectedClasses: string[];
}

export const noFilter: FilterCriteria = {
  selectedOrigins: [],
  selectedDests: [],
  selectedClasses: [],
};

/** What the choice "All Other ACs" stands for. */
const otherACs = ['3H', 'FC', 'CC', 'CH', 'EC'];

export const classSections = [
  {
    title: 'Non AC Classes',
    classes: [
      { code: 'SL', name: 'Sleeper Class' },
      { code: '2S', name: 'Second Sitting' },
    ],
  },
  {
    title: 'AC Classes',
    classes: [
      { code: '3A', name: 'AC 3 Tier' },
      { code: '2A', name: 'AC 2 Tier' },
      { code: '1A', name: 'First AC' },
      { code: 'OA', name: 'All Other ACs' },
    ],
  },
];

/** A train without a list of classes can't be booked and is never shown. */
export function isTrainDisplay(train: TrainEntry, criteria: FilterCriteria): boolean {
  const { selectedOrigins, selectedDests, selectedClasses } = criteria;
  return (
    train.avlClasses !== undefined &&
    allows(selectedOrigins, [train.fromStnCode]) &&
    allows(selectedDests, [train.toStnCode]) &&
    allows(
      selectedClasses.flatMap(clazz => (clazz === 'OA' ? otherACs : clazz)),
      train.avlClasses,
    )
  );
}

function allows(wanted: string[], codes: string[]): boolean {
  return wanted.length === 0 || codes.some(code => wanted.includes(code));
}

/** The stations where the found trains begin or end, each once. */
export function stationsOf(
  trains: TrainEntry[],
  end: 'fromStnCode' | 'toStnCode',
  stationNames: Record<string, string>,
): Option[] {
  const codes = new Set(trains.filter(train => train.avlClasses).map(train => train[end]));
  return [...codes].map(code => ({ code, name: stationNames[code] ?? '' }));
}

/** Adds a choice, or takes it away when it is made already. */
export function toggled(choices: string[], code: string): string[] {
  return choices.includes(code) ? choices.filter(one => one !== code) : [...choices, code];
}
