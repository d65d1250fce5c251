import type { BackEnd } from './backEnd';
import { bank } from './bank';
import { cab } from './cab';
import { finance } from './finance';
import { funds } from './funds';
import { maps } from './maps';
import { rail } from './rail';
import { rent } from './rent';

// A state is only ever handed back to the back end that made it.
// biome-ignore lint/suspicious/noExplicitAny: each back end knows its own state
const all: BackEnd<any>[] = [bank, cab, finance, funds, maps, rail, rent];

export const backEnds: BackEnd<unknown>[] = all;
