import type { StartChoice } from './choice';

interface StartFile {
  customerNames: string[];
  segments: string[];
  startProps: (choice: StartChoice) => object;
}

export interface Feature {
  name: string;
  start: Pick<StartChoice, 'program'> & Partial<StartChoice>;
  /** Who can start it: the customers and segments that its program knows. */
  load: () => Promise<StartFile>;
}

const travel = () => import('./starts/QorviIrt');

export const features: Feature[] = [
  { name: 'Rent', start: { program: 'QorviIrt', target: '' }, load: travel },
  { name: 'Rail', start: { program: 'QorviIrt', target: 'RAIL' }, load: travel },
  { name: 'Cab', start: { program: 'QorviIrt', target: 'OLA' }, load: travel },
  {
    name: 'Mutual funds',
    start: { program: 'Zelmarquin' },
    load: () => import('./starts/Zelmarquin'),
  },
  {
    name: 'Personal finance',
    start: { program: 'Plentora' },
    load: () => import('./starts/Plentora'),
  },
];
